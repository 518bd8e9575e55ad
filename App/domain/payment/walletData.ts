import type { BookingRequest, EWalletData, PaymentIntent } from 'App/services/records';
import type { BookingToPay } from './params';
import { E_WALLET_CODE, PAYMENT_TYPE } from './paymentTypes';

/** The payment provider spells these names in two ways. */
export const walletData = (data: EWalletData = {}) => ({
  ewalletType: data.ewallet_type || data.ewalletType,
  checkoutUrl: data.checkout_url || data.checkoutUrl,
  /** Opens the wallet's own app. */
  appCheckoutUrl: data.mobile_deeplink_checkout_url || data.mobileDeeplinkCheckoutUrl,
});

const MALAYSIAN: readonly string[] = [PAYMENT_TYPE.DODI, PAYMENT_TYPE.GRAB];
const E_WALLETS: readonly string[] = [...Object.values(E_WALLET_CODE), ...MALAYSIAN];

/** Each Malaysian wallet is a payment type of its own; Indonesian ones are all of the type "ewallet". */
export const isMalaysianWallet = (wallet: string) => MALAYSIAN.includes(wallet);

/** The e-wallet that a payment is made with. Malaysian payments may name it only as their channel. */
export function walletCode({ meta, paymentMethod }: Partial<PaymentIntent>): string | undefined {
  const { channel = '', metadata } = paymentMethod ?? {};
  return (
    walletData(meta).ewalletType ||
    metadata?.ewalletType ||
    (E_WALLETS.includes(channel) ? channel : undefined)
  );
}

/**
 * How a guest pays after booking: the code of an e-wallet, or "virtual-account". Undefined for cards and the wallet in this
 * app, which are charged at once.
 */
export const wayAfterBooking = (payment: Partial<PaymentIntent>): string | undefined =>
  walletCode(payment) ||
  (payment.paymentMethod?.metadata?.accountNumber ? PAYMENT_TYPE.VIRTUAL_ACCOUNT : undefined);

/** The same for a booking that is still to be requested. */
export function requestedWay({ paymentType, ewalletsData, virtualBankCode }: BookingRequest) {
  if (virtualBankCode) return PAYMENT_TYPE.VIRTUAL_ACCOUNT;
  return isMalaysianWallet(paymentType) ? paymentType : ewalletsData?.ewalletType;
}

export interface Checkout {
  address?: string;
  /** The address opens the wallet's own app, not a page. */
  isApp: boolean;
  wallet?: string;
}

/** Where a booking is paid. A new booking has the provider's data in `ewalletsData`, an older one in its payment. */
export function checkoutOf({ ewalletsData, paymentIntent }: BookingToPay): Checkout {
  const data = walletData(ewalletsData ?? paymentIntent?.meta);
  const wallet = data.ewalletType || walletCode(paymentIntent ?? {});
  const isShopee = wallet === E_WALLET_CODE.SHOPEEPAY;
  const address = (isShopee && data.appCheckoutUrl) || data.checkoutUrl;
  return { address, wallet, isApp: Boolean(address) && (isShopee || !/^https?:\/\//i.test(address ?? '')) };
}
