/*
 * Supplies the e-wallets that a guest can choose from, and turns a chosen one into request fields
 * and a logo. The provider's channels are first completed from a local table and then narrowed to
 * e-wallets; the Malaysian options are a fixed list that does not pass through this. The channel
 * code ties the parts together: the request and the logo are both worked out from it.
 */
import { E_WALLET_CODE, PAYMENT_TYPE } from 'App/domain/payment/paymentTypes';
import { isMalaysianWallet } from 'App/domain/payment/walletData';
import type { PaymentChannel, PaymentChannels } from 'App/services/records';
import { type ImageKey, Images } from 'App/ui/theme/images';
import type { Way } from '../usePayLater';

/**
 * Both parts are strings, so the compiler does not notice when they are swapped: the code comes
 * first.
 */
type Row = readonly [code: string, name: string];

/**
 * Gives each row the same category and the currency IDR, so ['ALFAMART', 'Alfamart retail outlet']
 * becomes a full channel of its group.
 */
const rows = (channelCategory: PaymentChannel['channelCategory'], ...channels: Row[]): PaymentChannel[] =>
  channels.map(([channelCode, name]) => ({ channelCode, name, currency: 'IDR', channelCategory }));

/** Shown until the payment provider's own list has arrived. */
const LOCAL_PAYMENT_CHANNELS: readonly PaymentChannel[] = [
  ...rows(
    'VIRTUAL_ACCOUNT',
    ['BCA', 'BCA virtual account'],
    ['BRI', 'BRI virtual account'],
    ['BNI', 'BNI virtual account'],
    ['MANDIRI', 'Mandiri virtual account'],
    ['PERMATA', 'Permata virtual account'],
  ),
  ...rows('RETAIL_OUTLET', ['ALFAMART', 'Alfamart retail outlet'], ['INDOMARET', 'Indomaret retail outlet']),
  ...rows(
    'EWALLET',
    [E_WALLET_CODE.OVO, 'OVO'],
    [E_WALLET_CODE.DANA, 'DANA'],
    [E_WALLET_CODE.LINKAJA, 'LinkAja'],
    [E_WALLET_CODE.SHOPEEPAY, 'Shopee'],
    [E_WALLET_CODE.GOPAY, 'GoPay'],
  ),
  ...rows(
    'CREDIT_CARD',
    ['VISA', 'Visa credit and debit cards'],
    ['MASTERCARD', 'Mastercard credit and debit cards'],
    ['JCB', 'JCB credit and debit cards'],
  ),
];

/** Wallets that the provider accepts but leaves out of its list. */
const UNLISTED: readonly string[] = [E_WALLET_CODE.SHOPEEPAY, E_WALLET_CODE.GOPAY];

/**
 * A missing list and an empty one both give the whole local table. Otherwise the unlisted wallets
 * are added behind the provider's channels; nothing removes duplicates, so this relies on the
 * provider leaving them out. A list with only DANA becomes DANA, SHOPEEPAY, GOPAY.
 */
function completeChannels({ paymentChannels: listed = [] }: Partial<PaymentChannels>) {
  if (listed.length === 0) return LOCAL_PAYMENT_CHANNELS;
  return [...listed, ...LOCAL_PAYMENT_CHANNELS.filter(({ channelCode }) => UNLISTED.includes(channelCode))];
}

export type EWallet = Pick<PaymentChannel, 'channelCode' | 'name'>;

export const MY_EWALLET_OPTIONS: readonly EWallet[] = [
  { name: 'Touch N Go', channelCode: PAYMENT_TYPE.DODI },
  { name: 'GrabPay', channelCode: PAYMENT_TYPE.GRAB },
];

/**
 * The category is needed for the filter but is not part of `EWallet`, so callers see only code and
 * name.
 */
export const listEWallets = (channels: Partial<PaymentChannels>): readonly EWallet[] =>
  completeChannels(channels).filter(({ channelCategory }) => channelCategory === 'EWALLET');

/** Names the e-wallet in a request: a Malaysian one as the payment type, an Indonesian one in `ewalletsData`. */
export const wayByWallet = (wallet: string, phone?: string): Way =>
  isMalaysianWallet(wallet)
    ? { paymentType: wallet, ewalletsData: {} }
    : { ewalletsData: { ...(phone && { phone }), ewalletType: wallet } };

/**
 * Holds Indonesian and Malaysian codes alike. A wallet added to either list needs an entry here to
 * get a logo.
 */
const LOGOS: Readonly<Record<string, ImageKey>> = {
  [E_WALLET_CODE.OVO]: 'eWalletEvo',
  [E_WALLET_CODE.DANA]: 'eWalletDana',
  [E_WALLET_CODE.LINKAJA]: 'eWalletLinkAja',
  [E_WALLET_CODE.SHOPEEPAY]: 'eWalletShopee',
  [E_WALLET_CODE.GOPAY]: 'eWalletGoPay',
  [PAYMENT_TYPE.DODI]: 'dodi',
  [PAYMENT_TYPE.GRAB]: 'grabPay',
};

/**
 * Undefined for a code without a logo. The check for an own key keeps a code such as "toString"
 * from finding what every object inherits.
 */
export const eWalletLogo = (code: string) => {
  const key = Object.hasOwn(LOGOS, code) ? LOGOS[code] : undefined;
  return key && Images[key];
};
