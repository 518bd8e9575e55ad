import type { ActiveSearch, City, Listing, Position, Quote } from 'App/services/records';
import type { BookingPeriod } from './bookingPeriod';

export type ExploreParams =
  | {
      /** Opens with the place search over it. */
      showSearchModal?: boolean;
      city?: Pick<City, 'name' | 'slug'>;
      /** Of a link; nothing in it changes the search. */
      route?: object;
    }
  | undefined;

export type MapParams = Partial<BookingPeriod> & {
  activeSearch: ActiveSearch;
  /** The middle of the place or city that was searched. */
  around?: Position;
  /** What the search field of the results said. */
  title?: string;
};

/** Of a collection: `city` is a slug; a link brings its id in `route`. */
export type CollectionParams = { id?: string | number; city?: string; route?: { id?: string } } | undefined;

/** Where a visit to a car began: goes into events, and on to the checkout. */
export type VisitOrigin =
  | 'home'
  | 'home-popular-cars'
  | 'home-fav-cars'
  | 'bookmark'
  | `collections:${string}`
  | 'suggested'
  | 'deeplink'
  | 'algo-recommended';

export type CarDetailsParams =
  | (Partial<BookingPeriod> & {
      /** Uuid of the car. */
      id?: string;
      /** Shown while the whole record loads. */
      data?: Listing;
      /** Of a link. Its dates are instants. */
      route?: { id?: string; startDate?: string; endDate?: string };
      isBookmark?: boolean;
      /** Marks the car on the card that led here, or takes the mark away. Answers with the mark that holds. */
      bookmark?: () => Promise<boolean>;
      origin?: VisitOrigin;
    })
  | undefined;

/** What the checkout needs of the car's page. */
export type CheckoutStepOneParams = BookingPeriod & {
  item: Listing & { bookingPrice: Quote };
  /** Whole hours. */
  bookingDuration: number;
  origin: VisitOrigin;
  type: 'delivery';
};
