/*
 * Tests the hours and the addresses of delivery and pick-up. The first table sends start and end
 * times through serviceHoursOf, and its result through offeredServices. The last one checks the
 * services after a tap or a change of address. The tested functions return new objects, so the
 * cases can share home, hotel and off.
 */
import type { AddonSetting, Address } from 'App/services/records';
import { type CarServices, offeredServices, serviceHoursOf, toggled, withAddress } from './carServices';

const SETTINGS: AddonSetting[] = [
  { type: 'car-drop-off', operationalHourFrom: '08:00', operationalHourTo: '22:00' },
  { type: 'car-pick-up', operationalHourFrom: '08:00', operationalHourTo: '20:00' },
];

/**
 * The start is checked against the drop-off hours and the end against the pick-up hours.
 */
const between = (start: string, end: string) => ({
  requestStartAt: `2026-03-05T${start}:00+08:00`,
  requestEndAt: `2026-03-06T${end}:00+08:00`,
});

// Both limits count as open: 08:00 and 20:00 pass, while 20:30 is past the pick-up hours.
test.each([
  ['08:00', '20:00', true, true],
  ['08:00', '20:30', true, false],
  ['07:30', '08:00', false, true],
  ['22:00', '07:30', true, false],
  ['22:30', '12:00', false, true],
])('from %s to %s the car is brought: %s, fetched: %s', (start, end, dropoff, pickup) => {
  const hours = serviceHoursOf(SETTINGS, between(start, end));
  expect(hours).toMatchObject({ dropoff, pickup, operationTime: { pickup: ['08:00', '20:00'] } });
  expect(offeredServices(hours, true)).toEqual({
    delivery: { selected: dropoff },
    pickup: { selected: pickup },
  });
});

// Only the pick-up setting is left; 12:00 lies within its hours, yet pickup is false too.
test('hours that are told by half are none', () => {
  expect(serviceHoursOf(SETTINGS.slice(1), between('12:00', '12:00'))).toEqual({
    dropoff: false,
    pickup: false,
  });
});

/**
 * The ids differ because addresses are compared by id when one is removed.
 */
const [home, hotel]: Address[] = [{ id: 5 }, { id: 6 }];
const at = (delivery?: Address, pickup?: Address): CarServices => ({
  delivery: { selected: true, data: delivery },
  pickup: { selected: true, data: pickup },
});
const off = { selected: false };

test.each<[string, CarServices, CarServices]>([
  ['the first address serves both', withAddress(at(), 'delivery', home), at(home, home)],
  ['a second one stays', withAddress(at(home, hotel), 'delivery', home), at(home, hotel)],
  [
    'where it is fetched says nothing of where it is brought',
    withAddress(at(), 'pickup', home),
    at(undefined, home),
  ],
  ['an address that is gone is gone for both', withAddress(at(home, home), 'pickup', undefined), at()],
  ['only that one', withAddress(at(home, hotel), 'pickup', undefined), at(home)],
  [
    'what is switched off forgets its address',
    toggled(at(home, hotel), 'delivery'),
    { ...at(home, hotel), delivery: off },
  ],
  [
    'fetched after all: where it was brought',
    toggled({ ...at(home), pickup: off }, 'pickup'),
    at(home, home),
  ],
])('%s', (_, after, expected) => {
  // toEqual ignores keys that are undefined, so at() matches services without a data key.
  expect(after).toEqual(expected);
});
