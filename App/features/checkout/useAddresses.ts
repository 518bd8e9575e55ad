import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Address } from 'App/services/records';
import { useEffect, useRef, useState } from 'react';
import type { AddressListParams } from './params';

export const isSameAddress = (one: Address | undefined, other: Address | undefined) =>
  one !== undefined && other !== undefined && String(one.id) === String(other.id);

/** The member's saved addresses, of which they can choose and delete one. */
export function useAddresses({ selectedAddress, setDelivery }: NonNullable<AddressListParams>) {
  const { data, isLoading, isFailed, refusal, load } = useFreshlyLoaded(api.getAddress);
  const [chosen, setChosen] = useState(selectedAddress);
  const [deleted, setDeleted] = useState<readonly Address[]>([]);
  /** The address that the page below has. */
  const handedOver = useRef(selectedAddress);
  const handOver = (address: Address | undefined) => {
    handedOver.current = address;
    setDelivery?.(address);
  };
  const addresses = (data ?? []).filter((address) => !deleted.some((gone) => isSameAddress(gone, address)));

  useEffect(() => {
    // A single address is chosen at once.
    if (data && addresses.length === 1) setChosen(addresses[0]);
  }, [data, addresses.length]);

  const removal = useSubmit({
    send: async (address: Address) => {
      setDeleted((rows) => [...rows, address]);
      const answer = await api.deleteUserAddress(address.id);
      if (!answer.ok) setDeleted((rows) => rows.filter((row) => row !== address));
      // Without this call, the page below would go on with an address that no longer exists.
      else if (isSameAddress(address, handedOver.current)) handOver(undefined);
      return answer.ok ? { kind: 'done' as const, data: address } : answer;
    },
    onDone: (address) => setChosen((now) => (isSameAddress(now, address) ? undefined : now)),
  });

  return {
    addresses,
    isLoading: isLoading && !data,
    isFailed: !data && (isFailed || refusal !== null),
    load,
    chosen,
    choose: setChosen,
    /** Gives the page below its address. */
    handOver,
    remove: removal.submit,
  };
}
