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

/**
 * The back end takes a listing with one insurance and the slug of the brand. It may have read it out with a list of insurances and
 * the whole brand, and hosts go on with what was read.
 */
function writeListing({ listingInsurance, model, ...others }: ListingPayload) {
  const { brand } = model ?? {};
  return {
    ...others,
    listingInsurance: Array.isArray(listingInsurance) ? listingInsurance[0] : listingInsurance,
    model: model && { ...model, brand: typeof brand === 'object' ? (brand.slug ?? brand) : brand },
  };
}

export const listingCreationOperations = ({ core }: Clients) => ({
  createCarListing: (listing: ListingPayload) => {
    // Null deletes an insurance, and a new listing has none yet.
    const listingInsurance = listing.listingInsurance ?? undefined;
    return core.post(ChangedListing, 'listings', writeListing({ ...listing, listingInsurance }));
  },
  updateCarListing: (uuid: string, listing: ListingPayload) =>
    core.patch(ChangedListing, path`listings/${uuid}`, writeListing(listing)),
  getIncomplete: () => core.get(ChangedListing, 'listings/incomplete'),
  registraionCheck: (form: { registrationNo: string }) => core.post(unread, 'listings/validate-reg-no', form),
  getSuggestedPrice: (form: { insuredValue?: number | string | null }) =>
    core.post(SuggestedPricing, 'listings/suggested-pricing', form),
  listingTrackingRequest: (order: TrackerOrder) =>
    core.post(unread, 'listings/tracking-device/request', order),
  cancelListingTracking: (form: object) => core.post(unread, 'listings/tracking-device/cancel', form),
  getListingWithoutTracker: () => core.get(list(HostListing), 'listings/without-tracking'),
});
