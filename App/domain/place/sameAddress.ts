import type { Address } from 'App/services/records';

export const isSameAddress = (one: Address | undefined, other: Address | undefined) =>
  one !== undefined && other !== undefined && String(one.id) === String(other.id);

/** For whoever keeps an address of the member's: what is left of it once `deleted` has gone. */
export const unlessDeleted = (deleted: Address) => (kept: Address | undefined) =>
  isSameAddress(kept, deleted) ? undefined : kept;
