import { lazyScreen, noHeader, ownHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';
import type {
  BankOptionsParams,
  CardPageParams,
  EWalletOptionsParams,
  EWalletPaymentMyParams,
  EWalletPaymentParams,
  EWalletPhoneParams,
  PaymentOptionsParams,
  PayoutDetailsParams,
  PayoutFormParams,
  PayoutParams,
  VirtualBankParams,
} from './params';

export const PaymentRoutes = {
  PaymentScreen: { screen: lazyScreen(() => import('./PaymentScreen')), options: ownHeader },
  PayoutScreen: { screen: lazyScreen<PayoutParams>(() => import('./PayoutScreen')), options: ownHeader },
  PayoutDetailsScreen: {
    screen: lazyScreen<PayoutDetailsParams>(() => import('./PayoutDetailsScreen')),
    options: ownHeader,
  },
  PaymentOptionsScreen: {
    screen: lazyScreen<PaymentOptionsParams>(() => import('./PaymentOptionsScreen')),
    options: ownHeader,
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
  PGScreen: { screen: lazyScreen<CardPageParams>(() => import('./PGScreen')), options: ownHeader },
  BankOptionsScreen: {
    screen: lazyScreen<BankOptionsParams>(() => import('./BankOptionsScreen')),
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
    options: ownHeader,
  },
} satisfies RouteTable;
