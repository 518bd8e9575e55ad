import type { Id, PaymentMethod } from 'App/services/records';
import type { Member } from './member';
import { stateOf } from './server/state';
import type { World } from './server/world';

/** What a member pays with. */
export interface Purse {
  methods: PaymentMethod[];
  /** Of the wallet in the app, in the money of the member's country. */
  balance: number;
}

/** By the member's uuid. */
const purses = stateOf(() => new Map<string, Purse>());

export function purseOf(world: World, { user }: Member): Purse {
  const purse = purses(world).get(user.uuid) ?? { methods: [], balance: 0 };
  purses(world).set(user.uuid, purse);
  return purse;
}

export const methodOf = (world: World, me: Member, id: Id | undefined) =>
  purseOf(world, me).methods.find((method) => String(method.id) === String(id));
