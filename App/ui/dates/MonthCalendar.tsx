import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { useDeferredValue, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { AppText } from '../text/AppText';
import { Colors, OWN_COLORS } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { addMonths, MONTH_NAMES, monthOf, weeksOf } from './monthDays';

/** How one day is drawn. */
export interface DayMarking {
  customStyles?: { container?: ViewStyle; text?: TextStyle };
  /** Draws a dot below the number. */
  marked?: boolean;
  dotColor?: string;
  /** What the dot says, for screen readers. */
  dotMeaning?: TextKey;
  disabled?: boolean;
  selected?: boolean;
}

/** All days are texts "YYYY-MM-DD". */
interface MonthCalendarProps {
  markedDates?: Readonly<Record<string, DayMarking | undefined>>;
  /** First and last day that can be pressed. */
  minDate?: string;
  maxDate?: string;
  /** The month of this day is shown first. */
  current: string;
  /** Days without a marking can't be pressed. */
  disabledByDefault?: boolean;
  /** Without it, no day can be pressed. */
  onDayPress?: (day: string) => void;
  /** The letters above the days, from Sunday on. By default those of the app's language. */
  dayInitials?: readonly string[];
  /** Sets a weekday's letter apart: today's, for example. */
  initialStyle?: (weekday: number) => StyleProp<TextStyle>;
  /** The title above the days; by default the month's name. */
  titleOf?: (name: string, month: string) => string;
}

/** Shows one month at a time. `markedDates` says how each day looks. */
export function MonthCalendar(props: MonthCalendarProps) {
  const { markedDates = {}, minDate, maxDate, onDayPress, titleOf = (name) => name } = props;
  const t = useT();
  const { dayInitials = t('weekday_initials').split(' ') } = props;
  const [month, setMonth] = useState(monthOf(props.current));
  /** The days take a slow phone a fifth of a second: the window that holds them opens first. */
  const hasTime = useDeferredValue(true, false);
  const nameOf = (day: string) => t(`month_${MONTH_NAMES[Number(day.slice(5, 7)) - 1]}`);
  const labelOf = (day: string) => {
    const date = `${Number(day.slice(8))} ${nameOf(day)} ${day.slice(0, 4)}`;
    const meaning = markedDates[day]?.dotMeaning;
    return meaning ? `${date}, ${t(meaning)}` : date;
  };
  const isClosed = (day: string) =>
    Boolean((minDate && day < minDate) || (maxDate && day > maxDate)) ||
    (markedDates[day]?.disabled ?? props.disabledByDefault === true);

  return (
    <View>
      <View style={styles.header}>
        <Arrow text={`< ${t('previous')}`} onPress={() => setMonth(addMonths(month, -1))} />
        <AppText accessibilityRole="header" accessibilityLiveRegion="polite" style={styles.title}>
          {titleOf(nameOf(`${month}-01`), month)}
        </AppText>
        <Arrow text={`${t('next')} >`} onPress={() => setMonth(addMonths(month, 1))} />
      </View>
      <View aria-hidden style={styles.week}>
        {dayInitials.map((initial, weekday) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: weekdays never change places.
          <AppText key={weekday} style={[styles.initial, props.initialStyle?.(weekday)]}>
            {initial}
          </AppText>
        ))}
      </View>
      {weeksOf(month).map((week) => (
        <View key={week[0]} style={[styles.week, styles.days]}>
          {(hasTime ? week : []).map((day) => (
            <Day
              key={day}
              day={day}
              label={labelOf(day)}
              marking={markedDates[day]}
              isClosed={isClosed(day)}
              isOutside={monthOf(day) !== month}
              onPress={onDayPress && (() => onDayPress(day))}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const Arrow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Tappable reach={10} onPress={onPress} style={styles.arrow}>
    <AppText lighter>{text}</AppText>
  </Tappable>
);

interface DayProps {
  day: string;
  label: string;
  marking?: DayMarking;
  isClosed: boolean;
  isOutside: boolean;
  onPress?: () => void;
}

function Day({ day, label, marking, isClosed, isOutside, onPress }: DayProps) {
  const isFaint = isClosed || (isOutside && !onPress);
  return (
    <Tappable
      disabled={isClosed || !onPress}
      onPress={onPress}
      accessibilityLabel={label}
      aria-pressed={marking?.selected}
      style={[styles.day, marking?.customStyles?.container]}
    >
      <AppText style={[styles.number, isFaint && styles.faint, marking?.customStyles?.text]}>
        {Number(day.slice(8))}
      </AppText>
      {marking?.marked && <View style={[styles.dot, { backgroundColor: marking.dotColor }]} />}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  title: { fontFamily: Fonts.type.baseBold, fontSize: 14, color: Colors.primary },
  arrow: { paddingHorizontal: 8, paddingVertical: 12 },
  week: { flexDirection: 'row', marginBottom: 4 },
  days: { minHeight: 44 },
  initial: { flex: 1, textAlign: 'center', fontSize: 14, color: Colors.darkGreyLight },
  // No gap between the days, so that the days of a period look like one band.
  day: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  number: { fontFamily: Fonts.type.base, fontSize: 14, color: Colors.darkGreyDark },
  faint: { color: '#DADADA' },
  dot: { position: 'absolute', bottom: 6, width: 5, height: 5, borderRadius: 3, ...OWN_COLORS },
});
