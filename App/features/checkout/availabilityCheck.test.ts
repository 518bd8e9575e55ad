/*
 * Checks how the guest's choices turn into the fields of a request, with one row for each case.
 * Each choice goes through wishesOf and then through JSON, so the expected bodies show just the
 * fields that would be sent.
 */
import type { Address } from 'App/services/records';
import { wishesOf } from './availabilityCheck';

/**
 * The two ids differ, so a mix-up of delivery and pick-up would show in the body.
 */
const home: Address = { id: 5, name: 'Home' };
const hotel: Address = { id: 6, name: 'Hotel' };
/**
 * Only the slug may turn up in a body. The name and the charge are there to show that they stay
 * out.
 */
const gold = { name: 'Gold Plan', slug: 'gold-plan', serviceCharge: 10 };
const area = { basePrice: 150_000, geofenceId: 'denpasar' };

/** As it is sent: what has no value is not there. */
const sent = (...choice: Parameters<typeof wishesOf>) => JSON.parse(JSON.stringify(wishesOf(...choice)));

// Each row holds a name, the arguments of wishesOf and the expected body. Malaysia has an addons
// array even when it is empty, while Indonesia has none and leaves out deliveryId without a
// service. The last row keeps an address and 12 hours from an earlier choice, and neither may be
// sent.
test.each<[string, Parameters<typeof wishesOf>, object]>([
  ['nothing, Malaysia', ['MY', {}], { insurancePackage: 'basic-protection', addons: [] }],
  ['nothing, Indonesia', ['ID', { selectedCdw: 'basic' }], { insurancePackage: 'basic-protection' }],
  [
    'SCDW, brought and fetched',
    ['MY', { selectedCdw: 'super', delivery: home, pickup: hotel }],
    {
      insurancePackage: 'extra-protection',
      addons: [
        { deliveryId: 5, type: 'car-drop-off' },
        { deliveryId: 6, type: 'car-pick-up' },
      ],
    },
  ],
  [
    'a package and a driver',
    [
      'ID',
      {
        selectedCdw: gold,
        addOn: {
          type: 'with-driver',
          pickupAddress: home,
          dropOffAddress: hotel,
          addOnPolicy: area,
          driverDuration: 18,
        },
      },
    ],
    {
      insurancePackage: 'gold-plan',
      deliveryId: { type: 'with-driver', pickupAddress: 5, dropOffAddress: 6, geofenceId: 'denpasar' },
      driverDuration: 18,
    },
  ],
  [
    'a driver, addresses to come',
    ['ID', { addOn: { type: 'with-driver' } }],
    { insurancePackage: 'basic-protection', deliveryId: { type: 'with-driver' } },
  ],
  [
    'no service after all',
    ['ID', { addOn: { type: 'no-addon', pickupAddress: home, driverDuration: 12 } }],
    { insurancePackage: 'basic-protection' },
  ],
])('%s', (_, choice, body) => {
  expect(sent(...choice)).toEqual(body);
});
