import { local } from 'App/base/time';
import { BookingPeriodSummaryStyles } from 'App/features/carDetails/BookingPeriodSummaryStyles';
import { AppText } from 'App/ui/AppText';
import { PictureView } from 'App/ui/Picture';
import { Images } from 'App/ui/theme/images';
import { View } from 'react-native';

interface BookingPeriodViewProps {
  startDate: string;
  endDate: string;
}

export const BookingPeriodView = ({ startDate, endDate }: BookingPeriodViewProps) => (
  <View style={BookingPeriodSummaryStyles.wrapper}>
    <View style={BookingPeriodSummaryStyles.timeContainer}>
      <Moment instant={startDate} />
      <PictureView picture={Images.rightArrow} size={16} />
      <Moment instant={endDate} />
    </View>
  </View>
);

const Moment = ({ instant }: { instant: string }) => (
  <View>
    <AppText>{local(instant).format('ddd, DD MMM')}</AppText>
    <AppText caption>{local(instant).format('LT')}</AppText>
  </View>
);
