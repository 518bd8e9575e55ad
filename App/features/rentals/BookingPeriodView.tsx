/*
 * Shows the start and the end of a booking side by side with an arrow between them, each as a day
 * above a time.
 */
import { local } from 'App/base/time';
import { BookingPeriodSummaryStyles } from 'App/domain/period/BookingPeriodSummaryStyles';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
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

/**
 * Parses the instant once for each line. The day reads like "Fri, 08 Mar", and LT writes the time
 * in the locale's own style.
 */
const Moment = ({ instant }: { instant: string }) => (
  <View>
    <AppText>{local(instant).format('ddd, DD MMM')}</AppText>
    <AppText caption>{local(instant).format('LT')}</AppText>
  </View>
);
