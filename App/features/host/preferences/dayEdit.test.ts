import {
  type DaySelection,
  daysToSave,
  type HostDays,
  marksOf,
  offerDays,
  tapDay,
  withdrawDays,
} from './dayEdit';

const january = (...days: number[]) => days.map((day) => `2027-01-${String(day).padStart(2, '0')}`);
const days: HostDays = { offered: january(10, 11), booked: january(12) };

function tap(...taps: number[]): DaySelection | 'booked' {
  let selection: DaySelection = {};
  for (const day of january(...taps)) {
    const next = tapDay(selection, day, days);
    if (next === 'booked') return next;
    selection = next;
  }
  return selection;
}

test.each([
  ['two taps on a day choose it', [13, 13], january(13, 13)],
  ['a later day ends the range', [10, 13], january(10, 13)],
  ['an earlier day undoes the choice', [14, 11], []],
  ['a third tap only undoes the choice', [10, 13, 20], []],
])('%s', (_, taps, [from, to]) => expect(tap(...taps)).toEqual(from ? { from, to } : {}));

test('days with a booking stay as they are: they can not be chosen first, nor taken away with others', () => {
  expect(tap(12)).toBe('booked');
  const range = tap(10, 13) as DaySelection;
  expect(withdrawDays(days, range)).toBe('booked');
  expect(daysToSave({ ...days, offered: offerDays(days, range) })).toEqual(january(10, 11, 12, 13));
  expect(marksOf(days, range)[january(12)[0] ?? '']).toMatchObject({ status: 'booked' });
});

test('days that nobody has booked can be taken away', () => {
  expect(withdrawDays(days, tap(11, 11) as DaySelection)).toEqual(january(10));
});
