/*
 * Pins down which days are offered when ranges arrive unsorted, start before today or are missing.
 */
import { availableDates } from './availableDates';

const range = (startDate: string, endDate: string) => ({ startDate, endDate });

// The ranges start at 16:00 UTC, which is midnight of the next day at UTC+8.
test('the days on which a car is offered, in the app’s country, from today on', () => {
  const availability = [
    range('2026-03-07T16:00:00Z', '2026-03-08T15:30:00Z'),
    range('2026-02-27T16:00:00Z', '2026-03-05T15:30:00Z'),
  ];
  expect(availableDates({ availability }, '2026-03-04')).toEqual(['2026-03-04', '2026-03-05', '2026-03-08']);
  expect(availableDates({ availability }, '2026-04-01')).toEqual([]);
  expect(availableDates({ availability: [] }, '2026-03-04')).toBeUndefined();
});
