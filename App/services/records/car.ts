import {
  anything,
  as,
  either,
  flag,
  id,
  list,
  maybe,
  number,
  type Of,
  or,
  partial,
  record,
  text,
  word,
} from 'App/base/shape';
import { Person, Review } from './account';
import { type Id, Media, RatingSummary } from './common';
import { address, BookedPlace, type GeoPoint } from './place';
import { BookingPrice, PricingPolicy, Quote } from './prices';
import { Feature } from './settings';

export const ListingMedia = record({
  id: maybe(id),
  /** "exterior" or "interior"; others are not shown. */
  type: text,
  media: Media,
  /** The photo that stands for the car in lists. */
  isFeatured: maybe(flag),
});
export type ListingMedia = Of<typeof ListingMedia>;

const Brand = record({ id: maybe(id), name: or(text, ''), slug: maybe(text) });

export const CarModel = record({
  name: or(text, ''),
  year: maybe(number),
  /** Slug, such as "sedan". */
  type: maybe(text),
  /** Listings are sent with the brand's slug alone, and an unfinished one may come back that way. */
  brand: or(
    either(
      Brand,
      as(text, (slug): Of<typeof Brand> => ({ name: slug, slug })),
    ),
    { name: '' },
  ),
});
export type CarModel = Of<typeof CarModel>;

export const ListingLocation = record({
  ...address,
  latitude: maybe(number),
  longitude: maybe(number),
  /** Guests see only roughly where the car is. */
  disableLocation: maybe(flag),
});
export type ListingLocation = Of<typeof ListingLocation>;

const pricing = {
  /** Per day. */
  basePrice: maybe(number),
  /** A reduced price per day, where there is one. */
  slashedPrice: maybe(number),
  currency: maybe(text),
};

const period = { startDate: text, endDate: text };

const offers = {
  isInstant: maybe(flag),
  allowDelivery: maybe(flag),
  allowDriver: maybe(flag),
  allowBookingWithoutDriver: maybe(flag),
  korviShield: maybe(flag),
};

const listing = {
  ...offers,
  uuid: text,
  /** Its public page. */
  url: maybe(text),
  model: or(CarModel, { name: '', brand: { name: '' } }),
  featuredMedia: maybe(text),
  listingMedia: list(ListingMedia),
  location: or(ListingLocation, {}),
  pricing: or(record({ ...pricing, list: list(PricingPolicy) }), { list: [] }),
  /** Such as "recommended" and "long-term". */
  tags: list(text),
  features: list(Feature),
  description: maybe(text),
  ratings: maybe(RatingSummary),
  reviews: list(Review),
  /** When the host offers the car. */
  availability: list(record(period)),
  number_plate: maybe(record({ no: maybe(text), isEven: maybe(flag) })),
  user: maybe(Person),
  /** Whether the member has marked the car. */
  bookmark: maybe(flag),
  /** For the period that was asked for, or that was booked. */
  bookingPrice: maybe(BookingPrice),
  /** These two come only with the car of a booking. */
  registrationNo: maybe(text),
  status: maybe(text),
  /** Null unless the host has deleted the listing. */
  deletedAt: anything<string | null | undefined>(),
};

/** A car as members and visitors see it. */
export const Listing = record(listing);
export type Listing = Of<typeof Listing>;

/** The car of a booking in the host's lists and on the home page, where some services leave out its `uuid`. */
export const ReservedCar = record({ ...listing, uuid: or(text, '') });

/** The car on its own page, with a price at which it can be booked. */
export const ListingDetails = record({ ...listing, bookingPrice: maybe(Quote) });
export type ListingDetails = Of<typeof ListingDetails>;

export const AvailabilityRange = record({ ...period, id });
export type AvailabilityRange = Of<typeof AvailabilityRange>;

/** What the operator's check of a new listing says of one part of it. */
export const ListingApprovalField = record({
  slug: text,
  name: or(text, ''),
  comment: or(text, ''),
  /** "rejected": the host has to mend it. */
  status: text,
});
export type ListingApprovalField = Of<typeof ListingApprovalField>;

export const TrackingDeviceRequest = record({
  status: word<'incomplete' | 'requested' | 'approved' | 'completed'>(),
  shipped: maybe(flag),
  deliveryAddress: maybe(BookedPlace),
});
export type TrackingDeviceRequest = Of<typeof TrackingDeviceRequest>;

export const ListingInsurance = record({
  media: maybe(list(Media)),
  /** "comprehensive", "3party-fire-damage" or "3party". */
  type: maybe(text),
  insuredAmount: maybe(text),
  insurancePackage: maybe(word<'basic-protection' | 'extra-protection'>()),
});
export type ListingInsurance = Of<typeof ListingInsurance>;

