/*
 * Checks the rules of the host tab without drawing it: which view follows from the state of the
 * cars, and how bookings are sorted into tabs and counted.
 */
import type { HostListing, Reservation } from 'App/services/records';
import { countOf, hostView, reservationsByTab } from './overviewRules';

const cars = [{ uuid: 'myvi' }] as HostListing[];

// The last row has a car, which outweighs both the error and the running request. The row before
// it is a new attempt after a failure.
test.each([
  ['waiting', [], null, null, false],
  ['waiting', [], true, null, false],
  ['introduction', [], false, null, true],
  ['introduction', [], true, null, true],
  ['failed', [], false, true, true],
  ['waiting', [], true, true, true],
  ['reservations', cars, true, true, false],
])(
  'the host tab shows %s with the cars %j, fetching %s, error %s, known %s',
  (view, list, fetching, error, isKnown) => {
    expect(hostView({ list, fetching, error }, isKnown)).toBe(view);
  },
);

test('the first tab has the new requests, the second one the upcoming bookings and then the trips of the last week', () => {
  // A negative number lies ahead: `ended(-1)` is this time tomorrow.
  const ended = (daysAgo: number) => new Date(Date.now() - daysAgo * 86_400_000).toISOString();
  const calledOff = (id: number, startedDaysAgo: number) =>
    ({ id, status: 'cancelled', requestStartAt: ended(startedDaysAgo) }) as Reservation;
  const list = [
    { id: 1, tag: 'new-request', status: 'requested' },
    { id: 2, tag: 'history', status: 'start_driving' },
    { id: 3, tag: 'new-request', status: 'accepted' },
    { id: 4, status: 'completed', bookingEndAt: ended(2), reviews: {} },
    { id: 5, status: 'completed', bookingEndAt: ended(1), reviews: { host: { rating: 5 } } },
    { id: 6, status: 'completed', bookingEndAt: ended(8), reviews: {} },
    { id: 7, status: 'active' },
    calledOff(8, -1),
    calledOff(9, 1),
  ] as Reservation[];
  const { new: requests, accepted } = reservationsByTab(list);
  // Booking 3 belongs in both tabs. Trip 6 ended 8 days ago, beyond the limit of 7, and 9 was
  // cancelled after its start. Trip 5 ended later than 4, so it comes first.
  expect([requests, accepted].map((tab) => tab.map(({ id }) => id))).toEqual([
    [1, 3],
    [2, 3, 7, 8, 5, 4],
  ]);
  // Counts 2, 3 and 7; the cancelled 8 and the completed 5 and 4 need nothing more.
  expect(countOf(accepted)).toBe(3);
});
