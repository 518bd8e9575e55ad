import type { Id, UserPromo } from 'App/services/records';
import type { Member } from './member';
import { stateOf } from './server/state';

/** One that a member holds, with what it takes off: a share of the rent in per cent, or an amount. */
export interface HeldPromo extends Omit<UserPromo, 'applicable'> {
  percent?: number;
  amount?: number;
  /** Of the cars in this country. */
  currency: 'myr' | 'idr';
}

/** By the member's uuid. */
export const heldPromos = stateOf(() => new Map<string, HeldPromo[]>());

export const promosOf = (world: Parameters<typeof heldPromos>[0], { user }: Member): HeldPromo[] =>
  heldPromos(world).get(user.uuid) ?? [];

export const promoOf = (world: Parameters<typeof heldPromos>[0], me: Member, id: Id | null | undefined) =>
  promosOf(world, me).find((promo) => String(promo.id) === String(id));
