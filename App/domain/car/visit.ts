import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import type { Listing, ListingMedia, Quote } from 'App/services/records';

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

/** Of a car's photos, on a page of their own. */
export type CarImagesParams = { images?: ListingMedia[] } | undefined;
