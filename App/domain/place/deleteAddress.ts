import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import { type Address, isSameId } from 'App/services/records';

/** Deletes one of the member's saved addresses. If the answer gets lost, the list of addresses tells whether it is gone. */
export const deleteAddress = ({ id }: Address) =>
  sendOrLook<unknown>(
    () => api.deleteUserAddress(id),
    async () => {
      const saved = await api.getAddress();
      if (!saved.ok) return OUTCOME_UNKNOWN;
      return saved.data.some((address) => isSameId(address.id, id)) ? null : { kind: 'done', data: null };
    },
  );
