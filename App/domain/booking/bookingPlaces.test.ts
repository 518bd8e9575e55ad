/*
 * Checks which addresses a booking shows to its guest and its host, in Malaysia and Indonesia.
 * Small builders make address rows and partial bookings, and the tables vary one circumstance at a
 * time. The blocks for a guest are flattened to strings of title, label and text, so one
 * comparison covers their order, their wording and whether the address still has coordinates. The
 * host's blocks are compared by text alone.
 */
import type { Booking, CountryCode } from 'App/services/records';
import {
  bookingPlaces,
  getAdditionalServicesDetails,
  getBookingAddresses,
  type PlaceBlock,
  reservationPlaces,
} from './bookingPlaces';

type Rows = Booking['pickupDropoffAddress'];

/**
 * The index in the name shows which row was picked. For drop-off, pick-up, pick-up the result is
 * "pick-up 1" and then "drop-off 0": the first row of a kind wins, and the order of the rows does
 * not matter.
 */
const rows = (...types: Rows[number]['type'][]): Rows =>
  types.map((type, index) => ({ type, delivery: { name: `${type} ${index}` } }));

test.each([
  ['either order', rows('drop-off', 'pick-up', 'pick-up'), ['pick-up 1', 'drop-off 0']],
  ['one kind only', rows('pick-up', 'pick-up'), []],
  ['Malaysian rows', rows('car-pick-up', 'car-drop-off'), []],
])('a trip with a driver begins at the pick-up address and ends at the drop-off: %s', (_, given, names) => {
  expect(getBookingAddresses(given).map(({ name }) => name)).toEqual(names);
});

test('a car is brought to its drop-off address and fetched at its pick-up address', () => {
  const { deliverTo, pickUpAt } = getAdditionalServicesDetails(rows('car-pick-up', 'car-drop-off'));
  expect([deliverTo?.name, pickUpAt?.name]).toEqual(['car-drop-off 1', 'car-pick-up 0']);
});

const address = (addressLine1: string) => ({ addressLine1, addressLine2: 'Street' });
const row = (type: string, at: string) => ({ type, delivery: address(at) });

/**
 * `more` is spread last and replaces whole top-level fields: a `listing` given there takes the
 * place of the default one and is not merged with it. The cast allows a booking with just the
 * fields that these functions read.
 */
const booking = (more: object) =>
  ({
    status: 'accepted',
    listing: { location: address('Car') },
    pickupDropoffAddress: [],
    ...more,
  }) as unknown as Booking;

const spot = { ...address('Car'), geo: { type: 'Point', coordinates: [101.6869, 3.139] } };
const withDriver = { meta: { bookingAddon: { slug: 'with-driver' } } };
/**
 * The drop-off stands first on purpose, since the expected text begins with the pick-up.
 * `trip.slice(1)` leaves the pick-up alone, and half a trip gives no block.
 */
const trip = [row('drop-off', 'Office'), row('pick-up', 'Home')];

test.each<[string, CountryCode, object, string[]]>([
  ['the guest does both', 'MY', {}, ['self_collect_dropoff: location Car Street']],
  [
    'the car stands there',
    'MY',
    { listing: { location: spot } },
    ['self_collect_dropoff: location Car Street (map)'],
  ],
  [
    'the host hides the car',
    'MY',
    { listing: { location: { ...spot, disableLocation: true } } },
    ['self_collect_dropoff: location Street'],
  ],
  [
    'the car is brought',
    'MY',
    { pickupDropoffAddress: [row('car-drop-off', 'Home')] },
    ['delivery_details: delivery_to Home Street', 'self_drop_off: location Street'],
  ],
  [
    'the car is fetched',
    'MY',
    { pickupDropoffAddress: [row('car-pick-up', 'Home')] },
    ['self_collect: location Car Street', 'delivery_details: pickup_at Home Street'],
  ],
  [
    'the car is brought and fetched',
    'MY',
    { pickupDropoffAddress: [row('car-pick-up', 'Office'), row('car-drop-off', 'Home')] },
    ['delivery_details: delivery_to Home Street, pickup_at Office Street'],
  ],
  ['nobody drives', 'MY', { status: 'pending_refund' }, []],
  [
    'a driver comes',
    'ID',
    { ...withDriver, pickupDropoffAddress: trip },
    ['pickup_drop_off_details: pickup_address Home, Street, drop_off_address Office, Street'],
  ],
  ['a driver comes from nowhere', 'ID', { ...withDriver, pickupDropoffAddress: trip.slice(1) }, []],
  [
    'the car is delivered',
    'ID',
    { deliveryAddress: { name: 'Putri', ...address('Home') } },
    ['booking_details_pickup_dropoff_label:  Putri, Home, Street'],
  ],
  ['the guest fetches the car', 'ID', {}, []],
])(
  'the guest reads where to get the car and where to leave it when %s, in %s',
  (_, country, more, expected) => {
    // A place without a label leaves its space behind, hence the two spaces before "Putri" in the
    // table. "(map)" appears when `geo` survives: a hidden car loses it, because `placeOfCar` then
    // passes on nothing but `addressLine2`.
    const lineOf = ({ label, text, address }: PlaceBlock['places'][number]) =>
      `${label ?? ''} ${text}${address.geo ? ' (map)' : ''}`;
    const blocks = bookingPlaces(booking(more), country).map(
      ({ title, places }) => `${title}: ${places.map(lineOf).join(', ')}`,
    );
    expect(blocks).toEqual(expected);
  },
);

const hidden = {
  name: 'Home',
  addressLine1: '12 Jalan Ara',
  addressLine2: 'Bangsar',
  disableLocation: true,
};
/**
 * Without a first address line the text is plain "KLIA", with no separator in front.
 */
const brought = [{ type: 'car-drop-off', delivery: { addressLine2: 'KLIA' } }];

// With no services there is one block, whose text is the second address line, "Bangsar". When the
// car is brought, the delivery address comes first, and the drop-off block adds the name and first
// line. `disableLocation` changes neither, as the host's texts are made from `listing.location`
// directly.
test.each([
  ['accepted', [], ['Bangsar']],
  ['accepted', brought, ['KLIA', 'Home, 12 Jalan Ara, Bangsar']],
  ['cancelled', brought, []],
])('a host who hides their car still reads its address, in a booking that is %s', (...given) => {
  const [status, pickupDropoffAddress, expected] = given;
  const reservation = booking({ status, pickupDropoffAddress, listing: { location: hidden } });
  const places = reservationPlaces(reservation, 'MY').flatMap((block) => block.places);
  expect(places.map(({ text }) => text)).toEqual(expected);
});
