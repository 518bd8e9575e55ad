import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { ChangedListing, ListingPayload } from 'App/services/records';

/** Hands a listing in for the operator's check. Where the answer gets lost, the host's cars tell whether it has arrived. */
export const handInListing = (uuid: string, listing: ListingPayload) =>
  sendOrLook<ChangedListing>(
    () => api.updateCarListing(uuid, listing),
    async () => {
      const read = await api.getMyCars();
      if (!read.ok) return OUTCOME_UNKNOWN;
      const car = read.data.find((own) => own.uuid === uuid);
      return car?.status === 'processing' ? { kind: 'done', data: car } : null;
    },
  );
