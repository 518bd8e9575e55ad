import { list } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import {
  ChangedListing,
  HostListing,
  type ListingPayload,
  SuggestedPricing,
  type TrackerOrder,
} from '../records';

export const listingCreationOperations = ({ core }: Clients) => ({
  createCarListing: (listing: ListingPayload) => core.post(ChangedListing, 'listings', listing),
  updateCarListing: (uuid: string, listing: ListingPayload) =>
    core.patch(ChangedListing, path`listings/${uuid}`, listing),
  getIncomplete: () => core.get(ChangedListing, 'listings/incomplete'),
  registraionCheck: (form: { registrationNo: string }) => core.post(unread, 'listings/validate-reg-no', form),
  getSuggestedPrice: (form: { insuredValue?: number | string | null }) =>
    core.post(SuggestedPricing, 'listings/suggested-pricing', form),
  listingTrackingRequest: (order: TrackerOrder) =>
    core.post(unread, 'listings/tracking-device/request', order),
  cancelListingTracking: (form: object) => core.post(unread, 'listings/tracking-device/cancel', form),
  getListingWithoutTracker: () => core.get(list(HostListing), 'listings/without-tracking'),
});
