/*
 * Checks which address is picked for each purpose when a booking's rows come in different orders,
 * kinds and numbers.
 */
import type { Booking } from 'App/services/records';
import { getAdditionalServicesDetails, getBookingAddresses } from './bookingAddresses';

type Rows = Booking['pickupDropoffAddress'];

/**
 * Each name joins type and position, so `rows('drop-off', 'pick-up')` gives "drop-off 0" and
 * "pick-up 1", and a test can see which row was chosen.
 */
const rows = (...types: Rows[number]['type'][]): Rows =>
  types.map((type, index) => ({ type, delivery: { name: `${type} ${index}` } }));

// In the first case "pick-up 1" is expected, not "pick-up 2": the first row of a kind wins.
test.each([
  ['either order', rows('drop-off', 'pick-up', 'pick-up'), ['pick-up 1', 'drop-off 0']],
  ['one kind only', rows('pick-up', 'pick-up'), []],
  ['Malaysian rows', rows('car-pick-up', 'car-drop-off'), []],
])('where a trip with a driver begins and ends: %s', (_, given, names) => {
  expect(getBookingAddresses(given).map(({ name }) => name)).toEqual(names);
});

test('a car is brought to its drop-off address and fetched at its pick-up address', () => {
  const { deliverTo, pickUpAt } = getAdditionalServicesDetails(rows('car-pick-up', 'car-drop-off'));
  expect([deliverTo?.name, pickUpAt?.name]).toEqual(['car-drop-off 1', 'car-pick-up 0']);
});
