import { type Clients, path } from '../clients';
import type {
  AppSettings,
  Banner,
  Collection,
  Deal,
  ExploreQuery,
  HomeFeed,
  Listing,
  Page,
  PendingActions,
  Period,
  Position,
} from '../records';

interface Device {
  deviceId: string;
}

export const exploreOperations = ({ core }: Clients) => ({
  getSettings: () => core.get<AppSettings>('app-settings'),
  home: (position?: Position | null) => core.get<HomeFeed>('home', position ?? undefined),
  pendingActions: () => core.get<PendingActions>('pending-actions'),
  getBanner: (id: string | number) => core.get<Banner>(path`banners/${id}`),
  getCollections: (query: { city: string }) => core.get<Collection[]>('collections', query),
  getCollectionDetails: (id: string | number, query?: object) =>
    core.get<{ collection: Collection; listings: Listing[] }>(path`collections/detail/${id}`, query),
  getListing: (query: ExploreQuery) => core.get<Page<Listing>>('explore', query),
  getMapListing: (query: ExploreQuery) => core.get<Page<Listing>>('explore/map', query),
  getCarDetails: (uuid: string, query?: object) => core.get<Listing>(path`listings/${uuid}`, query),
  getCarsSuggestion: (wish: Period & { listingUUID: string }) =>
    core.post<Listing[]>('listings/suggestions', wish),
  /** An empty `endDate` means that the car has no end of availability. */
  listingBookingTill: (uuid: string, startDate: string) =>
    core.get<{ startDate: string; endDate: string }>(path`listings/${uuid}/possible-availability`, {
      startDate,
    }),
  /** `data` is enciphered. */
  guestExplore: (device: Device) => core.get<{ data: string }>('guest/explore', device),
  guestCarItem: (uuid: string, device: Device) => core.get<Listing>(path`guest/listings/${uuid}`, device),
  guestDeals: () => core.get<Deal[]>('guest/deals'),
  guestDealDetail: (uuid: string) => core.get<Deal>(path`guest/deals/${uuid}`),
  getBookmark: () => core.get<Listing[]>('listings/bookmarks'),
  bookmarkListing: (mark: { listingUUID: string; bookmark: boolean }) => core.put('listings/bookmarks', mark),
  reportListing: (report: { uuid: string; [field: string]: unknown }) =>
    core.post(path`listings/${report.uuid}/report`, report),
});
