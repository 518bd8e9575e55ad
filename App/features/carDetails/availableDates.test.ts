import { availableDates } from './availableDates';

const range = (startDate: string, endDate: string) => ({ startDate, endDate });

test('the calendar offers the host’s days, in the time of the app’s country and from today on', () => {
  const availability = [
    range('2026-03-07T16:00:00Z', '2026-03-08T15:30:00Z'),
    range('2026-02-27T16:00:00Z', '2026-03-05T15:30:00Z'),
  ];
  expect(availableDates({ availability }, '2026-03-04')).toEqual(['2026-03-04', '2026-03-05', '2026-03-08']);
  expect(availableDates({ availability }, '2026-04-01')).toEqual([]);
  expect(availableDates({ availability: [] }, '2026-03-04')).toBeUndefined();
});
