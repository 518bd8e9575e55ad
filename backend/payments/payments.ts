import type { Booking, EWalletData, Id, Quote, WalletTransaction } from 'App/services/records';
import { randomInt, randomUUID } from 'node:crypto';
import { MINUTE } from 'backend/base/clock';
import type { Message } from 'backend/base/messages';
import { found, refuse, text } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import type { MemberCall } from 'backend/person/signIns';
import { changeBalance } from 'backend/wallet/wallet';
import { DECLINED_CARD, methodOf, offerWallet, paymentChannels } from './methods';

type Intent = NonNullable<Booking['paymentIntent']>;

/** What a payment is for, such as a booking. */
interface Purchase {
  id: Id;
  refNo: string | undefined;
  /** What the payment page shows beside "For". */
  name: string;
  /** Called once: when the money has arrived, or when the payment has failed. */
  onEnd: (failure?: Message) => void;
}

interface Means extends Pick<Intent, 'paymentMethod' | 'meta'> {
  /** For a charge of a card or the wallet, where the payer has nothing left to do: how it will end. */
  end?: { failure?: Message };
  /** The payment in the history of the payer's wallet. */
  walletEntry?: WalletTransaction;
}

export interface Payment extends Pick<Means, 'end' | 'walletEntry'> {
  intent: Intent;
  payer: Member;
  purchase?: Purchase;
  /** How often the app has asked for the status. */
  asked: number;
}

/** By the uuid of its intent, the newest last. */
export const payments = stateOf(() => new Map<string, Payment>());

/** `entity` is what the history of the wallet calls the purchase. */
type Sum = Pick<Quote, 'netAmount' | 'currency'> & { entity?: string };

type Payer = Pick<MemberCall, 'world' | 'me' | 'body'>;

const methodFor = ({ world, me, body }: Payer, type: string) => {
  const method = methodOf(world, me, body.paymentMethodId as Id | undefined);
  return found(method?.type === type ? method : undefined, 'Payment method');
};

function payFromWallet(call: Payer, uuid: string, { netAmount, currency, entity = 'booking' }: Sum): Means {
  methodFor(call, 'wallet');
  const about = { type: 'payment', entity, entityId: uuid } as const;
  const walletEntry = changeBalance(call.world, call.me, -netAmount, about, currency);
  return { paymentMethod: { channel: 'wallet' }, end: {}, walletEntry };
}

function payByCard(call: Payer): Means {
  const { metadata } = methodFor(call, 'card');
  const failure = metadata?.last4 === DECLINED_CARD ? 'Card declined' : undefined;
  return { paymentMethod: { channel: 'credit-card', metadata }, end: { failure } };
}

const payPage = (uuid: string) => `/pay/${uuid}`;

/** Where a payer goes on, by wallet of Indonesia: to a page or to an app. OVO sends a message to the payer's phone. */
const WALLETS: Record<string, (uuid: string) => Intent['meta']> = {
  OVO: () => ({}),
  DANA: (uuid) => ({ checkoutUrl: payPage(uuid) }),
  LINKAJA: (uuid) => ({ checkoutUrl: payPage(uuid) }),
  SHOPEEPAY: (uuid) => ({ mobileDeeplinkCheckoutUrl: payPage(uuid) }),
  GOPAY: (uuid) => ({ checkoutUrl: `gopay:/${payPage(uuid)}` }),
};

function payByWalletCode({ body }: Payer, uuid: string): Means {
  const { ewalletType = '' } = (body.ewalletsData ?? {}) as { ewalletType?: string };
  const meta = Object.hasOwn(WALLETS, ewalletType) ? WALLETS[ewalletType]?.(uuid) : undefined;
  if (!meta) throw refuse(422, 'This way to pay does not exist', { errors: ['ewalletType'] });
  const paymentMethod = { channel: 'ewallet', metadata: { ewalletType } };
  return { paymentMethod, meta: { ...meta, ewalletType } };
}

/** In Malaysia each wallet is a `paymentType` of its own. */
const payByMalaysianWallet =
  (channel: string) =>
  (_: Payer, uuid: string): Means => ({
    paymentMethod: { channel, metadata: { ewalletType: channel } },
    meta: { checkoutUrl: payPage(uuid) },
  });

/** The provider has accounts at a few banks only. Guests of all others transfer to its account at Bank Sahabat Sampoerna. */
const BANK_FOR_OTHERS = 'BSS';

const hasAccounts = (bankCode: string) =>
  paymentChannels.some(
    ({ channelCategory, channelCode }) => channelCategory === 'VIRTUAL_ACCOUNT' && channelCode === bankCode,
  );

