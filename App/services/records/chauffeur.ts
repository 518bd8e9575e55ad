import type { GeoPoint, PaymentIntent } from './index';

/** An address in the dispatch service's own form. */
export interface BookingAddress {
  placeId?: string;
  name?: string;
  description?: string;
  addressLine_1?: string;
  addressLine_2?: string;
  postalCode?: string;
  country?: string;
  region?: string;
  city?: string;
  geo: GeoPoint;
  notes?: string;
}

/** The price of the chosen hours. */
export interface WheelMatePrice {
  grossAmount: number;
  netAmount: number;
  bookingLine: { slug: string; amount: number }[];
}

export interface Chauffeur {
  profilePic?: string | null;
  displayName: string;
  phoneCountryCode: string;
  phoneNumber: string;
}

export interface WheelMateBooking extends WheelMatePrice {
  id: string | number;
  refNo: string;
  status: 'processing' | 'accepted' | 'completed' | 'cancelled';
  reason?: string | null;
  bookingStartAt: string;
  bookingEndAt: string;
  car?: Omit<WheelMateCar, 'id'>;
  pickupAddress: BookingAddress;
  dropoffAddress: BookingAddress;
  /** `chauffer` is null until a driver has been assigned. */
  voskJob?: { id: string | number; chauffer: Chauffeur | null } | null;
  paymentIntentDetail?: PaymentIntent;
}

export interface WheelMateBookingRequest {
  carId: string | number;
  isListed: boolean;
  bookingStartAt: string;
  bookingEndAt: string;
  pickupAddress: BookingAddress;
  dropoffAddress: BookingAddress;
  paymentMethodId?: string | number;
  promoCode: string;
  paymentType: string;
  userPromoId?: string | number;
}

export interface WheelMateCar {
  id: string | number;
  registrationNo: string;
  transmission: string;
  model: { name: string; year?: number; brand: { id?: number; name: string; slug?: string; type?: string } };
  deletedAt?: string | null;
}

export interface Zone {
  id: string | number;
  category?: string | string[];
}

export interface DriverPosition {
  latitude: number;
  longitude: number;
  [detail: string]: unknown;
}
