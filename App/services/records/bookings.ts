import type { HostListing, Listing } from './cars';
import type { Media } from './common';
import type { User } from './member';
import type { PaymentIntent } from './payments';
import type { Address } from './places';
import type { InsurancePackage } from './settings';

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

export interface BadgeCounts {
  pendingRefundCount?: number;
  [count: string]: number | undefined;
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

export interface RequestsCounts {
  bookingRequestCount: number;
  availabilityRequestCount: number;
}
