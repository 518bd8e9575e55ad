/**
 * The records that the back end's services answer with, as far as the app reads them. The local back end is typed
 * with them too. Date-times are ISO 8601 texts unless a field says otherwise.
 */

export type CountryCode = 'MY' | 'ID';

export interface ErrorBody {
  message?: string;
  errors?: string[];
  code?: string | number;
}

export interface TokenRecord {
  accessToken: string;
  refreshToken: string;
  /** The instant of expiry, not a duration. */
  expiresIn: string;
}

export type KycStatus = 'incomplete' | 'pending' | 'approved' | 'rejected';
export type KycDocumentType = 'selfie-ic-passport' | 'ic-passport' | 'driver-license';
export type KycVariant = 'ml-kyc-a' | 'ml-kyc-b' | 'ml-kyc-c';

export interface Attribution {
  key: string;
  value: string | number;
}

export interface NotificationRecord {
  id: string;
  title: string;
  text: string;
  date: string;
  status: 'read' | 'unread';
}

export interface Referral {
  code: string;
  link: string;
  signupCount?: number;
  bookingCount?: number;
  listingCount?: number;
}

export interface User {
  uuid: string;
  email: string;
  firstName: string;
  lastName: string | null;
  displayName: string;
  phoneCountryCode: string | null;
  phoneNumber: string | null;
  dob: string | null;
  gender: string | null;
  picture: string | null;
  /** ISO code; empty while the member has not said. */
  country: string | null;
  kycStatus: KycStatus;
  status: 'active' | 'blocked';
  referral?: Referral;
  attributions?: Attribution[];
  notifications?: NotificationRecord[];
  createdAt: string;
}

export interface LoginResult {
  token: TokenRecord;
  user: User;
  location?: { country?: string; city?: string } | null;
}

/** What the back end knows of a social account that has no member yet. */
export interface SocialRefusal extends ErrorBody {
  meta?: {
    email?: string;
    userData?: { additionalData?: { fullName?: { givenName?: string; familyName?: string } } };
  };
}

export interface DeviceInfo {
  type: string;
  os: string;
  udid: string;
  model: string;
  ip: string;
  country: string | null;
  timezone: string;
  language: string;
}

export interface UserSetting {
  key: string;
  title: string;
  value: string;
}

export interface Consent {
  type: 'tnc' | 'privacy-policy';
  version: string;
  agreedOn?: string | null;
}

export interface KycDocument {
  type: KycDocumentType;
  status: KycStatus;
  comment?: string | null;
  /** Address of the stored picture. */
  data?: string | null;
}

export interface CountryKyc {
  kycStatus: KycStatus;
  kyc: KycDocument[];
  mlKycVariant?: KycVariant;
}

export type CommonKycStatus = Partial<Record<CountryCode, CountryKyc>>;

/** One result of the machine check, on the channel "kyc_updates". */
export interface KycUpdate {
  type: KycDocumentType | 'user-kyc';
  status: 'approved' | 'rejected';
  error?: string | null;
}

export interface GeoPoint {
  type: 'Point';
  /** Longitude first. */
  coordinates: [number, number];
}

export interface Address {
  id: string;
  name?: string;
  placeId?: string;
  geo?: GeoPoint;
  addressLine1?: string;
  addressLine2?: string;
  stateRegionProvince?: string;
  postalCode?: string;
}

export interface Place {
  placeId: string;
  name?: string;
  mainText: string;
  secondaryText?: string;
  data?: Address;
}

export interface PlaceDetail extends Address {
  geo: GeoPoint;
}

export interface Brand {
  id: number;
  slug: string;
  name: string;
  isFeatured: number | boolean | string;
}

export interface Feature {
  slug: string;
  name: string;
  featureType: string;
  transKey?: string;
}

export interface City {
  id: number;
  name: string;
  slug: string;
  country: 'Malaysia' | 'Indonesia';
  /** JSON text of a GeoJSON geometry. */
  boundaries?: string;
  coverUrl?: string | null;
  imageUrl?: string | null;
  available_listings: number;
}

