import { sharedValue } from 'App/base/sharedValue';
import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import type { Listing, ListingMedia, Quote } from 'App/services/records';

/** From where somebody opened a car's page. Events and the checkout name it. */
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
      /** Set by a link. Its dates are instants, such as "2026-03-05T06:00:00Z". */
      route?: { id?: string; startDate?: string; endDate?: string };
      isBookmark?: boolean;
      /** Sets or removes the mark on the card that opened the page. Answers whether the car is marked in the end. */
      bookmark?: () => Promise<boolean>;
      origin?: VisitOrigin;
    })
  | undefined;

/**
 * The car from whose page a visitor has gone to log in or to sign up. It opens together with the members' tabs, which new
 * members see after the verification.
 */
export const carBeforeLogIn = sharedValue<CarDetailsParams>(undefined);

/** What the car's page hands to the checkout. */
export type CheckoutStepOneParams = BookingPeriod & {
  item: Listing & { bookingPrice: Quote };
  /** In whole hours. */
  bookingDuration: number;
  origin: VisitOrigin;
  type: 'delivery';
};

export type CarImagesParams = { images?: ListingMedia[] } | undefined;
