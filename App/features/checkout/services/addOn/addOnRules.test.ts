import { setZoneOf } from 'App/base/time';
import { canBeDelivered, optionAfter, serviceTotal } from './addOnRules';

beforeAll(() => setZoneOf('ID'));
afterAll(() => setZoneOf('MY'));

const free = { allowDelivery: true, needsDriver: false };
const undelivered = { allowDelivery: false, needsDriver: false };

it.each([
  [undefined, 'with-driver', free, 'with-driver'],
  ['with-delivery', 'with-driver', free, 'with-driver'],
  ['with-delivery', 'with-delivery', free, undefined],
  ['with-driver', 'with-driver', free, 'with-delivery'],
  ['with-driver', 'with-driver', undelivered, undefined],
  ['with-driver', 'with-driver', { allowDelivery: true, needsDriver: true }, 'with-driver'],
] as const)('from %s, a press on %s (%o) leads to %s', (current, pressed, offer, next) => {
  expect(optionAfter(current, pressed, offer)).toBe(next);
});

it.each([
  ['08:00', '22:00', true],
  ['07:30', '12:00', false],
  ['12:00', '22:30', false],
])('a booking from %s to %s can be delivered: %s', (from, to, can) => {
  const at = (time: string) => `2026-02-03T${time}:00+07:00`;
  expect(canBeDelivered({ requestStartAt: at(from), requestEndAt: at(to) })).toBe(can);
});

it('prices drivers by blocks of 12 hours, deliveries by days', () => {
  const booking = { days: 3, driverHours: 18 };
  expect(serviceTotal('with-driver', 150_000, booking)).toBe(300_000);
  expect(serviceTotal('with-delivery', 50_000, booking)).toBe(150_000);
  expect(serviceTotal(undefined, 50_000, booking)).toBe(0);
});
