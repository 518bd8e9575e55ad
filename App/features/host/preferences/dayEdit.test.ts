import {
  changeDays,
  type DayChanges,
  type DaySelection,
  daysOf,
  daysToSave,
  type HostDays,
  marksOf,
  tapDay,
} from './dayEdit';

const january = (...days: number[]) => days.map((day) => `2027-01-${String(day).padStart(2, '0')}`);
const days: HostDays = { offered: january(10, 11), booked: january(12) };
/** The host has taken the 10th away and offered the 20th on another device since `days` were read. */
const now = { availableDates: january(11, 20), bookedDates: january(12) };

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
  expect(changeDays({}, range, false, days.booked)).toBe('booked');
  const added = changeDays({}, range, true, days.booked) as DayChanges;
  expect(daysToSave(daysOf(now, added))).toEqual(january(10, 11, 12, 13, 20));
  expect(marksOf(days, range)[january(12)[0] ?? '']).toMatchObject({ status: 'booked' });
});

test('days that nobody has booked can be taken away, and those that were changed on another device stay so', () => {
  const removed = changeDays({}, tap(11, 11) as DaySelection, false, days.booked) as DayChanges;
  expect(daysToSave(daysOf(now, removed))).toEqual(january(12, 20));
});
