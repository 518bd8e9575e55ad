import { deleteAddress } from 'App/domain/place/deleteAddress';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { type Address, isSameId } from 'App/services/records';
import { useEffect, useState } from 'react';
import type { AddressListParams } from './params';

/** The member's saved addresses, of which they can choose and delete one. */
export function useAddresses(params: NonNullable<AddressListParams>) {
  const { selectedAddress, preferenceAddress, onDelete } = params;
  const { data, isLoading, isFailed, refusal, load } = useFreshlyLoaded(api.getAddress);
  const [picked, setPicked] = useState(selectedAddress);
  /** The addresses that the member has deleted, and the one that is being deleted now. If that fails, it is removed from here. */
  const [deleted, setDeleted] = useState<readonly Address[]>([]);
  const isDeleted = (address: Address | undefined) => deleted.some((gone) => isSameId(gone.id, address?.id));
  const addresses = (data ?? []).filter((address) => !isDeleted(address));
  const only = addresses.length === 1 ? addresses[0] : undefined;

  const { submit, isSending } = useSubmit({
    send: async (address: Address) => {
      setDeleted((rows) => [...rows, address]);
      const outcome = await deleteAddress(address);
      if (outcome.kind === 'done') onDelete?.(address);
      else setDeleted((rows) => rows.filter((row) => row !== address));
      return outcome;
    },
  });

  useEffect(() => {
    // A single address is chosen at once.
    if (only && !isSending) setPicked(only);
  }, [data, addresses.length, isSending]);

  return {
    addresses,
    isLoading: isLoading && !data,
    isFailed: !data && (isFailed || refusal !== null),
    load,
    chosen: isDeleted(picked) ? only : picked,
    choose: setPicked,
    /** The address at the other end of the trip. */
    otherEnd: isDeleted(preferenceAddress) ? undefined : preferenceAddress,
    remove: submit,
  };
}
