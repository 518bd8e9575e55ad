import type { CountryCode, Id, PaymentChannel, PaymentMethod } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import type { Member } from './member';
import { idOf } from './server/ids';
import { stateOf } from './server/state';
import type { World } from './server/world';

/** What a member pays with. */
export interface Purse {
  methods: PaymentMethod[];
  /** Of the wallet in the app: each country has its own money. */
  balances: Record<Currency, number>;
}

type Currency = 'myr' | 'idr';

export const currencyOf = (country: CountryCode): Currency => (country === 'ID' ? 'idr' : 'myr');

/** Sums in any other currency don't go through the wallet. */
export const walletCurrency = (currency: string | undefined): Currency =>
  currency?.toLowerCase() === 'idr' ? 'idr' : 'myr';

/** By the member's uuid. */
const purses = stateOf(() => new Map<string, Purse>());

export function purseOf(world: World, { user }: Member): Purse {
  const purse = purses(world).get(user.uuid) ?? { methods: [], balances: { myr: 0, idr: 0 } };
  purses(world).set(user.uuid, purse);
  return purse;
}

export const methodOf = (world: World, me: Member, id: Id | undefined) =>
  purseOf(world, me).methods.find((method) => String(method.id) === String(id));

/** The first one is the primary one. */
export function addMethod(world: World, me: Member, method: Omit<PaymentMethod, 'id' | 'isPrimary'>): void {
  const { methods } = purseOf(world, me);
  const id = idOf([me.user.uuid, method.type, method.metadata?.last4].join(' '));
  methods.push({ ...method, id, isPrimary: methods.length === 0 });
}

/** The bank refuses to be charged through it. */
export const DECLINED_CARD = '0002';

type Card = readonly [brand: string, last4: string, issuer: string];

/** What people have in their pockets; the page for a new card takes the next one that the member lacks. */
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
    ...{ type: 'card', channel: 'credit-card' },
    metadata: { brand, last4, issuer, cardType: 'credit' },
  });

interface CardPage {
  me: Member;
  country: CountryCode;
}

const cardPages = stateOf(() => new Map<string, CardPage>());

/** The page that was just opened stands for the member, until it has said how it ended. */
export function openCardPage(world: World, page: CardPage): string {
  const key = randomUUID();
  cardPages(world).set(key, page);
  return key;
}

export function closeCardPage(world: World, key: string): CardPage | undefined {
  const page = cardPages(world).get(key);
  cardPages(world).delete(key);
  return page;
}

const channel = (
  channelCategory: PaymentChannel['channelCategory'],
  channelCode: string,
  name: string,
): PaymentChannel => ({ channelCode, name, currency: 'IDR', channelCategory });

/** Of the provider in Indonesia. */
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
