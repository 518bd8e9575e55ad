/*
 * Tests the plain functions behind a host's booking requests: the period in words, the reasons for
 * declining by country, and the places where a car changes hands. No component is drawn, and
 * bookings are made up with just the fields that a case needs.
 */
import { chosenReason } from 'App/domain/booking/reasonTables';
import type { Reservation } from 'App/services/records';
import { reservationPlaces } from '../booking/reservationPlaces';
import { rejectReasons } from './rejectReasons';
import { requestPeriod } from './requestPeriod';

// Local time is eight hours ahead here: 10:00 becomes 06:00 pm, and 01:30 becomes 09:30 am on the
// same day.
test('a request names its days once, in the country’s time', () => {
  expect(requestPeriod('2022-03-12T10:00:00Z', '2022-03-14T01:30:00Z')).toBe(
    '12 - 14 Mar 2022, 06:00 pm - 09:30 am',
  );
});

/**
 * A key that isn't found turns into null, which `chosenReason` takes as nothing chosen.
 */
const rowOf = (country: string, key: string) => rejectReasons(country).find((row) => row.key === key) ?? null;

// Typed words count for 'others' alone, and blanks don't pass as words. With 'changed_mind'
// chosen, 'typed' is ignored and the row's own text goes out.
test.each([
  ['nothing', null, 'typed', { missing: 'choice' }],
  ['a reason', rowOf('MY', 'changed_mind'), 'typed', { reason: expect.stringContaining('my car’s') }],
  ['another country’s', rowOf('ID', 'delivery_unavailable'), '', { reason: 'Korvi delivery unavailable' }],
  ['"others" alone', rowOf('MY', 'others'), '', { missing: 'text' }],
  ['"others" with blanks', rowOf('MY', 'others'), ' \n', { missing: 'text' }],
  ['"others" with words', rowOf('ID', 'others'), 'Flat tyre', { reason: 'Flat tyre' }],
])('with %s chosen, the guest is told a reason or the host what is missing', (_, row, typed, outcome) => {
  expect(chosenReason(row, typed)).toEqual(outcome);
});

// The lengths catch a reason that is lost or added by accident; a deliberate change to a list has
// to change them too.
test('each country has its own list, ending with the host’s own words', () => {
  expect(['MY', 'ID', 'SG'].map((country) => rejectReasons(country).length)).toEqual([7, 27, 7]);
  expect(rejectReasons('ID').at(-1)?.key).toBe('others');
});

const location = {
  name: 'Home',
  addressLine1: '12 Jalan Ara',
  addressLine2: 'Bangsar',
  disableLocation: true,
};
const brought = [{ type: 'car-drop-off', delivery: { addressLine2: 'KLIA' } }];

// Without a drop-off the host reads 'Bangsar' alone, as their address is hidden. With one, the
// delivery place comes first and then the full address. A cancelled booking names no place, even
// with the same drop-off.
test.each([
  ['accepted', [], ['Bangsar']],
  ['accepted', brought, ['KLIA', 'Home, 12 Jalan Ara, Bangsar']],
  ['cancelled', brought, []],
])('a host who hides their car reads of a booking that is %s where it changes hands', (...given) => {
  const [status, pickupDropoffAddress, expected] = given;
  // Just three fields are filled in, hence the cast through `unknown`.
  const reservation = { status, pickupDropoffAddress, listing: { location } } as unknown as Reservation;
  const places = reservationPlaces(reservation, 'MY').flatMap((block) => block.places);
  expect(places.map(({ text }) => text)).toEqual(expected);
});
