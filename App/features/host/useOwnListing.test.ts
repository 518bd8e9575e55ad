/*
 * Checks how a change is recognised on a listing that was read back after its answer got lost. The
 * tests feed `hasChange` one shared listing and various changes, using `withChange` to build the
 * state after saving. Photos get cases of their own, since they are compared by identity, order
 * and cover.
 */
import type { HostListing, ListingChange } from 'App/services/records';
import { hasChange, withChange } from './useOwnListing';

const photo = (id: string, type = 'exterior') => ({ id: `entry ${id}`, type, media: { id, url: `/${id}` } });
const listing = {
  uuid: 'a',
  status: 'approved',
  description: 'Old',
  features: ['trans-auto'],
  isInstant: false,
  pricing: { basePrice: 100, currency: 'myr', weeklyMonthlyPricing: false },
  availableDates: ['2027-01-10'],
  listingMedia: [photo('1'), photo('2'), photo('3', 'interior')],
} as unknown as HostListing;

// The empty description matters because `withChange` falls back to the old text only for
// undefined, so '' has to win over 'Old'.
test.each<[string, Omit<ListingChange, 'uuid'>]>([
  ['a switch', { isInstant: 'true' }],
  ['an emptied description', { description: '' }],
  ['the discount for long stays', { pricing: { ...listing.pricing, weeklyMonthlyPricing: true } }],
  ['the days', { availability: ['2027-01-10', '2027-01-11'] }],
])('after a lost answer, %s counts as saved only if the back end has it', (_, fields) => {
  const change = { uuid: 'a', ...fields };
  expect(hasChange(listing, change)).toBe(false);
  expect(hasChange(withChange(listing, change), change)).toBe(true);
});

test('photos count as saved when they are the ones that were sent, new or known', () => {
  const sent = (...ids: string[]) => ({ uuid: 'a', exteriorMedia: ids.map((id) => ({ id, url: `/${id}` })) });
  expect(hasChange(listing, sent('1', '2'))).toBe(true);
  // One photo sent against two exterior ones held: the lengths differ, so the removal of photo 2
  // is not saved yet.
  expect(hasChange(listing, sent('1'))).toBe(false);
  expect(hasChange(listing, { uuid: 'a', exteriorMedia: [photo('1'), photo('2')] })).toBe(true);
  // Here the held ids are urls such as `/1`, so only the url can still match what was sent.
  const withoutIds = listing.listingMedia.map((held) => ({
    ...held,
    media: { ...held.media, id: held.media.url },
  }));
  expect(hasChange({ ...listing, listingMedia: withoutIds }, sent('1', '2'))).toBe(true);
  // Order counts: photo 2 is sent at index 0 but held at index 1.
  expect(hasChange({ ...listing, listingMedia: withoutIds }, sent('2', '1'))).toBe(false);
});

test('a new cover counts as saved only once it is the cover', () => {
  const chosen = { ...photo('2'), isFeatured: true, setFeatured: true };
  const change = { uuid: 'a', exteriorMedia: [photo('1'), chosen] };
  // The ids match already, but the photo held at index 1 is not featured yet.
  expect(hasChange(listing, change)).toBe(false);
  const listingMedia = listing.listingMedia.map((held) => ({ ...held, isFeatured: held.media.id === '2' }));
  expect(hasChange({ ...listing, listingMedia }, change)).toBe(true);
});
