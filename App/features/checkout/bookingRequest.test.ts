/*
 * Checks the extras alone in a table of cases, then the whole request that books a car. The table
 * passes choices to extrasOf; the last test passes period, promo, position and payment as well to
 * bookingRequestOf. Most bodies go through JSON first, which drops undefined fields but keeps null
 * ones.
 */
import type { Address } from 'App/services/records';
import { bookingRequestOf, extrasOf } from './bookingRequest';
import type { PricedCar } from './params';

/**
 * Different ids make it visible which address ends up in which field.
 */
const home: Address = { id: 5, name: 'Home' };
const hotel: Address = { id: 6, name: 'Hotel' };
/**
 * The charge here and the base price below are not expected in any body, as only the slug and the
 * geofenceId are sent.
 */
const gold = { name: 'Gold Plan', slug: 'gold-plan', serviceCharge: 10 };
const area = { basePrice: 150_000, geofenceId: 'denpasar' };

/** The body as it is sent, without the fields that are undefined. */
const sent = (...choice: Parameters<typeof extrasOf>) => JSON.parse(JSON.stringify(extrasOf(...choice)));

// Each row gives a name, the arguments of extrasOf and the body. A driver without addresses still
// sends its type, so a price can be asked for before they are chosen, while 'no-addon' sends
// nothing of the service, whatever else it still holds.
test.each<[string, Parameters<typeof extrasOf>, object]>([
  ['no extras in Malaysia', ['MY', {}], { insurancePackage: 'basic-protection', addons: [] }],
  ['no extras in Indonesia', ['ID', { selectedCdw: 'basic' }], { insurancePackage: 'basic-protection' }],
  [
    'SCDW, a delivery and a pick-up',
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
    'a driver whose addresses are still to be chosen',
    ['ID', { addOn: { type: 'with-driver' } }],
    { insurancePackage: 'basic-protection', deliveryId: { type: 'with-driver' } },
  ],
  [
    'a service that was removed again',
    ['ID', { addOn: { type: 'no-addon', pickupAddress: home, driverDuration: 12 } }],
    { insurancePackage: 'basic-protection' },
  ],
])('a request for a price or a booking with %s', (_, choice, body) => {
  expect(sent(...choice)).toEqual(body);
});

/**
 * Spread into the expected bodies as they are, so the test fails if the request changes their
 * names or format.
 */
const instants = { requestStartAt: '2026-01-02T02:00:00.000Z', requestEndAt: '2026-01-04T02:00:00.000Z' };
/**
 * The cast leaves out the other fields of a car, as the request is expected to take only the uuid
 * from it.
 */
const car = { item: { uuid: 'car' } as PricedCar };
/**
 * Both ends are the same address on purpose: id 5 has to appear twice and not be merged into one.
 */
const driver = {
  type: 'with-driver',
  pickupAddress: home,
  dropOffAddress: home,
  addOnPolicy: area,
  driverDuration: 18,
} as const;

test('the request that books a car names its period, extras, promo and payment', () => {
  // What the first two requests share. A promoId of null is expected as userPromoUUID null,
  // whereas a position of null leaves no location in the body.
  const common = { instants, promoId: null, position: null };
  // The type asks each call for just the arguments that common does not give.
  const sent = (given: Omit<Parameters<typeof bookingRequestOf>[0], keyof typeof common>) =>
    JSON.parse(JSON.stringify(bookingRequestOf({ ...common, ...given })));
  // Malaysia: the address for both ways gives two addons with the same id, told apart by their
  // type.
  expect(
    sent({
      country: 'MY',
      params: { ...car, selectedCdw: 'super', delivery: home, pickup: home },
      paymentType: 'wallet',
      paymentMethodId: 1,
    }),
  ).toEqual({
    listingUUID: 'car',
    ...instants,
    insurancePackage: 'extra-protection',
    userPromoUUID: null,
    addons: [
      { deliveryId: 5, type: 'car-drop-off' },
      { deliveryId: 5, type: 'car-pick-up' },
    ],
    paymentType: 'wallet',
    paymentMethodId: 1,
  });
  // Indonesia: the service stands in deliveryId instead of addons, and without a paymentMethodId
  // the field is absent.
  expect(
    sent({ country: 'ID', params: { ...car, selectedCdw: gold, addOn: driver }, paymentType: 'ewallet' }),
  ).toEqual({
    listingUUID: 'car',
    ...instants,
    insurancePackage: 'gold-plan',
    userPromoUUID: null,
    deliveryId: { type: 'with-driver', pickupAddress: 5, dropOffAddress: 5, geofenceId: 'denpasar' },
    driverDuration: 18,
    paymentType: 'ewallet',
  });
  // With a position the body gets a point with the longitude first: lat 3 and lng 101 become [101,
  // 3]. This one is compared without JSON, which works because toEqual ignores undefined fields.
  const free = { ...common, position: { lat: 3, lng: 101 }, promoId: 'half' };
  expect(bookingRequestOf({ ...free, country: 'MY', params: car, paymentType: 'wallet' })).toEqual({
    listingUUID: 'car',
    ...instants,
    insurancePackage: 'basic-protection',
    userPromoUUID: 'half',
    location: { type: 'Point', coordinates: [101, 3] },
    paymentType: 'wallet',
  });
});
