/*
 * Shows the two ends of a booking period side by side with an arrow between them, and beside them
 * a button that asks to select or change the period. Each end falls back to a translated label
 * while its day is missing. Nothing is stored here: days, times and the warning come in as props,
 * and a tap on the button calls back to the parent.
 */
import { localDay } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { View } from 'react-native';
import { BookingPeriodSummaryStyles } from './BookingPeriodSummaryStyles';
import type { BookingPeriod } from './bookingPeriod';

/** The days can also be instants. */
interface BookingPeriodSummaryProps extends Partial<BookingPeriod> {
  /** The host doesn't offer the car in this period. */
  availabilityWarning?: boolean;
  /**
   * Counts as true when omitted, so a read-only summary has to pass false.
   */
  editable?: boolean;
  setDateModalVisibility?: () => void;
}

export function BookingPeriodSummary(props: BookingPeriodSummaryProps) {
  const { startDate, endDate, availabilityWarning: isWarning, editable = true } = props;
  // Both days are needed for the "change" text. With a start and no end the button still says
  // "select". The times play no part.
  const action = startDate && endDate ? 'booking_period_change_btn' : 'booking_period_select_btn';
  return (
    <View style={BookingPeriodSummaryStyles.wrapper}>
      <View style={BookingPeriodSummaryStyles.timeContainer}>
        <End
          label="booking_period_start_date_label"
          date={startDate}
          time={props.startTime}
          isWarning={isWarning}
        />
        <PictureView picture={Images.rightArrow} />
        <End
          label="booking_period_end_date_label"
          date={endDate}
          time={props.endTime}
          isWarning={isWarning}
        />
      </View>
      {editable && (
        <Tappable reach={12} onPress={props.setDateModalVisibility}>
          <AppText tKey={action} bold primaryColor />
        </Tappable>
      )}
    </View>
  );
}

interface EndProps {
  /** Translation key, shown until a day is chosen. */
  label: TextKey;
  date: string | null | undefined;
  /**
   * Shown as it comes, without parsing. Null or an empty text leaves the line out.
   */
  time: string | null | undefined;
  isWarning?: boolean;
}

function End({ label, date, time, isWarning }: EndProps) {
  // Colours the day and the time, but not the label that stands in for a missing day.
  const style = isWarning && BookingPeriodSummaryStyles.textError;
  return (
    <View>
      {date ? (
        <AppText style={style}>{localDay(date).format('ddd, DD MMM')}</AppText>
      ) : (
        <AppText tKey={label} />
      )}
      {time ? (
        <AppText caption style={style}>
          {time}
        </AppText>
      ) : null}
    </View>
  );
}
