import type { EWalletData, Id, Quote } from 'App/services/records';
import { randomInt, randomUUID } from 'node:crypto';
import type { Booking } from './booking';
import type { Member } from './member';
import type { Message } from './messages';
import { DECLINED_CARD, methodOf, paymentChannels, purseOf, walletCurrency } from './paymentMethods';
import { MINUTE } from './server/clock';
import { refuse } from './server/refusal';
import { type Call, found, text } from './server/route';
import { stateOf } from './server/state';
import type { World } from './server/world';

type Intent = NonNullable<Booking['paymentIntent']>;

interface Means extends Pick<Intent, 'paymentMethod' | 'meta'> {
  /** Of a payment that needs nobody to go on: how it will end. */
  end?: { failure?: Message };
}

export interface Payment {
  intent: Intent;
  payer: Member;
  /** A chauffeur's trip has none. */
  booking?: Booking;
  end?: Means['end'];
  /** How often the app has asked how it stands. */
  asked: number;
}

/** By the uuid of its intent, the newest last. */
export const payments = stateOf(() => new Map<string, Payment>());

type Sum = Pick<Quote, 'netAmount' | 'currency'>;

type MemberCall = Pick<Call, 'world' | 'body'> & { me: Member };

const methodFor = ({ world, me, body }: MemberCall, type: string) => {
  const method = methodOf(world, me, body.paymentMethodId as Id | undefined);
  return found(method?.type === type ? method : undefined, 'Payment method');
};

const cents = (amount: number) => Math.round(amount * 100) / 100;

function payFromWallet(call: MemberCall, _: string, { netAmount, currency }: Sum): Means {
  methodFor(call, 'wallet');
  const { balances } = purseOf(call.world, call.me);
  const money = walletCurrency(currency);
  if (balances[money] < netAmount) {
    throw refuse(422, 'Your wallet balance is too low', { errors: ['insufficient_balance'] });
  }
  balances[money] = cents(balances[money] - netAmount);
  return { paymentMethod: { channel: 'wallet' }, end: {} };
}

function payByCard(call: MemberCall): Means {
  const { metadata } = methodFor(call, 'card');
  const failure = metadata?.last4 === DECLINED_CARD ? 'Card declined' : undefined;
  return { paymentMethod: { channel: 'credit-card', metadata }, end: { failure } };
}

const pageOf = (uuid: string) => `/pay/${uuid}`;

/** Where each wallet of Indonesia has its payers go: to a page, or to an app. OVO sends a message to their phone. */
const WALLETS: Record<string, (uuid: string) => Intent['meta']> = {
  OVO: () => ({}),
  DANA: (uuid) => ({ checkoutUrl: pageOf(uuid) }),
  LINKAJA: (uuid) => ({ checkoutUrl: pageOf(uuid) }),
  SHOPEEPAY: (uuid) => ({ mobileDeeplinkCheckoutUrl: pageOf(uuid) }),
  GOPAY: (uuid) => ({ checkoutUrl: `gopay:/${pageOf(uuid)}` }),
};

function payByWalletCode({ body }: MemberCall, uuid: string): Means {
  const { ewalletType = '' } = (body.ewalletsData ?? {}) as { ewalletType?: string };
  const meta = Object.hasOwn(WALLETS, ewalletType) ? WALLETS[ewalletType]?.(uuid) : undefined;
  if (!meta) throw refuse(422, 'This way to pay does not exist', { errors: ['ewalletType'] });
  const paymentMethod = { channel: 'ewallet', metadata: { ewalletType } };
  return { paymentMethod, meta: { ...meta, ewalletType } };
}

/** A Malaysian wallet is named by the way to pay itself, and nowhere in the provider's own data. */
const payByMalaysianWallet =
  (channel: string) =>
  (_: MemberCall, uuid: string): Means => ({
    paymentMethod: { channel, metadata: { ewalletType: channel } },
    meta: { checkoutUrl: pageOf(uuid) },
  });

/** Guests of other banks pay into an account at this one. */
const BANK_FOR_OTHERS = 'PERMATA';

const hasAccounts = (bankCode: string) =>
  paymentChannels.some(
    ({ channelCategory, channelCode }) => channelCategory === 'VIRTUAL_ACCOUNT' && channelCode === bankCode,
  );

function payByTransfer({ body }: MemberCall): Means {
  const originalBankCode = text(body, 'virtualBankCode');
  const isCrossBanking = !hasAccounts(originalBankCode);
  const accountNumber = `8808${randomInt(10 ** 11, 10 ** 12)}`;
  return {
    paymentMethod: {
      channel: 'virtual-account',
      metadata: { accountNumber, originalBankCode, isCrossBanking },
    },
    meta: { bank_code: isCrossBanking ? BANK_FOR_OTHERS : originalBankCode },
  };
}

