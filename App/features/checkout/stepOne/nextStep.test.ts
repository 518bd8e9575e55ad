/*
 * Tests what is found missing at NEXT in each country, and which notes appear. In the Indonesian
 * table a reported add-on passes through completeAddOn before missingFor sees it; the Malaysian
 * one gives the services directly. The last table checks notesOn around the limit of the
 * acceptance rate.
 */
import type { Address } from 'App/services/records';
import type { AddOnSelection } from '../params';
import { notesOn } from './ImportantNotes';
import { completeAddOn, missingFor } from './nextStep';

const home: Address = { id: 5 };
const none = { delivery: { selected: false }, pickup: { selected: false } };
/**
 * Has neither a dropOffAddress nor isDelivery, so it needs a second address and its hours to be
 * complete.
 */
const withDriver = { type: 'with-driver', pickupAddress: home, driverDuration: 12 } as const;

test.each<[string, AddOnSelection | undefined, 'addOn' | undefined]>([
  ['nothing reported yet', undefined, undefined],
  ['neither service', { type: 'no-addon' }, undefined],
  ['a delivery without an address', { type: 'with-delivery' }, 'addOn'],
  ['a delivery with its one address', { type: 'with-delivery', pickupAddress: home }, undefined],
  ['a driver with one of two addresses', withDriver, 'addOn'],
  ['a driver with both addresses', { ...withDriver, dropOffAddress: home }, undefined],
  ['a driver without hours', { ...withDriver, dropOffAddress: home, driverDuration: undefined }, 'addOn'],
])('in Indonesia, NEXT with %s: %s is missing', (_, chosen, missing) => {
  // For a delivery this copies pickupAddress to the drop-off and sets isDelivery, which stands in
  // for the driver's hours; a choice with a driver comes back as it was.
  const addOn = chosen && completeAddOn(chosen);
  // Refused in each case, which shows that Indonesia ignores it.
  const choices = { addOn, services: none, isAddressRefused: true };
  expect(missingFor('ID', { allowDelivery: true }, choices)).toBe(missing);
});

const selected = { selected: true, data: home };

// A refusal makes the first selected service missing even if it has an address; with none selected
// nothing is missing.
test.each([
  ['no service', none, true, undefined],
  ['a delivery without an address', { ...none, delivery: { selected: true } }, false, 'delivery'],
  ['a pick-up without an address', { delivery: selected, pickup: { selected: true } }, false, 'pickup'],
  ['both addresses', { delivery: selected, pickup: selected }, false, undefined],
  ['an address that was refused', { ...none, pickup: selected }, true, 'pickup'],
])('in Malaysia, NEXT with %s', (_, services, isAddressRefused, missing) => {
  expect(missingFor('MY', { allowDelivery: true }, { services, isAddressRefused })).toBe(missing);
});

test.each([
  ['MY', 49, ['place', 'dates', 'rate']],
  ['MY', 50, ['place', 'dates']],
  ['ID', 0, ['place', 'dates', 'driver']],
  ['ID', undefined, ['place', 'dates', 'driver']],
] as const)('the notes in %s about a host who accepts %s per cent', (country, rate, notes) => {
  expect(notesOn({ allowDriver: true }, { isOutOfAvailability: true }, country, rate)).toEqual(notes);
});
