import type { CountryCode, WalletTransaction } from 'App/services/records';
import { randomUUID } from 'node:crypto';
import { toCents } from 'backend/base/money';
import { refuse } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import type { Member } from 'backend/person/members';

type Currency = 'myr' | 'idr';

const SYMBOLS: Record<Currency, string> = { myr: 'RM', idr: 'Rp' };

export const currencyOf = (country: CountryCode): Currency => (country === 'ID' ? 'idr' : 'myr');

export const symbolOf = (country: CountryCode): string => SYMBOLS[currencyOf(country)];

/** By the member's uuid, the newest last. */
const histories = stateOf(() => new Map<string, WalletTransaction[]>());

function historyOf(world: World, { user }: Member): WalletTransaction[] {
  const history = histories(world).get(user.uuid) ?? [];
  histories(world).set(user.uuid, history);
  return history;
}

/** What has moved in the wallet in the money of a country, the newest first. */
export const transactionsOf = (world: World, me: Member, country: CountryCode): WalletTransaction[] =>
  historyOf(world, me)
    .filter(({ currency }) => currency?.symbol === symbolOf(country))
    .reverse();

/** What a member has in the app's own wallet, in the money of each country: the sum of the history. */
export function balanceOf(world: World, me: Member): Record<Currency, number> {
  const sumOf = (symbol: string) => {
    const counted = historyOf(world, me).filter(
      ({ status, currency }) => status === 'completed' && currency?.symbol === symbol,
    );
    return toCents(counted.reduce((sum, { amount }) => sum + amount, 0));
  };
  return { myr: sumOf(SYMBOLS.myr), idr: sumOf(SYMBOLS.idr) };
}

export const balanceIn = (world: World, me: Member, country: CountryCode): number =>
  balanceOf(world, me)[currencyOf(country)];

/** What the money moves for. Without a status, it has moved. */
type About = Pick<WalletTransaction, 'type' | 'entity' | 'entityId'> &
  Partial<Pick<WalletTransaction, 'status' | 'createdAt' | 'app'>>;

/**
 * Puts money in, or takes it out when the amount is negative, and writes it into the history. A sum in a third currency
 * counts as ringgit.
 */
export function changeBalance(
  world: World,
  me: Member,
  amount: number,
  about: About,
  currency = 'myr',
): WalletTransaction {
  const money = currency.toLowerCase() === 'idr' ? 'idr' : 'myr';
  const createdAt = about.createdAt ?? world.clock.now().toISOString();
  if (balanceOf(world, me)[money] + amount < 0) {
    throw refuse(422, 'Your wallet balance is too low', { errors: ['insufficient_balance'] });
  }
  const transaction: WalletTransaction = {
    id: randomUUID(),
    status: 'completed',
    app: { name: 'Korvi' },
    ...about,
    amount: toCents(amount),
    currency: { symbol: SYMBOLS[money] },
    createdAt,
    updatedAt: createdAt,
  };
  historyOf(world, me).push(transaction);
  return transaction;
}
