/*
 * Maps the names of the payment and payout routes to their screens and header options. Each
 * screen's `import()` is wrapped in a function, so its module is requested only when that function
 * is called. The type argument of `lazyScreen` states which params a route takes; a route without
 * one declares none here.
 */
import type {
  CardPageParams,
  EWalletOptionsParams,
  EWalletPaymentMyParams,
  EWalletPaymentParams,
  EWalletPhoneParams,
  PayLaterParams,
  PaymentOptionsParams,
  PayoutDetailsParams,
  PayoutFormParams,
  VirtualBankParams,
} from 'App/domain/payment/params';
import { backHeader, titledHeader } from 'App/navigation/backHeader';
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';

/**
 * The keys are the names by which other code opens a page: `paymentPage`, for one, returns
 * 'EWalletOVOScreen' and 'EWalletPaymentMy', so a key must be renamed together with its uses.
 * `satisfies` checks the table against `RouteTable` but keeps the exact keys and param types,
 * which a plain type annotation would widen.
 */
export const PaymentRoutes = {
  PaymentScreen: {
    screen: lazyScreen(() => import('./PaymentScreen')),
    options: titledHeader('payment_menu_title'),
  },
  PayoutScreen: {
    screen: lazyScreen(() => import('./PayoutScreen')),
    options: titledHeader('your_earnings_menu'),
  },
  PayoutDetailsScreen: {
    screen: lazyScreen<PayoutDetailsParams>(() => import('./PayoutDetailsScreen')),
    options: titledHeader('payout_detail_title'),
  },
  PaymentOptionsScreen: {
    screen: lazyScreen<PaymentOptionsParams>(() => import('./PaymentOptionsScreen')),
    options: backHeader,
  },
  EWalletOptionsScreen: {
    screen: lazyScreen<EWalletOptionsParams>(() => import('./EWalletOptionsScreen')),
    options: noHeader,
  },
  EWalletPaymentWeb: {
    screen: lazyScreen<EWalletPaymentParams>(() => import('./EWalletPaymentWeb')),
    options: noHeader,
  },
  EWalletOVOScreen: {
    screen: lazyScreen<EWalletPhoneParams>(() => import('./EWalletOVOScreen')),
    options: noHeader,
  },
  PGScreen: { screen: lazyScreen<CardPageParams>(() => import('./PGScreen')), options: backHeader },
  BankOptionsScreen: {
    screen: lazyScreen<PayLaterParams>(() => import('./BankOptionsScreen')),
    options: noHeader,
  },
  VirtualBankProcessingScreen: {
    screen: lazyScreen<VirtualBankParams>(() => import('./VirtualBankProcessingScreen')),
    options: noHeader,
  },
  EWalletPaymentMy: {
    screen: lazyScreen<EWalletPaymentMyParams>(() => import('./EWalletPaymentMy')),
    options: noHeader,
  },
  CheckoutAddPayoutScreen: {
    screen: lazyScreen<PayoutFormParams>(() => import('./CheckoutAddPayoutScreen')),
    options: backHeader,
  },
} satisfies RouteTable;
