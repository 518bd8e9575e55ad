import { flag, id, mainList, maybe, number, type Of, or, record, table, text, word } from 'App/base/shape';

/** The payment provider's own fields: some answers spell them in the one way, some in the other. */
const provider = {
  ewalletType: maybe(text),
  ewallet_type: maybe(text),
  checkoutUrl: maybe(text),
  checkout_url: maybe(text),
  mobileDeeplinkCheckoutUrl: maybe(text),
  mobile_deeplink_checkout_url: maybe(text),
};

export const EWalletData = record(provider);
export type EWalletData = Of<typeof EWalletData>;

export const paymentIntent = {
  uuid: or(text, ''),
  /** With the first two statuses the payment is still open. */
  status: word<'pending' | 'processing' | 'succeeded' | 'failed' | 'refunded'>(),
  amount: maybe(number),
  currency: maybe(text),
  createdAt: maybe(text),
  /** The id of the booking that is paid. */
  entityId: maybe(id),
  paymentMethod: maybe(
    record({
      channel: maybe(text),
      metadata: maybe(
        record({
          /** Of a virtual account. */
          accountNumber: maybe(text),
          originalBankCode: maybe(text),
          isCrossBanking: maybe(flag),
          ewalletType: maybe(text),
          /** Of a card. */
          brand: maybe(text),
          last4: maybe(text),
        }),
      ),
    }),
  ),
  /** Virtual accounts have a `bank_code`. */
  meta: maybe(record({ ...provider, bank_code: maybe(text) })),
};

export const PaymentMethod = record({
  id,
  /** "card", or "wallet" for the one in the app. */
  type: or(text, ''),
  channel: maybe(text),
  /** The method that the member uses unless they choose another: one of all. */
  isPrimary: or(flag, false),
  metadata: maybe(
    record({ brand: maybe(text), last4: maybe(text), cardType: maybe(text), issuer: maybe(text) }),
  ),
});
export type PaymentMethod = Of<typeof PaymentMethod>;

export const PayoutAccount = record({
  bank: or(text, ''),
  /** Empty where the service names none: the account counts all the same. */
  bankCode: or(text, ''),
  accountType: maybe(text),
  accountNumber: text,
  name: or(text, ''),
});
export type PayoutAccount = Of<typeof PayoutAccount>;

/** A bank or e-wallet that the payment provider offers. */
export const PaymentChannel = record({
  channelCode: text,
  name: or(text, ''),
  currency: maybe(text),
  channelCategory: word<'VIRTUAL_ACCOUNT' | 'RETAIL_OUTLET' | 'EWALLET' | 'CREDIT_CARD'>(),
});
export type PaymentChannel = Of<typeof PaymentChannel>;

export const PaymentChannels = record({ paymentChannels: mainList(PaymentChannel) });
export type PaymentChannels = Of<typeof PaymentChannels>;

/** How many of each kind; the names come from the back end. */
export const BadgeCounts = table(number);
export type BadgeCounts = Of<typeof BadgeCounts> & { pendingRefundCount?: number };
