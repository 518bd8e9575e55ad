/*
 * Checks the rules behind the account page: the strength of a profile, the wallet's route for each
 * status, and the two countries' menus. The functions are pure, so the cases are plain tables of
 * input and result.
 */
import type { KycStatus } from 'App/services/records';
import { getKycWallet, MenuItems, MenuItemsID } from './accountMenuRows';
import { getProgress } from './ProfileCard';

const documents = (approved: number, total: number) =>
  Array.from({ length: total }, (_, index) => ({
    status: index < approved ? ('approved' as const) : ('pending' as const),
  }));

// Two cases land on a half and round up: one of four gives 50 + 12.5 = 62.5, so 63, and three of
// four gives 87.5, so 88. The empty list must not divide by zero.
test.each([
  [null, 50],
  [documents(0, 0), 50],
  [documents(0, 3), 50],
  [documents(1, 3), 67],
  [documents(2, 3), 83],
  [documents(3, 3), 100],
  [documents(1, 4), 63],
  [documents(3, 4), 88],
])('a profile with the documents %j is %i per cent strong', (attachments, strength) => {
  expect(getProgress(attachments)).toBe(strength);
});

test.each<[KycStatus | undefined, string]>([
  ['pending', 'KycPending'],
  ['incomplete', 'KycIncomplete'],
  ['rejected', 'KycIncomplete'],
  ['approved', 'wallet'],
  [undefined, 'wallet'],
])('the wallet of a member who is %s opens %s', (status, route) => {
  expect(getKycWallet(status)).toBe(route);
});

test('Indonesia has the same menu, without a wallet and with its own page of promos', () => {
  const malaysian = MenuItems('KycPending').map(({ goTo }) => goTo);
  expect(malaysian.slice(2, 4)).toEqual(['PromoTabScreen', 'KycPending']);
  // Derives the expected menu by dropping the wallet, which leaves the promos at index 2.
  const indonesian = malaysian.filter((goTo) => goTo !== 'KycPending');
  indonesian[2] = 'AllPromoScreen';
  expect(MenuItemsID().map(({ goTo }) => goTo)).toEqual(indonesian);
  expect(MenuItemsID()[2]?.params).toEqual({ type: 'profile' });
});
