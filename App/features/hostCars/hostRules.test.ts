/*
 * Pins down which view the host's car page gets from its loading state, and how reservations are
 * divided between the host's two tabs.
 */
import type { HostListing, Reservation } from 'App/services/records';
import { hostView } from './hostView';
import { reservationsByTab } from './reservationsByTab';

const cars = [{ uuid: 'myvi' }] as HostListing[];

// With no cars, the last column separates a first load from a known empty list: fetching null
// gives 'waiting' while unknown, and fetching true gives 'introduction' once known.
test.each([
  ['waiting', [], null, null, false],
  ['waiting', [], true, null, false],
  ['introduction', [], false, null, true],
  ['introduction', [], true, null, true],
  ['failed', [], false, true, true],
  ['waiting', [], true, true, true],
  ['reservations', cars, true, true, false],
])('shows %s with the cars %j, fetching %s, error %s, known %s', (view, list, fetching, error, isKnown) => {
  expect(hostView({ list, fetching, error }, isKnown)).toBe(view);
});

test('requests are told by their tag, upcoming bookings by their status', () => {
  // Booking 3 belongs in both tabs, as its tag is still 'new-request' while its status is
  // accepted. Booking 4 is in neither: its tag says accepted, but its trip is completed.
  const list = [
    { id: 1, tag: 'new-request', status: 'requested' },
    { id: 2, tag: 'history', status: 'start_driving' },
    { id: 3, tag: 'new-request', status: 'accepted' },
    { id: 4, tag: 'accepted', status: 'completed' },
  ] as Reservation[];
  const { new: requests, accepted } = reservationsByTab(list);
  expect([requests, accepted].map((tab) => tab.map(({ id }) => id))).toEqual([
    [1, 3],
    [2, 3],
  ]);
});
