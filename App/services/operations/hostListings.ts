import { type Clients, path } from '../clients';
import type { HostListing, ListingPayload, Media, SuggestedPricing } from '../records';

export const hostListingOperations = ({ core }: Clients) => ({
  getMyCars: () => core.get<HostListing[]>('listings'),
  createCarListing: (listing: ListingPayload) => core.post<HostListing>('listings', listing),
  updateCarListing: (uuid: string, listing: ListingPayload) =>
    core.patch<HostListing>(path`listings/${uuid}`, listing),
  getIncomplete: () => core.get<HostListing>('listings/incomplete'),
  registraionCheck: (form: { registrationNo: string }) => core.post('listings/validate-reg-no', form),
  patchListingData: (change: ListingPayload & { uuid: string }) =>
    core.patch<HostListing>(path`listings/${change.uuid}`, change),
  addDates: (range: { uuid: string; startDate: string; endDate: string }) =>
    core.post<HostListing>(path`listings/${range.uuid}/availability`, range),
  deleteDate: ({ uuid, id }: { uuid: string; id: string }) =>
    core.delete<HostListing>(path`listings/${uuid}/availability/${id}`),
  deleteListing: ({ uuid }: { uuid: string }) => core.post(path`listings/delete-requests/${uuid}`),
  getSuggestedPrice: (form: { insuredValue?: number | string }) =>
    core.post<SuggestedPricing>('listings/suggested-pricing', form),
  listingTrackingRequest: (order: {
    deliveryId: string;
    listingIds: (string | number)[];
    paymentMethodId: string | number;
  }) => core.post('listings/tracking-device/request', order),
  cancelListingTracking: (form: object) => core.post('listings/tracking-device/cancel', form),
  getListingWithoutTracker: () => core.get<HostListing[]>('listings/without-tracking'),
  /** Files under "files[]"; the answer holds one record a file, in their order. */
  uploadMedia: (form: FormData) => core.post<Media[]>('media', form),
});
