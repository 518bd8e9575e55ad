/*
 * Describes a bookable car for the guest's and the host's side, as types alone, so nothing here
 * checks an answer at run time. `HostListing` builds on `Listing`, and `ListingPayload` loosens it
 * again for a listing still being filled in. The payload's open record part takes other keys as
 * `unknown`, so a misspelled one still compiles.
 */
import type { BookingPrice } from './bookings';
import type { Media } from './common';
import type { User } from './member';
import type { Address } from './places';
import type { Feature } from './settings';

export interface ListingMedia {
  id?: string;
  /**
   * The union widens to plain `string`, so code that branches on it must handle other values.
   */
  type: 'exterior' | 'interior' | string;
  media: Media;
}

export interface CarModel {
  name: string;
  year: number;
  type?: string;
  brand: { id?: number; name: string; slug?: string };
}

export interface PricingPolicy {
  unit?: string;
  duration: number;
  value: number;
}

export interface ListingPricing {
  basePrice: number;
  /**
   * May be absent or null; `!= null` covers both.
   */
  slashedPrice?: number | null;
  currency: string;
  pricingPolicy?: PricingPolicy[];
}

export interface AvailabilityRange {
  id: string;
  startDate: string;
  endDate: string;
}

export interface Listing {
  uuid: string;
  url?: string;
  model: CarModel;
  featuredMedia: string | null;
  listingMedia?: ListingMedia[];
  location?: Address & { city?: string };
  pricing: ListingPricing;
  isInstant?: boolean;
  allowDelivery?: boolean;
  allowDriver?: boolean;
  allowBookingWithoutDriver?: boolean;
  korviShield?: boolean;
  tags?: string[];
  features?: Feature[];
  ratings?: { average: number; count: number };
  availability?: AvailabilityRange[];
  description?: string;
  user?: User;
  bookingPrice?: BookingPrice;
}

/** A listing as its host sees it. */
export interface HostListing extends Omit<Listing, 'pricing' | 'model'> {
  /**
   * Left out of the base and declared anew, since an extending interface can't make a required
   * member optional.
   */
  model?: CarModel;
  pricing?: ListingPricing;
  status: 'incomplete' | 'processing' | 'rejected' | 'approved' | 'set_availability';
  registrationNo?: string;
  availableDates?: string[];
  bookedDates?: string[];
  bookingCount?: number;
  comments?: Record<string, string>;
}

/** The listing as the host builds it; sent whole at every step. */
export type ListingPayload = Partial<Omit<HostListing, 'status'>> & Record<string, unknown>;

export interface ExploreQuery {
  page?: number;
  /**
   * Named members must also fit the index signature below.
   */
  city?: string;
  /** Brands and car types are lists. */
  [field: string]: string | number | boolean | readonly string[] | null | undefined;
}

export interface SuggestedPricing {
  minPrice: number;
  maxPrice: number;
  pricingPolicy: PricingPolicy[];
}