const hostListing = {
  ...offers,
  uuid: text,
  /** Needed to order a tracker, where all else goes by the `uuid`. */
  id: maybe(id),
  status: word<'incomplete' | 'processing' | 'rejected' | 'approved' | 'set_availability'>(),
  url: maybe(text),
  registrationNo: maybe(text),
  model: maybe(CarModel),
  location: maybe(ListingLocation),
  pricing: maybe(record({ ...pricing, weeklyMonthlyPricing: maybe(flag) })),
  /** Sent as one record; an unfinished listing may come back that way. */
  listingInsurance: either(
    list(ListingInsurance),
    as(ListingInsurance, (one) => [one]),
  ),
  allowOutAvailability: maybe(flag),
  featuredMedia: maybe(text),
  listingMedia: list(ListingMedia),
  /** Slugs. */
  features: list(text),
  featuresList: list(Feature),
  description: maybe(text),
  ratings: maybe(RatingSummary),
  reviews: list(Review),
  tags: list(text),
  user: maybe(Person),
  listingApprovalFieldsStatus: list(ListingApprovalField),
  /** Bookings that are under way. Only their number is used. */
  bookings: list(record({})),
  bookingRequestsCount: or(number, 0),
  availability: list(AvailabilityRange),
  /** Days, "YYYY-MM-DD". */
  availableDates: list(text),
  bookedDates: list(text),
  trackingDeviceRequest: maybe(TrackingDeviceRequest),
  /** Papers: the first two in Malaysia, the others in Indonesia. */
  carGrant: maybe(list(Media)),
  roadTax: maybe(list(Media)),
  ownershipBook: maybe(list(Media)),
  registrationNumberCertificate: maybe(list(Media)),
  /** The host wants a tracker in the car. */
  trackingDevice: maybe(flag),
};

/**
 * A listing as its host sees it. Some services leave out the `status` in the list of cars that can get a tracker, as these have
 * been approved.
 */
export const HostListing = record({ ...hostListing, status: or(hostListing.status, 'approved') });
export type HostListing = Of<typeof HostListing>;

/** The answer to a change of a listing, or a listing that is not finished: much may be missing. */
export const ChangedListing = partial(hostListing, 'uuid');
export type ChangedListing = Of<typeof ChangedListing>;

/**
 * The listing as the host builds it; most steps send it whole. A host who goes on with an unfinished listing starts from
 * the server's record, so some members come either in its form or in the one that the steps write.
 */
export interface ListingPayload extends Omit<Partial<HostListing>, 'model' | 'pricing' | 'listingInsurance'> {
  /** `brand` is the slug. */
  model?: HostListing['model'] | { name: string; type: string; year: number | string; brand: string };
  pricing?: HostListing['pricing'] | { basePrice: number | null; weeklyMonthlyPricing: boolean };
  listingInsurance?: ListingInsurance | ListingInsurance[] | null;
  exteriorMedia?: (Media | ListingMedia)[];
  interiorMedia?: (Media | ListingMedia)[];
  /** True hands the listing in for the operator's check. */
  isProcessing?: boolean;
}

type Switch = keyof typeof offers | 'allowOutAvailability';

/** The members of a listing that are to change. */
export interface ListingChange
  extends Omit<ListingPayload, Switch | 'availability'>,
    Partial<Record<Switch, 'true' | 'false'>> {
  uuid: string;
  /** Days, "YYYY-MM-DD". */
  availability?: string[];
}

/**
 * A search for cars. Its members must keep the order in which they were first set: two searches are compared as texts.
 */
export interface ActiveSearch {
  page?: number;
  /** Slug. */
  city?: string | null;
  lat?: number | null;
  lng?: number | null;
  radius?: number | null;
  startDate?: string | null;
  endDate?: string | null;
  isInstant?: boolean | null;
  isFireDeal?: boolean | null;
  isKorviShield?: boolean | null;
  minPrice?: number | null;
  /** A text such as "1500+" means that there is no upper limit. */
  maxPrice?: number | string | null;
  transmission?: string | null;
  vehicleType?: string | null;
  categorizeRegistrationNo?: string | null;
  modelTypes?: readonly string[];
  brands?: readonly string[];
  isHybridElectric?: boolean | null;
  allowDelivery?: boolean | null;
  allowDriver?: boolean | null;
  allowBookingWithoutDriver?: boolean | null;
  isNew?: boolean | null;
  isLongTermBooking?: boolean | null;
}

export const SuggestedPricing = record({
  minPrice: maybe(number),
  maxPrice: maybe(number),
  pricingPolicy: list(PricingPolicy),
});
export type SuggestedPricing = Of<typeof SuggestedPricing>;

/** How long a car is free from a certain day on. An empty `endDate` sets no limit. */
export const BookableStretch = record({ startDate: text, endDate: or(text, '') });
export type BookableStretch = Of<typeof BookableStretch>;

/** What is wrong with a listing, a booking or a reservation. */
export interface Report {
  comment: string;
  media?: Media[];
  location?: GeoPoint;
}

export interface TrackerOrder {
  deliveryId: Id;
  /** Their `id`, not their `uuid`. */
  listingIds: Id[];
  paymentMethodId: Id;
}
