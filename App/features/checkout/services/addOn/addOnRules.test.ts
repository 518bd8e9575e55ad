/*
 * Checks the rules for add-ons in Indonesia: which option follows a press, when cars can be
 * delivered, how a service is priced and what a deleted address does to a trip.
 */
import { setZoneOf } from 'App/base/time';
import {
  canBeDelivered,
  dropPlace,
  getBlocks,
  getBlocksByHour,
  optionAfterPress,
  serviceTotal,
} from './addOnRules';

// `canBeDelivered` reads the local clock, and the cases below give their times at +07:00, so the
// zone has to be set before they run.
beforeAll(() => setZoneOf('ID'));
afterAll(() => setZoneOf('MY'));

const free = { allowDelivery: true, needsDriver: false };
const undelivered = { allowDelivery: false, needsDriver: false };

// Removing the driver falls back to a delivery where the car has one, otherwise to nothing. With
// `needsDriver` the press changes nothing.
test.each([
  [undefined, 'with-driver', free, 'with-driver'],
  ['with-delivery', 'with-driver', free, 'with-driver'],
  ['with-delivery', 'with-delivery', free, undefined],
  ['with-driver', 'with-driver', free, 'with-delivery'],
  ['with-driver', 'with-driver', undelivered, undefined],
  ['with-driver', 'with-driver', { allowDelivery: true, needsDriver: true }, 'with-driver'],
] as const)('with %s chosen, a press on %s (%o) leads to %s', (current, pressed, offer, next) => {
  expect(optionAfterPress(current, pressed, offer)).toBe(next);
});

// Both limits are inclusive: 08:00 is minute 480 and 22:00 is minute 1320, while 07:30 (450) and
// 22:30 (1350) fall outside. One end out of hours is enough to refuse.
test.each([
  ['08:00', '22:00', true],
  ['07:30', '12:00', false],
  ['12:00', '22:30', false],
])('a booking from %s to %s can be delivered: %s', (from, to, can) => {
  const at = (time: string) => `2026-02-03T${time}:00+07:00`;
  expect(canBeDelivered({ requestStartAt: at(from), requestEndAt: at(to) })).toBe(can);
});

test('a driver is paid by blocks of 12 hours, a delivery by days', () => {
  const booking = { days: 3, driverHours: 18 };
  expect(serviceTotal('with-driver', 150_000, booking)).toBe(300_000);
  expect(serviceTotal('with-delivery', 50_000, booking)).toBe(150_000);
  expect(serviceTotal(undefined, 50_000, booking)).toBe(0);
});

// The step lies six hours past a full block: 17 gives floor(23 / 12) = 1 and 18 gives floor(24 /
// 12) = 2. Zero hours still cost one block, while negative hours and NaN fail the `>= 0` check and
// give 0.
test.each([
  [0, 1],
  [17, 1],
  [18, 2],
  [29.5, 2],
  [30, 3],
  [36, 3],
  [-1, 0],
  [Number.NaN, 0],
])('%d hours with a driver are %i blocks', (hours, blocks) => {
  expect(getBlocksByHour(hours)).toBe(blocks);
});

test('only full hours count towards a block', () => {
  const end = (time: string) => ({
    requestStartAt: '2026-03-05T00:00:00Z',
    requestEndAt: `2026-03-05T${time}:00Z`,
  });
  expect([getBlocks(end('17:59')), getBlocks(end('18:00'))]).toEqual([1, 2]);
});

// `toEqual` ignores keys that are undefined, so `{}` matches a result whose two ends are both
// undefined.
test('an address that was deleted is no longer an end of the trip, nor the other one', () => {
  const [home, hotel] = [{ id: 5 }, { id: 6 }];
  expect(dropPlace({ pickup: home, dropOff: home }, home)).toEqual({});
  expect(dropPlace({ pickup: home, dropOff: hotel }, home)).toEqual({ dropOff: hotel });
});
