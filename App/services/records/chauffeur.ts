import { either, id, list, maybe, number, type Of, or, partial, record, text, word } from 'App/base/shape';
import type { Id } from './common';
import { paymentIntent } from './payments';
import { Directions, GeoPoint, type Place } from './place';

/** A point of a trip as the app holds it: a place, the zone that serves it, and what the driver should know. */
export type WheelMateAddress = Place & { geofenceID: Id | null; notes?: string };

/** An address in the dispatch service's own form. */
export const BookingAddress = record({
  placeId: maybe(text),
  name: maybe(text),
  description: maybe(text),
  addressLine_1: maybe(text),
  addressLine_2: maybe(text),
  postalCode: maybe(text),
  country: maybe(text),
  region: maybe(text),
  city: maybe(text),
  geo: maybe(GeoPoint),
  notes: maybe(text),
});
export type BookingAddress = Of<typeof BookingAddress>;

/** "rental-fee" is what the driver costs; "discount-fee" comes only with a promo. */
const bookingLine = list(record({ slug: text, amount: number }));

/** The price of the chosen hours; `grossAmount` is the one before a promo. */
export const WheelMatePrice = record({ grossAmount: number, netAmount: number, bookingLine });
export type WheelMatePrice = Of<typeof WheelMatePrice>;

export const Chauffeur = record({
  profilePic: maybe(text),
  displayName: or(text, ''),
  phoneCountryCode: or(text, ''),
  phoneNumber: or(text, ''),
});
export type Chauffeur = Of<typeof Chauffeur>;

const car = {
  registrationNo: or(text, ''),
  /** "auto" is in it for an automatic car. */
  transmission: or(text, ''),
  model: or(
    record({
      name: or(text, ''),
      year: maybe(number),
      brand: or(record({ id: maybe(id), name: or(text, ''), slug: maybe(text), type: maybe(text) }), {
        name: '',
      }),
    }),
    { name: '', brand: { name: '' } },
  ),
};

/** A car that the member has registered for trips with a driver. */
export const ServiceCar = record({
  ...car,
  id,
  /** Set when the member has removed the car. */
  deletedAt: maybe(text),
});
export type ServiceCar = Of<typeof ServiceCar>;

export interface NewServiceCar {
  registrationNo: string;
  transmission: string;
  model: { name: string; brand: { id: Id; name: string; slug: string; type: 'car' } };
}

const booking = {
  grossAmount: maybe(number),
  netAmount: maybe(number),
  bookingLine,
  id,
  refNo: or(text, ''),
  status: word<'processing' | 'accepted' | 'completed' | 'cancelled'>(),
  /** Why the booking was cancelled. */
  reason: maybe(text),
  bookingStartAt: text,
  bookingEndAt: text,
  car: maybe(record(car)),
  pickupAddress: or(BookingAddress, {}),
  dropoffAddress: or(BookingAddress, {}),
  /** `chauffer` is missing until a driver has been assigned. */
  voskJob: maybe(record({ id, chauffer: maybe(Chauffeur) })),
  /** Comes only with the answer to a booking request. */
  paymentIntentDetail: maybe(record(paymentIntent)),
};

export const WheelMateBooking = record(booking);
export type WheelMateBooking = Of<typeof WheelMateBooking>;

/** The answer to a booking request. Anything may be missing, and the driver is booked all the same. */
export const RequestedWheelMate = partial(booking);
export type RequestedWheelMate = Of<typeof RequestedWheelMate>;

export interface WheelMateBookingRequest {
  /** The listing's uuid, or the id of a car that the car service knows. */
  carId: Id;
  isListed: boolean;
  bookingStartAt: string;
  bookingEndAt: string;
  pickupAddress: BookingAddress;
  dropoffAddress: BookingAddress;
  paymentMethodId: Id | null;
  /** Empty without a promo. */
  promoCode: string;
  paymentType: string;
  userPromoId?: Id;
}

/** The hours with a driver whose price is asked for. */
export interface WheelMateHours {
  bookingStartAt: string;
  bookingEndAt: string;
  carId?: Id;
  paymentMethodId?: Id | null;
  userPromoId?: Id;
}

/** An area that drivers serve. */
export const Zone = record({ id, category: either(text, list(text)) });
export type Zone = Of<typeof Zone>;

export const DriverPosition = record({ latitude: number, longitude: number });
export type DriverPosition = Of<typeof DriverPosition>;

/** One message about a job that is under way: where the driver is, and the way that is left. */
export const WheelMateTrackingUpdate = record({
  direction: maybe(Directions),
  location: maybe(DriverPosition),
});
export type WheelMateTrackingUpdate = Of<typeof WheelMateTrackingUpdate>;
