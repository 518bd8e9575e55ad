/*
 * Draws a month calendar with a legend and a hint about the next step. It keeps no state: the
 * chosen days come in as props, calendarOf turns them into what the calendar shows, and a tap goes
 * through tapDay to `onChoose`. The parent must pass the new choice back, or the tap changes
 * nothing on the page.
 */
import type { TextKey } from 'App/base/translations/en';
import { MonthCalendar } from 'App/ui/dates/MonthCalendar';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { calendarOf, type DayChoice, tapDay } from './dayChoice';

interface AvailabilityCalendarProps extends DayChoice {
  today: string;
  isTodayOver: boolean;
  /** The free days of one car. Undefined in a search over all cars. */
  availableDates?: readonly string[];
  noPickupDates?: readonly string[];
  maxDate?: string;
  onChoose: (choice: DayChoice) => void;
}

/** Shows the free days. Two taps choose a day or a range. */
export function AvailabilityCalendar(props: AvailabilityCalendarProps) {
  const { startDate, endDate, today, onChoose } = props;
  const choice = { startDate, endDate };
  // No hint before the first tap. With only a start, such as 2024-05-03, it is "guest_instruct";
  // once an end is there too, "guest_pickup_dropoff".
  const hint = startDate && (endDate ? 'guest_pickup_dropoff' : 'guest_instruct');
  return (
    <View style={styles.calendar}>
      <MonthCalendar
        {...calendarOf(choice, props)}
        current={startDate ?? today}
        onDayPress={(day) => onChoose(tapDay(choice, day))}
      />
      <View style={styles.legend}>
        <Sample color={Colors.darkGreyDark} tKey="legend_available" />
        <Sample color="#DADADA" tKey="legend_not_available" />
      </View>
      {hint && (
        <View accessibilityLiveRegion="polite" style={styles.hint}>
          <AppText tKey={hint} caption centered />
        </View>
      )}
    </View>
  );
}

/**
 * The zeros only show the colour of a day's number, so they are hidden from screen readers, which
 * read the label alone.
 */
const Sample = ({ color, tKey }: { color: string; tKey: TextKey }) => (
  <View style={styles.sample}>
    <AppText aria-hidden color={color}>
      00
    </AppText>
    <AppText tKey={tKey} caption />
  </View>
);

const styles = StyleSheet.create({
  calendar: { gap: Metrics.halfSection, paddingHorizontal: Metrics.section },
  legend: { flexDirection: 'row', justifyContent: 'center', gap: Metrics.section },
  sample: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  hint: { padding: 12, borderRadius: 8, backgroundColor: Colors.greenHiglight },
});
