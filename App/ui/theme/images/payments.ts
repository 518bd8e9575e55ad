/*
 * Table of the pictures for ways to pay. One-colour icons from the packages get a tint, while the
 * drawings from Assets have none and keep the colours they were drawn in.
 */
import { Colors } from '../Colors';
import type { Picture } from './picture';

/**
 * The two `simple-icons` entries carry fixed colours of their own, so a change of the theme does
 * not touch them as it does `generic` and `bank`.
 */
export const payments = {
  visa: { source: require('simple-icons/icons/visa.svg'), tint: '#1A1F71' },
  master: { source: require('../../../Assets/Icons/master.svg') },
  express: { source: require('simple-icons/icons/americanexpress.svg'), tint: '#2E77BC' },
  generic: { source: require('@mdi/svg/svg/credit-card-outline.svg'), tint: Colors.darkGrey },
  bank: { source: require('@mdi/svg/svg/bank.svg'), tint: Colors.primary },
  eWalletEvo: { source: require('../../../Assets/Icons/EWallet/eWalletEvo.svg') },
  eWalletDana: { source: require('../../../Assets/Icons/EWallet/eWalletDana.svg') },
  eWalletLinkAja: { source: require('../../../Assets/Icons/EWallet/eWalletLinkAja.svg') },
  eWalletShopee: { source: require('../../../Assets/Icons/EWallet/eWalletShopee.svg') },
  eWalletGoPay: { source: require('../../../Assets/Icons/EWallet/eWalletGoPay.svg') },
  dodi: { source: require('../../../Assets/Icons/dodi.svg') },
  grabPay: { source: require('../../../Assets/Icons/EWallet/grabPay.svg') },
} as const satisfies Record<string, Picture>;
