/*
 * Checks how the price of a car service is read from the booking lines, and which service and
 * hours are named when the period leaves one out.
 */
import { closedService, servicePrice } from './carServicePrice';

const line = (slug: string, amount: number) => ({ slug, amount, name: '' });

// A discount line holds the reduced price, not the amount taken off: 15 with a discount line of 10
// costs 10. A discount of 0 counts as none, so the full 15 stays and nothing is slashed.
it.each([
  ['no address yet', [], { total: 0 }],
  ['full price', [line('car-drop-off-fee', 15)], { total: 15 }],
  [
    'discounted',
    [line('car-drop-off-fee', 15), line('car-drop-off-discount-fee', 10)],
    { total: 10, slashed: 15 },
  ],
  [
    'a discount of nothing',
    [line('car-drop-off-fee', 15), line('car-drop-off-discount-fee', 0)],
    { total: 15 },
  ],
  ['the other service', [line('car-pick-up-fee', 15)], { total: 0 }],
])('prices a delivery: %s', (_, lines, price) => {
  expect(servicePrice(lines, 'delivery')).toEqual(price);
});

// When both are closed, the hours given are those of the pick-up.
it.each([
  [true, true, null],
  [false, true, { service: 'car_pickup', hours: ['08:00', '20:00'] }],
  [true, false, { service: 'car_delivery', hours: ['08:00', '22:00'] }],
  [false, false, { service: 'additional_services', hours: ['08:00', '20:00'] }],
])('names what is closed: pick-up %s, delivery %s', (pickup, dropoff, closed) => {
  const operationTime = { pickup: ['08:00', '20:00'], dropoff: ['08:00', '22:00'] } as const;
  expect(closedService({ pickup, dropoff, operationTime })).toEqual(closed);
});
