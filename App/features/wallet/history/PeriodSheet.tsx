/*
 * Offers a sheet to choose the history's period, and the pair of date boxes that the filter page
 * shows as well. The period itself belongs to the parent: a press on a preset or a turn of the
 * wheel sends a whole new Period through onChange, and the sheet redraws from what comes back. The
 * one thing kept here is which end of the period the wheel is turning.
 */
import { local, parseLocal } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { DateWheel } from 'App/ui/dates/DateWheel';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { scale } from 'App/ui/theme/scale';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FilterHeader } from '../components/FilterHeader';
import { Sheet } from '../components/Sheet';
import { Chip, FilterPart } from './choices';
import { DATE, type DateRange, rangeOf } from './filters';

/**
 * The form in which days go to the wheel and come back from it. The value, the limits and the
 * parsing in turn share it, so they cannot drift apart.
 */
const DAY = 'YYYY-MM-DD';
/**
 * How far the wheel reaches, both before and after today.
 */
const YEARS = 3;

export interface Period extends DateRange {
  /** The id of the button that is marked, such as that for "Today". */
  preset: string;
}

interface PeriodSheetProps {
  isVisible: boolean;
  onClose: () => void;
  period: Period;
  onChange: (period: Period) => void;
}

/** Chooses the period of the history, by a preset or by its first and last day. */
export function PeriodSheet({ isVisible, onClose, period, onChange }: PeriodSheetProps) {
  const t = useT();
  // Survives closing the sheet, because the filter page keeps this component mounted and only
  // hides it.
  const [active, setActive] = useState<'start' | 'end'>('start');
  // A text that does not parse is dropped, and the period stays. The end is moved to the last
  // moment of its day; left at the start, it would shut out that day's transactions.
  const turn = (date: string) => {
    const day = parseLocal(date, DAY);
    if (day) onChange({ ...period, [active]: active === 'start' ? day : day.endOf('day') });
  };
  // The parent already has each change when it is made, so "Done" and the header's close button do
  // the same: they close the sheet. A preset replaces both ends at once. Yesterday's, from 1 to 1,
  // runs from yesterday's midnight to today's.
  return (
    <Sheet isVisible={isVisible} onClose={onClose} label={t('wallet_date')}>
      <FilterHeader title="wallet_date" toggleModal={onClose} clickTitle="wallet_done" action={onClose} />
      <ScrollView contentContainerStyle={styles.content}>
        <FilterPart title="wallet_select_period">
          <RadioGroup accessibilityLabel={t('wallet_select_period')} style={styles.presets}>
            {DATE.map((preset) => (
              <Chip
                key={preset.id}
                text={t(preset.title, { value: preset.days })}
                isChosen={preset.id === period.preset}
                onPress={() => onChange({ ...rangeOf(preset), preset: preset.id })}
              />
            ))}
          </RadioGroup>
        </FilterPart>
        <FilterPart title="wallet_custom_range">
          <RangeBoxes range={period} active={active} onPress={setActive} />
          <DateWheel
            value={local(period[active]).format(DAY)}
            earliest={local().subtract(YEARS, 'year').format(DAY)}
            latest={local().add(YEARS, 'year').format(DAY)}
            onChange={turn}
          />
        </FilterPart>
      </ScrollView>
    </Sheet>
  );
}

interface RangeBoxesProps {
  range: DateRange;
  /** The end that is being chosen. */
  active?: 'start' | 'end';
  onPress: (end: 'start' | 'end') => void;
}

/** The first and the last day of the period. */
export function RangeBoxes({ range, active, onPress }: RangeBoxesProps) {
  const t = useT();
  // Without active, as on the filter page, neither box is filled. The label gets the date too, as
  // it is read out in place of the text.
  const box = (end: 'start' | 'end', label: TextKey) => {
    const value = local(range[end]).format('DD-MM-YY');
    return (
      <Chip text={value} label={t(label, { value })} isChosen={end === active} onPress={() => onPress(end)} />
    );
  };
  return (
    <View style={styles.presets}>
      {box('start', 'wallet_from_label')}
      {box('end', 'wallet_to_label')}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scale(16), paddingHorizontal: scale(20) },
  presets: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(8) },
});
