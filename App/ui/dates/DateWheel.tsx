/*
 * Shows a date as three wheels and turns a row back into a whole date. It holds no state: each
 * turn goes out through `onChange`, and the wheels follow the `value` that comes back.
 */
import { useT } from 'App/base/translations/Translator';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme/Colors';
import { daysIn, MONTH_NAMES, partsOf, replaceDatePart } from './monthDays';
import { Wheel } from './Wheel';

interface DateWheelProps {
  /** This and the ends of the range are "YYYY-MM-DD". */
  value: string;
  earliest: string;
  latest: string;
  /** Called at every turn. */
  onChange: (date: string) => void;
}

/**
 * Both ends are included: 1 and 3 give "1", "2", "3".
 */
const numbersBetween = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => String(first + index));

/** Chooses a date by three wheels: day, month and year. */
export function DateWheel({ value, earliest, latest, onChange }: DateWheelProps) {
  const t = useT();
  const { year, month, day } = partsOf(value);
  // Only the years are cut to the range. Days and months outside of it can still be turned to, so
  // `turn` passes the range on.
  const firstYear = partsOf(earliest).year;
  // `first` is the value of row 0: with 1990 as the first year, row 3 stands for 1993.
  const turn = (part: 'year' | 'month' | 'day', first: number) => (row: number) =>
    onChange(replaceDatePart(value, part, first + row, { earliest, latest }));

  return (
    <View style={styles.wheels}>
      <View style={styles.chosenRow} />
      <Wheel
        label={t('date_day')}
        rows={numbersBetween(1, daysIn(year, month))}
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
        rows={numbersBetween(firstYear, partsOf(latest).year)}
        chosen={year - firstYear}
        onTurn={turn('year', firstYear)}
      />
    </View>
  );
}

/**
 * The band's `top` and `height` depend on the sizes in Wheel: two rows of 40 lie above the middle
 * one, which makes 80. Change them together.
 */
const styles = StyleSheet.create({
  wheels: { flexDirection: 'row' },
  /** A band of colour behind the middle row of all three wheels. */
  chosenRow: {
    position: 'absolute',
    top: 80,
    left: 0,
    right: 0,
    height: 40,
    borderRadius: 8,
    backgroundColor: Colors.highlightPrimary,
  },
});
