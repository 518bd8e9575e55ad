/*
 * Reads car listings and sends what a member does with them, through the core client. A uuid
 * placed in a path stays one piece: "a/b" is written as "a%2Fb".
 */
import { list } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import {
  BookableStretch,
  Listing,
  ListingDetails,
  type Period,
  type Position,
  type Report,
} from '../records';

export const carDetailsOperations = ({ core }: Clients) => ({
  getCarDetails: (uuid: string, query?: Partial<Period & Position>) =>
    core.get(ListingDetails, path`listings/${uuid}`, query),
  getCarsSuggestion: (wish: Partial<Period> & { listingUUID: string }) =>
    core.post(list(Listing), 'listings/suggestions', wish),
  // The date is wrapped in an object because the third argument of `get` is the query.
  listingBookingTill: (uuid: string, startDate: string) =>
    core.get(BookableStretch, path`listings/${uuid}/possible-availability`, { startDate }),
  getBookmark: () => core.get(list(Listing), 'listings/bookmarks'),
  // One request both sets and removes a bookmark, depending on `bookmark`.
  bookmarkListing: (mark: { listingUUID: string; bookmark: boolean }) =>
    core.put(unread, 'listings/bookmarks', mark),
  reportListing: (report: Report & { uuid: string }) =>
    core.post(unread, path`listings/${report.uuid}/report`, report),
});
