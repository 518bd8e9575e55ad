import type { CountryCode } from 'App/services/records';
import { refuse } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import type { Member } from 'backend/person/members';

type Currency = 'myr' | 'idr';

export const currencyOf = (country: CountryCode): Currency => (country === 'ID' ? 'idr' : 'myr');

/** By the member's uuid. */
const balances = stateOf(() => new Map<string, Record<Currency, number>>());

/** What a member has in the app's own wallet, in the money of each country. */
export function balanceOf(world: World, { user }: Member): Record<Currency, number> {
  const balance = balances(world).get(user.uuid) ?? { myr: 0, idr: 0 };
  balances(world).set(user.uuid, balance);
  return balance;
}

/** Puts money in, or takes it out when the amount is negative. A sum in a third currency counts as ringgit. */
export function changeBalance(world: World, me: Member, amount: number, currency = 'myr'): void {
  const balance = balanceOf(world, me);
  const money = currency.toLowerCase() === 'idr' ? 'idr' : 'myr';
  if (balance[money] + amount < 0) {
    throw refuse(422, 'Your wallet balance is too low', { errors: ['insufficient_balance'] });
  }
  balance[money] = Math.round((balance[money] + amount) * 100) / 100;
}
