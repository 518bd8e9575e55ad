/*
 * Takes a host's car from first draft to removal through `core`: creating, changing, pricing,
 * opening days, ordering a tracker and uploading media. Creating, updating and changing days all
 * read `ChangedListing`, so callers can treat these answers alike. Calls whose answer is `unread`
 * give no typed content.
 */
import { list } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import {
  ChangedListing,
  HostListing,
  type Id,
  type ListingChange,
  type ListingPayload,
  Media,
  SuggestedPricing,
  type TrackerOrder,
} from '../records';

export const hostListingOperations = ({ core }: Clients) => ({
  getMyCars: () => core.get(list(HostListing), 'listings'),
  createCarListing: (listing: ListingPayload) => core.post(ChangedListing, 'listings', listing),
  // Takes the uuid apart from the listing; `patchListingData` goes to the same path but finds it
  // inside `change`, and so sends it in the body too.
  updateCarListing: (uuid: string, listing: ListingPayload) =>
    core.patch(ChangedListing, path`listings/${uuid}`, listing),
  // Reads the shape that creating and updating give back, so a draft can be carried on with like
  // their answers.
  getIncomplete: () => core.get(ChangedListing, 'listings/incomplete'),
  registraionCheck: (form: { registrationNo: string }) => core.post(unread, 'listings/validate-reg-no', form),
  patchListingData: (change: ListingChange) =>
    core.patch(ChangedListing, path`listings/${change.uuid}`, change),
  addDates: (range: { uuid: string; startDate: string; endDate: string }) =>
    core.post(ChangedListing, path`listings/${range.uuid}/availability`, range),
  // The entry's own id is needed besides the car's uuid, as a date range does not identify it.
  deleteDate: ({ uuid, id }: { uuid: string; id: Id }) =>
    core.delete(ChangedListing, path`listings/${uuid}/availability/${id}`),
  // Posts without a body to a path for delete requests, instead of sending a DELETE to the listing
  // itself.
  deleteListing: ({ uuid }: { uuid: string }) => core.post(unread, path`listings/delete-requests/${uuid}`),
  // The value may be a number, a text, null or missing, and is passed on unconverted.
  getSuggestedPrice: (form: { insuredValue?: number | string | null }) =>
    core.post(SuggestedPricing, 'listings/suggested-pricing', form),
  listingTrackingRequest: (order: TrackerOrder) =>
    core.post(unread, 'listings/tracking-device/request', order),
  cancelListingTracking: (form: object) => core.post(unread, 'listings/tracking-device/cancel', form),
  getListingWithoutTracker: () => core.get(list(HostListing), 'listings/without-tracking'),
  /** Files under "files[]"; the answer holds one record a file, in their order. */
  uploadMedia: (form: FormData) => core.post(list(Media), 'media', form),
});