export interface InsurancePackage {
  id?: number;
  slug: string;
  name: string;
  description?: string;
}

export interface Bank {
  code: string;
  name: string;
  payout?: boolean;
}

export interface AppSettings {
  brands: Brand[];
  features: Feature[];
  insurancePackages: InsurancePackage[];
  banksList: Bank[];
  cities: City[];
  bookingBufferMinutes?: number | null;
  bookingTimePicker?: { start: string; end: string } | null;
  minimumAppVersion?: string;
  latestAppVersion?: string;
  specialToggles?: { slug: string; status: boolean | string }[];
}

export interface Media {
  id: string;
  url: string;
}

export interface ListingMedia {
  id?: string;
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

export interface Page<T> {
  data: T[];
  total?: number;
  currentPage?: number;
  lastPage?: number;
}

export interface ExploreQuery {
  page?: number;
  city?: string;
  [field: string]: string | number | boolean | null | undefined;
}

export interface BookingLine {
  slug: string;
  name: string;
  amount: number;
}

export interface BookingPrice {
  totalAmount?: number;
  grossAmount?: number;
  netAmount: number;
  currency: string;
  days: number;
  perDayAmount: number;
  /** Present when the price is reduced. */
  slashedPrice?: { discount: number; perDayAmount?: number; totalAmount?: number } | null;
  pricingPolicy?: { name?: string; description?: string; unit?: string; duration?: number } | null;
  bookingPromo?: { code: string; name?: string; description?: string; discountAmount: number } | null;
  bookingLines?: BookingLine[];
  insurancePackages?: InsurancePackage[];
  isOutOfAvailability?: boolean;
}

export type BookingStatus =
  | 'requested'
  | 'accepted'
  | 'processing'
  | 'payment_failed'
  | 'withdrawn'
  | 'cancelled'
  | 'pending_refund'
  | 'active'
  | 'waiting_for_inspection'
  | 'start_driving'
  | 'return_car'
  | 'completed';

export interface BookingInspection {
  id: string;
  type: 'start' | 'end';
  status: 'pending' | 'accepted' | 'rejected';
  reason?: string | null;
  mileage?: number | null;
  condition?: string | null;
  photos?: Record<string, Media[]>;
  damagedParts?: string[];
}

export interface PaymentIntent {
  uuid: string;
  status: 'pending' | 'processing' | 'succeeded';
  amount?: number;
  createdAt?: string;
  booking?: Booking;
  /** The booking that it pays. */
  entityId?: number | string;
  paymentMethod?: { channel?: string; metadata?: Record<string, unknown> };
  meta?: Record<string, unknown>;
}

export interface Booking {
  id: number;
  refNo: string;
  status: BookingStatus;
  requestStartAt: string;
  requestEndAt: string;
  listing: Listing;
  user?: User;
  netAmount?: number;
  currency?: string;
  isInstant?: boolean;
  paymentIntent?: PaymentIntent;
  bookingInspection?: BookingInspection[];
  /** When the trip really began and ended. */
  bookingStartAt?: string | null;
  bookingEndAt?: string | null;
  /** Where the guest wants the car brought. */
  deliveryAddress?: Partial<Address> | null;
  meta?: { isOutOfAvailability?: boolean };
}

/** A booking as the car's host sees it. */
export interface Reservation extends Booking {
  tag?: 'new-request' | 'accepted' | 'history' | 'completed';
  listing: Listing & Pick<HostListing, 'registrationNo'>;
}

export interface BookingRequest {
  listingUUID: string;
  requestStartAt: string;
  requestEndAt: string;
  [field: string]: unknown;
}

export interface PaymentMethod {
  id: number | string;
  type: string;
  channel?: string;
  isPrimary: boolean;
  metadata?: { brand?: string; last4?: string; cardType?: string };
}

export interface UserPromo {
  id: string;
  code: string;
  name?: string;
  description?: string;
  expires?: string | null;
  applicable?: boolean;
  appName?: string;
}

export interface Collection {
  id: string | number;
  title: string;
  coverImage?: string | null;
  thumbnailImage?: string | null;
}

export interface Banner {
  id: string | number;
  url?: string;
  content?: string;
}

export interface HomeFeed {
  marketingBanners: Banner[];
  collections: Collection[];
  popularCars: Listing[];
  bookmarkCars: Listing[];
}

export interface PendingAction {
  userType: 'guest' | 'host';
  type: string;
  data?: unknown;
}

export interface PendingActions {
  latestAppVersion?: string;
  pendingActions: PendingAction[];
}

export interface BadgeCounts {
  pendingRefundCount?: number;
  [count: string]: number | undefined;
}

export interface Deal {
  uuid: string;
  name: string;
  description?: string;
  thumbnailImage?: string | null;
}

export interface RatingSummary {
  average: number;
  count: number;
}

export interface Review {
  rating: number;
  review?: string;
  createdAt?: string;
  user?: User;
}

/** A member as others see them. */
export interface PublicProfile {
  createdAt: string;
  bookings: number;
  bookingsHosted: number;
  /** Given by renters to the member as a host. */
  renterRatings?: RatingSummary;
  /** Given by hosts to the member as a guest. */
  hostRatings?: RatingSummary;
  renterReviews?: Review[];
  hostReviews?: Review[];
  verifiedInfo?: { name: string }[];
  listings?: Listing[];
}

/** What a booking has come to, asked while its payment runs. */
export interface BookingProgress {
  id: number;
  status: BookingStatus;
  refNo: string;
  listingUUID: string;
  errorMessage?: string | null;
  message?: string;
  netAmount?: number;
  currency?: string;
  isInstant?: boolean;
}

/** The answer to a booking request, with what the chosen payment needs next. */
export interface RequestedBooking extends BookingProgress {
  source?: string;
  ewalletsData?: Record<string, string | undefined> | null;
  paymentIntentUUID?: string | null;
}

/** The hours ("HH:mm") in which a car is brought to the guest or fetched. */
export interface AddonSetting {
  type: 'car-drop-off' | 'car-pick-up';
  operationalHourFrom: string;
  operationalHourTo: string;
}

/** The price of a driver or a delivery in one area. */
export interface AddOnPolicy {
  basePrice: number | string;
  geofenceId: string | number;
  currency: string;
  name?: string;
  description?: string;
}

export interface SuggestedPricing {
  minPrice: number;
  maxPrice: number;
  pricingPolicy: PricingPolicy[];
}

export interface RequestsCounts {
  bookingRequestCount: number;
  availabilityRequestCount: number;
}

export interface PayoutAccount {
  bank: string;
  bankCode: string;
  accountType?: string;
  accountNumber: string;
  name: string;
}

export interface PayoutSummary {
  totalPayouts: number;
  totalEarnings: number;
  payouts: { groupBy: string; data: Record<string, unknown>[] }[];
}

/** A bank or e-wallet that the payment provider offers. */
export interface PaymentChannel {
  channelCode: string;
  name: string;
  channelCategory: string;
}

export interface PaymentChannels {
  paymentChannels?: PaymentChannel[];
}

export interface PublicPromo {
  id: string | number;
  name: string;
  code: string;
  description?: string;
  expires?: string | null;
  appName?: string;
}

/** The form that a storage service takes a file with; its fields are sent before the file. */
export interface UploadForm {
  url: string;
  fields: Record<string, string>;
  key: string;
  bucket: string;
}

export interface GeocodingAnswer {
  results: {
    place_id: string;
    formatted_address: string;
    address_components: { long_name: string; types: string[] }[];
  }[];
}

export interface Position {
  lat: number;
  lng: number;
}

/** The wanted start and end of a booking. */
export interface Period {
  requestStartAt: string;
  requestEndAt: string;
}
