/*
 * Checks the rules of wallet payments with tables of inputs and expected results: what a return
 * address means, where a booking is paid, what a request carries, how phone numbers are written
 * and which wallets are offered. Each test calls one function directly, without rendering a page.
 * A new case is usually one more row.
 */
import type { BookingToPay } from 'App/domain/payment/params';
import { checkoutOf } from 'App/domain/payment/walletData';
import { listEWallets, wayByWallet } from './channels';
import { readReturn } from './PaymentPage';
import { initialPhone, walletPhone } from './PhonePayment';

const PREFIX = 'https://korvi.test/pay/return';

// The error code must win over the prefix: the second row starts with the prefix and is still
// unpaid. The last row guards the empty prefix, since every string starts with an empty one. An
// order id counts only when it is not empty and `usePCI` is "false".
test.each([
  [PREFIX, PREFIX, 'back'],
  [`${PREFIX}?errorCode=AE15112168003064`, PREFIX, 'unpaid'],
  ['https://wallet.test/?errorCode=AE15112168003064', PREFIX, 'unpaid'],
  ['https://wallet.test/?errorCode=OTHER', PREFIX, null],
  ['https://wallet.test/?cashierOrderId=A1&usePCI=false#end', PREFIX, 'back'],
  ['https://wallet.test/?cashierOrderId=A1&usePCI=true', PREFIX, null],
  ['https://wallet.test/?cashierOrderId=&usePCI=false', PREFIX, null],
  ['https://wallet.test/', '', null],
])('%s with payments returning to "%s": %s', (address, prefix, outcome) => {
  expect(readReturn(address, prefix)).toBe(outcome);
});

const page = 'https://wallet.test/1';
/**
 * Carries a web address in its query, so looking for "https" anywhere in the link would wrongly
 * take it for a page.
 */
const app = 'gojek://pay?back=https://korvi.test';

// The Shopee row has both links, and expects the deep link to be chosen over the `checkout_url`
// "x". The older booking keeps its data in the payment intent's `meta`, not in `ewalletsData`.
test.each<[string, Partial<BookingToPay>, object]>([
  ['a page', { ewalletsData: { checkout_url: page } }, { address: page, isApp: false }],
  [
    'an app, told by a link with a page in it',
    { ewalletsData: { checkoutUrl: app } },
    { address: app, isApp: true },
  ],
  [
    'Shopee, in the other spelling',
    { ewalletsData: { ewallet_type: 'SHOPEEPAY', checkout_url: 'x', mobile_deeplink_checkout_url: page } },
    { address: page, isApp: true },
  ],
  [
    'an older booking',
    { paymentIntent: { uuid: '', status: 'pending', meta: { ewallet_type: 'DANA', checkout_url: page } } },
    { address: page, isApp: false, wallet: 'DANA' },
  ],
  ['nothing', { ewalletsData: undefined }, { address: undefined, isApp: false }],
])('a booking is paid by %s', (_, booking, checkout) => {
  // `toMatchObject` compares only the fields that a row names, so `wallet` is checked just for the
  // older booking.
  expect(checkoutOf({ id: 7, ...booking } as BookingToPay)).toMatchObject(checkout);
});

// The phone is sent only when there is one. A Malaysian wallet moves to `paymentType` and leaves
// `ewalletsData` empty.
test.each([
  ['DANA', undefined, { ewalletsData: { ewalletType: 'DANA' } }],
  ['OVO', '0812', { ewalletsData: { phone: '0812', ewalletType: 'OVO' } }],
  ['grabPay', undefined, { paymentType: 'grabPay', ewalletsData: {} }],
])('a request paid by %s', (wallet, phone, sent) => {
  expect(wayByWallet(wallet, phone)).toEqual(sent);
});

// One number in five spellings: as a number without its zero, with the zero, with +62, with 0062
// and separators, and with 62 before the zero. Each must come down to 812345678 behind a single
// zero.
test.each([812345678, '0812345678', '+62812345678', '0062 812-345-678', '62 0812345678'])(
  'the phone %s is charged as 0812345678',
  (phone) => expect(walletPhone(phone)).toBe('0812345678'),
);

// The second user has no country code, which counts as Indonesian; the +62 is then cut off and the
// rest kept as a number.
test('a number of another country is not offered to an Indonesian wallet', () => {
  expect(initialPhone({ phoneNumber: '123456789', phoneCountryCode: '+60' })).toEqual({ phoneNumber: '' });
  expect(initialPhone({ phoneNumber: '+62812345678' })).toEqual({ phoneNumber: 812345678 });
});

test('wallets that the provider does not list come after its own', () => {
  const codes = (channels: Parameters<typeof listEWallets>[0]) =>
    listEWallets(channels).map(({ channelCode }) => channelCode);
  // `as const` keeps the category as the literal 'EWALLET'; as a plain string it would not fit the
  // channel's type.
  const told = { channelCode: 'DANA', name: 'DANA', channelCategory: 'EWALLET' } as const;
  // Without a list the local table is used, in its own order, and its banks, shops and cards must
  // be gone.
  expect(codes({})).toEqual(['OVO', 'DANA', 'LINKAJA', 'SHOPEEPAY', 'GOPAY']);
  expect(codes({ paymentChannels: [told] })).toEqual(['DANA', 'SHOPEEPAY', 'GOPAY']);
});
