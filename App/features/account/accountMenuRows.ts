/*
 * Builds the rows of the account menu for each of the two countries, and decides where the
 * wallet's row leads. The rows are shared constants in a fixed order; a menu that needs another
 * target spreads the row into a copy, so the shared one stays as it is. Callers pass the result of
 * getKycWallet to MenuItems.
 */
import type { TextKey } from 'App/base/translations/en';
import type { RouteName } from 'App/navigation/openRoute';
import type { KycStatus } from 'App/services/records';
import type { ImageKey } from 'App/ui/theme/images';

export interface AccountMenuRow {
  label: TextKey;
  icon: ImageKey;
  /**
   * The value signout is no route: whoever handles a press has to tell it apart before navigating.
   */
  goTo: RouteName | 'signout';
  params?: { type: string };
}

const menuRow = (label: TextKey, icon: ImageKey, goTo: AccountMenuRow['goTo']): AccountMenuRow => ({
  label,
  icon,
  goTo,
});

const bookmarks = menuRow('account_menu_bookmarks', 'bookmarkMenu', 'BookmarkScreen');
const invite = menuRow('account_menu_invite_friends', 'inviteFriends', 'ReferScreen');
const promos = menuRow('account_menu_promos', 'promo', 'PromoTabScreen');
/**
 * The target here is only a default, as MenuItems replaces it with the route it is given.
 */
const wallet = menuRow('WALLET', 'walletIcon', 'wallet');
const rest = [
  menuRow('account_menu_payments', 'payments', 'PaymentScreen'),
  menuRow('account_menu_settings', 'settingsMenu', 'SettingsScreen'),
  menuRow('account_menu_help', 'help', 'HelpScreen'),
  menuRow('account_menu_contactus', 'commentBlack', 'ContactUsScreen'),
  menuRow('account_menu_signout', 'logoutRed', 'signout'),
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

/**
 * Holds only the statuses that bar the way. An approved member, or one without a status, finds no
 * entry and falls through to the wallet itself.
 */
const WALLET_GATES: Partial<Record<KycStatus, RouteName>> = {
  pending: 'KycPending',
  incomplete: 'KycIncomplete',
  rejected: 'KycIncomplete',
};

/** The route of the wallet's tile: members whose documents are not approved see a page that says so. */
export const getKycWallet = (status: KycStatus | undefined): RouteName =>
  (status && WALLET_GATES[status]) ?? 'wallet';
