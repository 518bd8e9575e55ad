import { type Address, isSameId } from 'App/services/records';
import type { Dispatch, SetStateAction } from 'react';

type Kept = Address | undefined;

/** For a page that remembers an address: it must not go on with the one that the member has just deleted. */
export const unlessDeleted =
  (deleted: Address) =>
  (kept: Kept): Kept =>
    isSameId(kept?.id, deleted.id) ? undefined : kept;

/** Parameters for the list of saved addresses: the page that opens it keeps the chosen address in this state. */
export const keepAddressIn = (setAddress: Dispatch<SetStateAction<Kept>>) => ({
  setDelivery: (address: Address) => setAddress(address),
  onDelete: (deleted: Address) => setAddress(unlessDeleted(deleted)),
});
