import { Colors } from '../Colors';
import type { Picture } from './picture';

/**
 * Several keys share a drawing: `payments` and `paymentMenu`, `walletMenu` and `walletIcon`, and,
 * with a different tint, `help` and `questionMarkIcon`. Changing one entry leaves its twin as it
 * was. Keep `source` and then `tint` side by side in each entry, since the test of this folder
 * finds tinted drawings by that wording.
 */
export const menus = {
  bookmarkMenu: { source: require('@mdi/svg/svg/bookmark-outline.svg'), tint: Colors.darkGreyDark },
  inviteFriends: { source: require('@mdi/svg/svg/account-plus-outline.svg'), tint: Colors.darkGreyDark },
  promo: { source: require('@mdi/svg/svg/ticket-percent-outline.svg'), tint: Colors.darkGreyDark },
  help: { source: require('@mdi/svg/svg/help-circle-outline.svg'), tint: Colors.darkGreyDark },
  payments: { source: require('@mdi/svg/svg/credit-card-outline.svg'), tint: Colors.darkGreyDark },
  settingsMenu: { source: require('@mdi/svg/svg/cog-outline.svg'), tint: Colors.darkGreyDark },
  faq: { source: require('@mdi/svg/svg/frequently-asked-questions.svg'), tint: Colors.darkGreyDark },
  liveChat: { source: require('@mdi/svg/svg/chat-processing-outline.svg'), tint: Colors.darkGreyDark },
  host: { source: require('@mdi/svg/svg/car-key.svg'), tint: Colors.darkGreyDark },
  renter: { source: require('@mdi/svg/svg/account-outline.svg'), tint: Colors.darkGreyDark },
  paymentMenu: { source: require('@mdi/svg/svg/credit-card-outline.svg'), tint: Colors.darkGreyDark },
  walletMenu: { source: require('@mdi/svg/svg/wallet-outline.svg'), tint: Colors.darkGreyDark },
  accidentMenu: { source: require('@mdi/svg/svg/car-emergency.svg'), tint: Colors.darkGreyDark },
  deliveryMenu: { source: require('@mdi/svg/svg/truck-delivery-outline.svg'), tint: Colors.darkGreyDark },
  logoutRed: { source: require('@mdi/svg/svg/logout.svg'), tint: Colors.error },
  walletIcon: { source: require('@mdi/svg/svg/wallet-outline.svg'), tint: Colors.darkGreyDark },
  commentBlack: { source: require('@mdi/svg/svg/comment-text-outline.svg'), tint: Colors.darkGreyDark },
  questionMarkIcon: { source: require('@mdi/svg/svg/help-circle-outline.svg'), tint: Colors.grey },
} as const satisfies Record<string, Picture>;
