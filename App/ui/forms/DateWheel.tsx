/*
 * Shows a date as three wheels for day, month and year. It keeps no date itself: a turn is made
 * into a whole new date and handed to `onChange`, and the wheels follow once the caller passes
 * that date back as `value`.
 */
import { useT } from 'App/base/translations/Translator';
import { StyleSheet, View } from 'react-native';
import { MONTH_NAMES } from '../dates/monthDays';
import { Colors } from '../theme/Colors';
import { type DatePart, daysIn, partsOf, range, turned } from './dateWheelRules';
import { Wheel } from './Wheel';

interface DateWheelProps {
  /** This and the ends of the range are "YYYY-MM-DD". */
  value: string;
  earliest: string;
  latest: string;
  /** Called at every turn. */
  onChange: (date: string) => void;
}

export function DateWheel({ value, earliest, latest, onChange }: DateWheelProps) {
  const t = useT();
  // Read anew at each drawing, so the day wheel gets 29 rows for February 2024 and 31 when the
  // month turns to March.
  const { year, month, day } = partsOf(value);
  const firstYear = partsOf(earliest).year;
  // `first` is the value of row 0. With years from 1908, row 85 means 1993. Day and month wheels
  // also offer rows outside the range, so both its ends go along with the turn.
  const turn = (part: DatePart, first: number) => (row: number) =>
    onChange(turned(value, part, first + row, earliest, latest));

  return (
    <View style={styles.wheels}>
      <View style={styles.window} />
      <Wheel
        label={t('date_day')}
        rows={range(1, daysIn(year, month)).map(String)}
        chosen={day - 1}
        onTurn={turn('day', 1)}
      />
      <Wheel
        label={t('date_month')}
        rows={MONTH_NAMES.map((name) => t(`month_${name}`))}
        chosen={month - 1}
        onTurn={turn('month', 1)}
      />
      <Wheel
        label={t('date_year')}
        rows={range(firstYear, partsOf(latest).year).map(String)}
        chosen={year - firstYear}
        onTurn={turn('year', firstYear)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row' },
  /** Lies behind the rows in the middle. */
  window: {
    position: 'absolute',
    top: 80,
    left: 0,
    right: 0,
    height: 40,
    borderRadius: 8,
    backgroundColor: Colors.highlightPrimary,
  },
});
