/*
 * Checks the rules for car services in Malaysia, from the opening hours through the first
 * selection to addresses and prices. The functions on `CarServices` return a new value instead of
 * changing the old one, so the cases compare whole results.
 */
import type { AddonSetting, Address } from 'App/services/records';
import {
  type CarServices,
  changeAddress,
  closedService,
  dropAddress,
  initialServices,
  serviceHoursOf,
  servicePrice,
  toggleService,
} from './carServices';

const SETTINGS: AddonSetting[] = [
  { type: 'car-drop-off', operationalHourFrom: '08:00', operationalHourTo: '22:00' },
  { type: 'car-pick-up', operationalHourFrom: '08:00', operationalHourTo: '20:00' },
];

/**
 * The end is on the following day, so an end of 07:30 after a start of 22:00 is a valid booking.
 * No zone is set here: the cases hold as long as `local` reads these instants at +08:00.
 */
const between = (start: string, end: string) => ({
  requestStartAt: `2026-03-05T${start}:00+08:00`,
  requestEndAt: `2026-03-06T${end}:00+08:00`,
});

// Delivery is judged by the start alone and pick-up by the end alone. Times are compared as
// "HH:mm" strings, which works because they are zero-padded: "20:30" sorts after "20:00", so the
// pick-up is closed.
test.each([
  ['08:00', '20:00', true, true],
  ['08:00', '20:30', true, false],
  ['07:30', '08:00', false, true],
  ['22:00', '07:30', true, false],
  ['22:30', '12:00', false, true],
])('from %s to %s the car can be delivered: %s, picked up: %s', (start, end, dropoff, pickup) => {
  const hours = serviceHoursOf(SETTINGS, between(start, end));
  expect(hours).toMatchObject({ dropoff, pickup, operationTime: { pickup: ['08:00', '20:00'] } });
  // With `true` for an offered service, the selection simply mirrors what is open.
  expect(initialServices(hours, true)).toEqual({
    delivery: { selected: dropoff },
    pickup: { selected: pickup },
  });
});

// `slice(1)` leaves just the pick-up hours. Although 12:00 lies within them, the pick-up is closed
// too, and no `operationTime` is returned.
test('both services are closed when the hours of one are unknown', () => {
  expect(serviceHoursOf(SETTINGS.slice(1), between('12:00', '12:00'))).toEqual({
    dropoff: false,
    pickup: false,
  });
});

test.each([
  [true, true, null],
  [false, true, { service: 'car_pickup', hours: ['08:00', '20:00'] }],
  [true, false, { service: 'car_delivery', hours: ['08:00', '22:00'] }],
  [false, false, { service: 'additional_services', hours: ['08:00', '20:00'] }],
])('the note names the closed service: pick-up open %s, delivery open %s', (pickup, dropoff, closed) => {
  const operationTime = { pickup: ['08:00', '20:00'], dropoff: ['08:00', '22:00'] } as const;
  expect(closedService({ pickup, dropoff, operationTime })).toEqual(closed);
});

const home: Address = { id: 5 };
const hotel: Address = { id: 6 };
/**
 * Both services are selected, with or without an address. An undefined `data` equals a missing one
 * under `toEqual`.
 */
const at = (delivery?: Address, pickup?: Address): CarServices => ({
  delivery: { selected: true, data: delivery },
  pickup: { selected: true, data: pickup },
});
const off = { selected: false };

// The calls run while this table is built, before the first case starts, so an exception in one of
// them stops the file from loading instead of failing a single case. Addresses are copied one way:
// from delivery to pick-up, and then just when the pick-up has none.
test.each<[string, CarServices, CarServices]>([
  ['the first address is for both services', changeAddress(at(), 'delivery', home), at(home, home)],
  [
    'a new delivery address leaves that of the pick-up alone',
    changeAddress(at(home, hotel), 'delivery', home),
    at(home, hotel),
  ],
  [
    'a pick-up address is not taken for the delivery',
    changeAddress(at(), 'pickup', home),
    at(undefined, home),
  ],
  ['both services lose a deleted address', dropAddress(at(home, home), home), at()],
  ['the other address stays', dropAddress(at(home, hotel), home), at(undefined, hotel)],
  [
    'a removed service loses its address',
    toggleService(at(home, hotel), 'delivery'),
    { ...at(home, hotel), delivery: off },
  ],
  [
    'a pick-up that is selected later is at the delivery address',
    toggleService({ ...at(home), pickup: off }, 'pickup'),
    at(home, home),
  ],
])('%s', (_, after, expected) => {
  expect(after).toEqual(expected);
});

/**
 * The name can be empty because prices are looked up by slug.
 */
const line = (slug: string, amount: number) => ({ slug, amount, name: '' });

// The last case has a fee, but under the slug of the pick-up, so the delivery still costs 0.
test.each([
  ['no address', [], { total: 0 }],
  ['the full price', [line('car-drop-off-fee', 15)], { total: 15 }],
  [
    'a discount',
    [line('car-drop-off-fee', 15), line('car-drop-off-discount-fee', 10)],
    { total: 10, slashed: 15 },
  ],
  [
    'a discount of nothing',
    [line('car-drop-off-fee', 15), line('car-drop-off-discount-fee', 0)],
    { total: 15 },
  ],
  ["only the other service's fee", [line('car-pick-up-fee', 15)], { total: 0 }],
])('the price of a delivery with %s', (_, lines, price) => {
  expect(servicePrice(lines, 'delivery')).toEqual(price);
});