const WAYS: Record<string, (call: MemberCall, uuid: string, sum: Sum) => Means> = {
  wallet: payFromWallet,
  'credit-card': payByCard,
  ewallet: payByWalletCode,
  dodi: payByMalaysianWallet('dodi'),
  grabPay: payByMalaysianWallet('grabPay'),
  'virtual-account': payByTransfer,
};

/** Charges the wallet, or opens a payment that the payer completes elsewhere. */
export function startPayment(call: MemberCall, sum: Sum) {
  const { world, me, body } = call;
  const type = String(body.paymentType);
  const way = Object.hasOwn(WAYS, type) ? WAYS[type] : undefined;
  if (!way) throw refuse(422, 'This way to pay does not exist', { errors: ['paymentType'] });
  const uuid = randomUUID();
  const { end, ...means } = way(call, uuid, sum);
  const { netAmount, currency } = sum;
  const createdAt = world.clock.now().toISOString();
  const status = end ? 'processing' : 'pending';
  const intent: Intent = { uuid, status, amount: netAmount, currency, createdAt, ...means };
  const payment: Payment = { intent, payer: me, end, asked: 0 };
  payments(world).set(uuid, payment);
  return payment;
}

export const isOpen = ({ intent: { status } }: Payment) => status === 'pending' || status === 'processing';

/** What a booking becomes once it costs nothing more. */
export const bookedStatus = (isInstant: boolean | undefined) => (isInstant ? 'accepted' : 'requested');

/** The money is there, or will never be. A payment that has ended stays as it is. */
export function settle(payment: Payment, failure?: Message): void {
  if (!isOpen(payment)) return;
  const { intent, booking } = payment;
  intent.status = failure ? 'failed' : 'succeeded';
  if (!booking) return;
  booking.status = failure ? 'payment_failed' : bookedStatus(booking.isInstant);
  booking.failure = failure;
  if (failure) booking.refundToWalletEnabled = false;
}

/** How long a payer has for it: a transfer takes longer than a wallet. */
const lifetimeOf = ({ intent }: Payment) => (intent.meta?.bank_code ? 180 : 30) * MINUTE;

/** What nobody has paid in time gives the car back. */
export function endUnpaid(world: World): void {
  for (const payment of payments(world).values()) {
    const { createdAt = '' } = payment.intent;
    const isOver = Date.parse(createdAt) + lifetimeOf(payment) < world.clock.now().getTime();
    if (isOpen(payment) && !payment.end && isOver) settle(payment, 'The payment was not made in time');
  }
}

const ANSWERS_MEANWHILE = 2;
/** For those who never ask. */
const SETTLED_AFTER = 15_000;

/** From now on the payment decides what becomes of the booking. */
export function payFor(payment: Payment, booking: Booking): void {
  payment.booking = booking;
  payment.intent.entityId = booking.id;
  const { end } = payment;
  if (end) setTimeout(() => settle(payment, end.failure), SETTLED_AFTER).unref();
}

/** The app asks how it stands: a bank takes a few moments for a card. */
export function askAfter(payment: Payment | undefined): void {
  if (!payment?.end) return;
  payment.asked += 1;
  if (payment.asked > ANSWERS_MEANWHILE) settle(payment, payment.end.failure);
}

export const paymentOf = (world: World, { paymentIntent }: Booking) =>
  payments(world).get(paymentIntent?.uuid ?? '');

/** The provider's own words for where to pay, in the answer to a request. */
export function providerData({ meta }: Intent): EWalletData | undefined {
  if (!meta || meta.bank_code) return undefined;
  const { ewalletType, checkoutUrl, mobileDeeplinkCheckoutUrl } = meta;
  return {
    ewallet_type: ewalletType,
    checkout_url: checkoutUrl,
    mobile_deeplink_checkout_url: mobileDeeplinkCheckoutUrl,
  };
}

/** What was paid, but for a fee, goes to the wallet in the app, or back to where it came from. */
export function refund(world: World, booking: Booking, toWallet: boolean, fee = 0): void {
  const { paymentIntent, guest, netAmount = 0 } = booking;
  if (paymentIntent && paymentIntent.status !== 'succeeded') return;
  if (paymentIntent) paymentIntent.status = 'refunded';
  if (!toWallet && paymentIntent?.paymentMethod?.channel !== 'wallet') return;
  const { balances } = purseOf(world, guest);
  const money = walletCurrency(booking.currency);
  balances[money] = cents(balances[money] + Math.max(0, netAmount - fee));
}