function payByTransfer({ body }: Payer): Means {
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

const WAYS: Record<string, (call: Payer, uuid: string, sum: Sum) => Means> = {
  wallet: payFromWallet,
  'credit-card': payByCard,
  ewallet: payByWalletCode,
  dodi: payByMalaysianWallet('dodi'),
  grabPay: payByMalaysianWallet('grabPay'),
  'virtual-account': payByTransfer,
};

/** When a charge ends even if the app never asks for its status, in milliseconds. */
const SETTLED_AFTER = 15_000;

/** Charges the wallet or a card, or opens a payment that the payer completes elsewhere. */
export function startPayment(call: Payer, sum: Sum) {
  const { world, me, body } = call;
  const type = String(body.paymentType);
  const way = Object.hasOwn(WAYS, type) ? WAYS[type] : undefined;
  if (!way) throw refuse(422, 'This way to pay does not exist', { errors: ['paymentType'] });
  const uuid = randomUUID();
  const { end, walletEntry, ...means } = way(call, uuid, sum);
  const { netAmount, currency } = sum;
  const createdAt = world.clock.now().toISOString();
  const status = end ? 'processing' : 'pending';
  const intent: Intent = { uuid, status, amount: netAmount, currency, createdAt, ...means };
  const payment: Payment = { intent, payer: me, end, walletEntry, asked: 0 };
  payments(world).set(uuid, payment);
  if (end) world.later(SETTLED_AFTER, () => settle(payment, end.failure));
  return payment;
}

export const isOpen = ({ intent: { status } }: Payment) => status === 'pending' || status === 'processing';

/** Whether the payer still has to pay, on a page or in an app. A charge that is under way can't be stopped. */
export const waitsForPayer = (payment: Payment) => isOpen(payment) && !payment.end;

/** Ends a payment: with success, or with the reason for its failure. Does nothing when it has ended before. */
export function settle(payment: Payment, failure?: Message): void {
  if (!isOpen(payment)) return;
  payment.intent.status = failure ? 'failed' : 'succeeded';
  payment.purchase?.onEnd(failure);
}

/** How long a payment stays open: three hours for a bank transfer, else half an hour. */
const lifetimeOf = ({ intent }: Payment) => (intent.meta?.bank_code ? 180 : 30) * MINUTE;

/** Ends overdue payments, so that the cars they were for are free again. */
export function endUnpaid(world: World): void {
  for (const payment of payments(world).values()) {
    const { createdAt = '' } = payment.intent;
    const isOver = Date.parse(createdAt) + lifetimeOf(payment) < world.clock.now().getTime();
    if (waitsForPayer(payment) && isOver) settle(payment, 'The payment was not made in time');
  }
}

/** How often the app hears "processing" before a charge ends. */
const ANSWERS_MEANWHILE = 2;

/** Ties the payment to what it is for: `onEnd` of the purchase is called when the payment ends. */
export function payFor(payment: Payment, purchase: Purchase): void {
  payment.purchase = purchase;
  payment.intent.entityId = purchase.id;
  if (payment.walletEntry) payment.walletEntry.entityId = purchase.id;
}

/** Call when the app asks for the status: a charge ends at the third time, as a bank takes a few moments. */
export function checkCharge(payment: Payment | undefined): void {
  if (!payment?.end) return;
  payment.asked += 1;
  if (payment.asked > ANSWERS_MEANWHILE) settle(payment, payment.end.failure);
}

export const paymentOf = (world: World, { paymentIntent }: Pick<Booking, 'paymentIntent'>) =>
  payments(world).get(paymentIntent?.uuid ?? '');

/** Where to pay by a wallet, with the field names of the payment provider. */
export function providerData({ meta }: Intent): EWalletData | undefined {
  if (!meta || meta.bank_code) return undefined;
  const { ewalletType, checkoutUrl, mobileDeeplinkCheckoutUrl } = meta;
  return {
    ewallet_type: ewalletType,
    checkout_url: checkoutUrl,
    mobile_deeplink_checkout_url: mobileDeeplinkCheckoutUrl,
  };
}

type Paid = Pick<Booking, 'id' | 'paymentIntent' | 'netAmount' | 'currency'> & { guest: Member };

/** Gives back what was paid, less a fee: into the app's own wallet, or the way it came. */
export function refund(world: World, { guest, id, ...paid }: Paid, toWallet: boolean, fee = 0): void {
  const { paymentIntent, netAmount = 0, currency } = paid;
  if (paymentIntent && paymentIntent.status !== 'succeeded') return;
  if (paymentIntent) paymentIntent.status = 'refunded';
  if (!toWallet && paymentIntent?.paymentMethod?.channel !== 'wallet') return;
  const about = { type: 'refund', entity: 'booking', entityId: id } as const;
  if (netAmount <= fee) return;
  changeBalance(world, guest, netAmount - fee, about, currency);
  offerWallet(world, guest);
}
