import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import type { ActiveSearch, City, Position } from 'App/services/records';

export type ExploreParams =
  | {
      /** Opens the search for places by itself. */
      showSearchModal?: boolean;
      city?: Pick<City, 'name' | 'slug'>;
    }
  | undefined;

export type MapParams = Partial<BookingPeriod> & {
  activeSearch: ActiveSearch;
  /** The middle of the place or city that the member has chosen. */
  around?: Position;
};

export type CollectionParams =
  | {
      id?: string | number;
      /** Slug of a city. */
      city?: string;
      /** Set by a link. Its id counts, not the one above. */
      route?: { id?: string };
    }
  | undefined;
