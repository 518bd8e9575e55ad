import { APP_INFO } from 'App/base/appInfo';
import { settings } from 'App/base/settings';
import { E_WALLET_CODE } from 'App/domain/payment/paymentTypes';
import type { Checkout } from 'App/domain/payment/walletData';
import { openAddress } from 'App/platform/address';

const goPayStorePage = () =>
  settings[APP_INFO.PLATFORM_OS === 'ios' ? 'GOPAY_APPSTORE_URL' : 'GOPAY_PLAYSTORE_URL'];

/** Opens the checkout in the wallet's app, or the store page of one that is missing. False when nothing opened. */
export async function openWallet({ address = '', wallet }: Checkout): Promise<boolean> {
  const hasStorePage = wallet !== E_WALLET_CODE.SHOPEEPAY;
  try {
    await openAddress(address).catch((error) => {
      if (!hasStorePage) throw error;
      return openAddress(goPayStorePage());
    });
    return true;
  } catch {
    return false;
  }
}
