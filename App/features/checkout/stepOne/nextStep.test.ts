import type { Address } from 'App/services/records';
import type { AddOnSelection } from '../params';
import { keptAddOn, missingFor, notesOn } from './nextStep';

const home: Address = { id: 5 };
const none = { delivery: { selected: false }, pickup: { selected: false } };
const withDriver = { type: 'with-driver', pickupAddress: home, driverDuration: 12 } as const;

test.each<[string, AddOnSelection | undefined, 'addOn' | undefined]>([
  ['no report yet', undefined, undefined],
  ['neither', { type: 'no-addon' }, undefined],
  ['a delivery to nowhere', { type: 'with-delivery' }, 'addOn'],
  ['a delivery needs one address', { type: 'with-delivery', pickupAddress: home }, undefined],
  ['a driver needs two', withDriver, 'addOn'],
  ['a driver with both', { ...withDriver, dropOffAddress: home }, undefined],
  ['a driver for no hours', { ...withDriver, dropOffAddress: home, driverDuration: undefined }, 'addOn'],
])('Indonesia, %s', (_, chosen, missing) => {
  const addOn = chosen && keptAddOn(chosen);
  const choices = { addOn, services: none, isAddressRefused: true };
  expect(missingFor('ID', { allowDelivery: true }, choices)).toBe(missing);
});

const brought = { selected: true, data: home };

test.each([
  ['nothing is wanted', none, true, undefined],
  ['delivered to nowhere', { ...none, delivery: { selected: true } }, false, 'delivery'],
  ['fetched from nowhere', { delivery: brought, pickup: { selected: true } }, false, 'pickup'],
  ['all there', { delivery: brought, pickup: brought }, false, undefined],
  ['the address was refused', { ...none, pickup: brought }, true, 'pickup'],
])('Malaysia, %s', (_, services, isAddressRefused, missing) => {
  expect(missingFor('MY', { allowDelivery: true }, { services, isAddressRefused })).toBe(missing);
});

test.each([
  ['MY', 49, ['place', 'dates', 'rate']],
  ['MY', 50, ['place', 'dates']],
  ['ID', 0, ['place', 'dates', 'driver']],
  ['ID', undefined, ['place', 'dates', 'driver']],
] as const)('%s, a host who accepts %s per cent: %j', (country, rate, notes) => {
  expect(notesOn({ allowDriver: true }, { isOutOfAvailability: true }, country, rate)).toEqual(notes);
});
