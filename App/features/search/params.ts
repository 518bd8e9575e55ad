import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import type { ActiveSearch, City, Position } from 'App/services/records';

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
