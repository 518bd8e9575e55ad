/*
 * Gathers the reading calls behind the home, search, car and guest screens, along with bookmarking
 * and reporting a car. Each method hands `core` a shape, a path and, where needed, a query or
 * body, and returns the client's result unchanged. Ids that belong in the address go through the
 * `path` tag, while filters travel as the query.
 */
import { list, text } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import {
  type ActiveSearch,
  AppSettings,
  BannerPage,
  BookableStretch,
  Collection,
  CollectionDetails,
  Deal,
  HomeFeed,
  type Id,
  inData,
  Listing,
  ListingDetails,
  PendingActions,
  type Period,
  type Position,
  pageOf,
  type Report,
} from '../records';

/**
 * Sent as the query by the two guest calls for cars; the guest calls for deals go without it.
 */
interface Device {
  deviceId: string;
}

/**
 * Built once for `getListing` and `getMapListing`, so the list and the map read the same kind of
 * page.
 */
const Cars = pageOf(Listing);

export const exploreOperations = ({ core }: Clients) => ({
  getSettings: () => core.get(AppSettings, 'app-settings'),
  // A null position becomes undefined, so the call then goes out without a query.
  home: (position?: Position | null) => core.get(HomeFeed, 'home', position ?? undefined),
  pendingActions: () => core.get(PendingActions, 'pending-actions'),
  getBanner: (id: Id) => core.get(BannerPage, path`banners/${id}`),
  getCollections: (query: { city: string }) => core.get(list(Collection), 'collections', query),
  getCollectionDetails: (id: Id, query?: object) =>
    core.get(CollectionDetails, path`collections/detail/${id}`, query),
  getListing: (query: ActiveSearch) => core.get(Cars, 'explore', query),
  getMapListing: (query: ActiveSearch) => core.get(Cars, 'explore/map', query),
  getCarDetails: (uuid: string, query?: Partial<Period & Position>) =>
    core.get(ListingDetails, path`listings/${uuid}`, query),
  // The car is named in the body by `listingUUID`, not in the path.
  getCarsSuggestion: (wish: Partial<Period> & { listingUUID: string }) =>
    core.post(list(Listing), 'listings/suggestions', wish),
  // The car fills the path and the date becomes the query: 'a1' and '2030-05-01' ask for
  // listings/a1/possible-availability with that `startDate`.
  listingBookingTill: (uuid: string, startDate: string) =>
    core.get(BookableStretch, path`listings/${uuid}/possible-availability`, { startDate }),
  /** `data` is an enciphered list of cars. */
  guestExplore: (device: Device) => core.get(inData(text), 'guest/explore', device),
  guestCarItem: (uuid: string, device: Device) => core.get(Listing, path`guest/listings/${uuid}`, device),
  guestDeals: () => core.get(list(Deal), 'guest/deals'),
  guestDealDetail: (uuid: string) => core.get(Deal, path`guest/deals/${uuid}`),
  getBookmark: () => core.get(list(Listing), 'listings/bookmarks'),
  // Sends the wanted state, not a toggle: `bookmark` is true to set the mark and false to clear
  // it.
  bookmarkListing: (mark: { listingUUID: string; bookmark: boolean }) =>
    core.put(unread, 'listings/bookmarks', mark),
  // The uuid is used twice: it fills the path and stays in the body, as the report is sent whole.
  reportListing: (report: Report & { uuid: string }) =>
    core.post(unread, path`listings/${report.uuid}/report`, report),
});
