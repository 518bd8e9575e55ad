import type { TextKey } from 'App/base/translations/en';
import type { RouteName } from 'App/navigation/openRoute';
import type { KycStatus } from 'App/services/records';
import type { ImageKey } from 'App/ui/theme/images';

export interface AccountMenuRow {
  label: TextKey;
  /** Shown when no translation table has the key. */
  menuLabel: string;
  icon: ImageKey;
  goTo: RouteName | 'signout';
  params?: { type: string };
}

const menuRow = (
  label: TextKey,
  menuLabel: string,
  icon: ImageKey,
  goTo: AccountMenuRow['goTo'],
): AccountMenuRow => ({
  ...{ label, menuLabel, icon, goTo },
});

const bookmarks = menuRow('account_menu_bookmarks', 'bookmarks', 'bookmarkMenu', 'BookmarkScreen');
const invite = menuRow('account_menu_invite_friends', 'invite friends', 'inviteFriends', 'ReferScreen');
const promos = menuRow('account_menu_promos', 'promos', 'promo', 'PromoTabScreen');
const wallet = menuRow('WALLET', 'wallet', 'walletIcon', 'wallet');
const rest = [
  menuRow('account_menu_payments', 'payments', 'payments', 'PaymentScreen'),
  menuRow('account_menu_settings', 'settings', 'settingsMenu', 'SettingsScreen'),
  menuRow('account_menu_help', 'help', 'help', 'HelpScreen'),
  menuRow('account_menu_contactus', 'contact us', 'commentBlack', 'ContactUsScreen'),
  menuRow('account_menu_signout', 'signout', 'logoutRed', 'signout'),
];

/** The menu in Malaysia. */
export const MenuItems = (walletRoute: RouteName): AccountMenuRow[] => [
  bookmarks,
  invite,
  promos,
  { ...wallet, goTo: walletRoute },
  ...rest,
];

/** The menu in Indonesia, which has no wallet. */
export const MenuItemsID = (): AccountMenuRow[] => [
  bookmarks,
  invite,
  { ...promos, goTo: 'AllPromoScreen', params: { type: 'profile' } },
  ...rest,
];

const WALLET_GATES: Partial<Record<KycStatus, RouteName>> = {
  pending: 'KycPending',
  incomplete: 'KycIncomplete',
  rejected: 'KycIncomplete',
};

/** The route of the wallet's tile: members whose documents are not approved see a page that says so. */
export const getKycWallet = (status: KycStatus | undefined): RouteName =>
  (status && WALLET_GATES[status]) ?? 'wallet';
