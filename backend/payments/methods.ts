import type { CountryCode, Id, PaymentChannel, PaymentMethod } from 'App/services/records';
import { idOf } from 'backend/base/ids';
import { stateOf, type World } from 'backend/base/world';
import type { Member } from 'backend/person/members';

/** By the member's uuid. */
const methods = stateOf(() => new Map<string, PaymentMethod[]>());

/** The member's cards and wallets. */
export function methodsOf(world: World, { user }: Member): PaymentMethod[] {
  const own = methods(world).get(user.uuid) ?? [];
  methods(world).set(user.uuid, own);
  return own;
}

export const methodOf = (world: World, me: Member, id: Id | undefined) =>
  methodsOf(world, me).find((method) => String(method.id) === String(id));

/** A member's first card becomes the primary method; without one, the wallet is. */
export function addMethod(world: World, me: Member, method: Omit<PaymentMethod, 'id' | 'isPrimary'>): void {
  const own = methodsOf(world, me);
  const id = idOf([me.user.uuid, method.type, method.metadata?.last4].join(' '));
  const isPrimary = own.every(({ type }) => type === 'wallet');
  if (isPrimary) for (const other of own) other.isPrimary = false;
  own.push({ ...method, id, isPrimary });
}

/** Lets the member pay from the wallet. Call it when money has come in. */
export function offerWallet(world: World, me: Member): void {
  const isOffered = methodsOf(world, me).some(({ type }) => type === 'wallet');
  if (!isOffered) addMethod(world, me, { type: 'wallet', channel: 'wallet' });
}

/** The last digits of cards that the bank refuses to charge. */
export const DECLINED_CARD = '0002';

type Card = readonly [brand: string, last4: string, issuer: string];

/** Who adds a card gets the next of these that they don't have yet. */
export const CARDS: Record<CountryCode, Card[]> = {
  MY: [
    ['visa', '4242', 'Maybank'],
    ['mastercard', '4444', 'CIMB Bank'],
    ['amex', DECLINED_CARD, 'Maybank'],
    ['visa', '1881', 'Public Bank'],
  ],
  ID: [
    ['mastercard', '5100', 'Bank Central Asia'],
    ['visa', '0077', 'Bank Mandiri'],
    ['jcb', DECLINED_CARD, 'Bank Negara Indonesia'],
    ['visa', '3220', 'Bank Rakyat Indonesia'],
  ],
};

export const addCard = (world: World, me: Member, [brand, last4, issuer]: Card) =>
  addMethod(world, me, {
    type: 'card',
    channel: 'credit-card',
    metadata: { brand, last4, issuer, cardType: 'credit' },
  });

const channel = (
  channelCategory: PaymentChannel['channelCategory'],
  channelCode: string,
  name: string,
): PaymentChannel => ({ channelCode, name, currency: 'IDR', channelCategory });

/** All ways to pay that the provider in Indonesia offers. */
export const paymentChannels = [
  channel('VIRTUAL_ACCOUNT', 'BCA', 'BCA virtual account'),
  channel('VIRTUAL_ACCOUNT', 'BRI', 'BRI virtual account'),
  channel('VIRTUAL_ACCOUNT', 'BNI', 'BNI virtual account'),
  channel('VIRTUAL_ACCOUNT', 'MANDIRI', 'Mandiri virtual account'),
  channel('VIRTUAL_ACCOUNT', 'PERMATA', 'Permata virtual account'),
  channel('RETAIL_OUTLET', 'ALFAMART', 'Alfamart retail outlet'),
  channel('RETAIL_OUTLET', 'INDOMARET', 'Indomaret retail outlet'),
  channel('EWALLET', 'OVO', 'OVO'),
  channel('EWALLET', 'DANA', 'DANA'),
  channel('EWALLET', 'LINKAJA', 'LinkAja'),
  channel('CREDIT_CARD', 'VISA', 'Visa credit and debit cards'),
  channel('CREDIT_CARD', 'MASTERCARD', 'Mastercard credit and debit cards'),
];
