import { local } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import { MonthCalendar } from 'App/ui/dates/MonthCalendar';
import { AppText } from 'App/ui/text/AppText';
import { OWN_COLORS } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { type DaySelection, type HostDays, marksOf } from './dayEdit';

interface HostAvailabilityCalendarProps {
  days: HostDays;
  selection?: DaySelection;
  /** Without it, the calendar only shows the days. */
  onDayPress?: (day: string) => void;
}

/** On which days the car can be booked, and on which a guest has it. */
export function HostAvailabilityCalendar({ days, selection, onDayPress }: HostAvailabilityCalendarProps) {
  const today = local().format('YYYY-MM-DD');
  return (
    <View>
      <MonthCalendar
        current={today}
        minDate={today}
        markedDates={marksOf(days, selection)}
        onDayPress={onDayPress}
      />
      <View style={styles.legend}>
        <Sample color="#54BDBD" tKey="legend_available" />
        <Sample tKey="legend_not_available" />
        <Sample color="#8552F2" tKey="legend_booked" />
      </View>
    </View>
  );
}

/** Explains one colour of the dots below the days. Days that can't be booked have no dot. */
const Sample = ({ color, tKey }: { color?: string; tKey: TextKey }) => (
  <View style={styles.sample}>
    {color ? <View style={[styles.dot, { backgroundColor: color }]} /> : <AppText aria-hidden>00</AppText>}
    <AppText tKey={tKey} caption shrink />
  </View>
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', gap: Metrics.halfSection, marginVertical: Metrics.section },
  sample: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, ...OWN_COLORS },
});
