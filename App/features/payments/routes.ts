import { lazyScreen, noHeader, ownHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const PaymentRoutes = {
  PaymentScreen: { screen: lazyScreen(() => import('./PaymentScreen')), options: ownHeader },
  PayoutScreen: { screen: lazyScreen(() => import('./PayoutScreen')), options: ownHeader },
  PayoutDetailsScreen: { screen: lazyScreen(() => import('./PayoutDetailsScreen')), options: ownHeader },
  PaymentOptionsScreen: { screen: lazyScreen(() => import('./PaymentOptionsScreen')), options: ownHeader },
  EWalletOptionsScreen: { screen: lazyScreen(() => import('./EWalletOptionsScreen')), options: noHeader },
  EWalletPaymentWeb: { screen: lazyScreen(() => import('./EWalletPaymentWeb')), options: noHeader },
  EWalletOVOScreen: { screen: lazyScreen(() => import('./EWalletOVOScreen')), options: noHeader },
  PGScreen: { screen: lazyScreen(() => import('./PGScreen')), options: ownHeader },
  BankOptionsScreen: { screen: lazyScreen(() => import('./BankOptionsScreen')), options: noHeader },
  VirtualBankProcessingScreen: {
    screen: lazyScreen(() => import('./VirtualBankProcessingScreen')),
    options: noHeader,
  },
  EWalletPaymentMy: { screen: lazyScreen(() => import('./EWalletPaymentMy')), options: noHeader },
  CheckoutAddPayoutScreen: {
    screen: lazyScreen(() => import('./CheckoutAddPayoutScreen')),
    options: ownHeader,
  },
} satisfies RouteTable;
