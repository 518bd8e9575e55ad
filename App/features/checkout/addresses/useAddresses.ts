/*
 * Loads the saved addresses and keeps the choice among them, starting with the one the opener
 * passed in. Deleting hides a row at once through gone, and a refusal brings it back. The list
 * returned is the loaded data without the rows in gone, so data itself stays untouched.
 */
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Address } from 'App/services/records';
import { useEffect, useState } from 'react';
import type { AddressListParams } from '../params';
import { choiceAmong, isSame } from './addressChoice';

/** The member's saved addresses, of which one can be chosen. */
export function useAddresses({ selectedAddress, setDelivery }: NonNullable<AddressListParams>) {
  const { data, isLoading, isFailed, refusal, load } = useFreshlyLoaded(api.getAddress);
  const [choice, setChoice] = useState(selectedAddress);
  const [gone, setGone] = useState<readonly Address[]>([]);
  const addresses = (data ?? []).filter((address) => !gone.some((removed) => isSame(removed, address)));

  // Runs again when the number of rows changes: if one of two addresses is deleted, the one left
  // becomes the choice. With more rows, or none, the choice stays as it is.
  useEffect(() => {
    if (data) setChoice((now) => choiceAmong(addresses, now));
  }, [data, addresses.length]);

  const removal = useSubmit({
    send: async (address: Address) => {
      setGone((rows) => [...rows, address]);
      const answer = await api.deleteUserAddress(address.id);
      if (!answer.ok) setGone((rows) => rows.filter((row) => row !== address));
      // Whoever opened this page must not go on with an address that is no more.
      else if (isSame(address, selectedAddress)) setDelivery?.(undefined);
      return answer.ok ? { kind: 'done' as const, data: address } : answer;
    },
    // Clears the choice only if it is still the deleted address, so one picked in the meantime is
    // kept.
    onDone: (address) => setChoice((now) => (isSame(now, address) ? undefined : now)),
  });

  return {
    addresses,
    isLoading: isLoading && !data,
    isFailed: !data && (isFailed || refusal !== null),
    load,
    choice,
    choose: setChoice,
    remove: removal.submit,
  };
}
