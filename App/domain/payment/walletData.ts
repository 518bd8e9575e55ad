import type { EWalletData, PaymentIntent } from 'App/services/records';
import type { BookingToPay } from './params';
import { E_WALLET_CODE, PAYMENT_TYPE } from './paymentTypes';

/** The payment provider writes these in either spelling. */
export const walletData = (data: EWalletData = {}) => ({
  ewalletType: data.ewallet_type || data.ewalletType,
  checkoutUrl: data.checkout_url || data.checkoutUrl,
  /** Leads into the wallet's own app. */
  appCheckoutUrl: data.mobile_deeplink_checkout_url || data.mobileDeeplinkCheckoutUrl,
});

const MALAYSIAN: readonly string[] = [PAYMENT_TYPE.DODI, PAYMENT_TYPE.GRAB];
const E_WALLETS: readonly string[] = [...Object.values(E_WALLET_CODE), ...MALAYSIAN];

/** A Malaysian wallet is a way to pay of its own; an Indonesian one is named to the payment provider. */
export const isMalaysian = (wallet: string) => MALAYSIAN.includes(wallet);

/** Which e-wallet a payment runs through. In Malaysia only the channel may tell. */
export function walletCode({ meta, paymentMethod }: Partial<PaymentIntent>): string | undefined {
  const { channel = '', metadata } = paymentMethod ?? {};
  return (
    walletData(meta).ewalletType ||
    metadata?.ewalletType ||
    (E_WALLETS.includes(channel) ? channel : undefined)
  );
}

export interface Checkout {
  address?: string;
  /** Opens in the wallet's own app. */
  isApp: boolean;
  wallet?: string;
}

/** Where a booking is paid: a new one brings the provider's data along, an older one has them in its payment. */
export function checkoutOf(booking: BookingToPay): Checkout {
  const intent = 'paymentIntent' in booking ? booking.paymentIntent : undefined;
  const data = walletData('ewalletsData' in booking ? booking.ewalletsData : intent?.meta);
  const wallet = data.ewalletType || walletCode(intent ?? {});
  const isShopee = wallet === E_WALLET_CODE.SHOPEEPAY;
  const address = (isShopee && data.appCheckoutUrl) || data.checkoutUrl;
  return { address, wallet, isApp: Boolean(address) && (isShopee || !/^https?:\/\//i.test(address ?? '')) };
}
