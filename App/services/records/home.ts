import { either, id, list, mainList, maybe, type Of, or, partial, record, text, word } from 'App/base/shape';
import { Listing, ReservedCar } from './car';

export const Collection = record({
  id,
  title: or(text, ''),
  coverImage: maybe(text),
  thumbnailImage: maybe(text),
});
export type Collection = Of<typeof Collection>;

export const CollectionDetails = record({ collection: Collection, listings: mainList(Listing) });
export type CollectionDetails = Of<typeof CollectionDetails>;

const banner = {
  id: maybe(id),
  /** Address of the banner's picture. */
  url: maybe(text),
  /** What the banner opens: an HTML page. */
  content: maybe(text),
};

export const Banner = record(banner);
export type Banner = Of<typeof Banner>;

/** A banner that was opened: without its page there would be nothing to read. */
export const BannerPage = record({ ...banner, content: text });
export type BannerPage = Of<typeof BannerPage>;

export const HomeFeed = record({
  marketingBanners: list(Banner),
  collections: list(Collection),
  popularCars: list(Listing),
  bookmarkCars: list(Listing),
});
export type HomeFeed = Of<typeof HomeFeed>;

/** The guest's next or present trip. */
const Trip = partial({ listing: ReservedCar, requestStartAt: text, requestEndAt: text });

export const PendingAction = record({
  userType: word<'guest' | 'host'>(),
  type: text,
  /** A guest's trip, or the host's bookings, of which only the number matters; some types have none. */
  data: maybe(either(Trip, list(record({})))),
});
export type PendingAction = Of<typeof PendingAction>;

export const PendingActions = record({
  latestAppVersion: maybe(text),
  pendingActions: list(PendingAction),
});
export type PendingActions = Of<typeof PendingActions>;

export const Deal = record({
  /** Some services leave it out of their answers. */
  uuid: maybe(text),
  name: or(text, ''),
  description: maybe(text),
  thumbnailImage: maybe(text),
});
export type Deal = Of<typeof Deal>;
