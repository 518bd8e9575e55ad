import { flag, id, list, maybe, number, type Of, or, partial, record, text, word } from 'App/base/shape';
import { Listing } from './cars';
import type { Id, Period, Position } from './common';
import { BookingInspection } from './inspections';
import { Person, Review } from './member';
import { EWalletData, paymentIntent } from './payments';
import { BookedPlace, type GeoPoint } from './places';
import { BookingLine } from './prices';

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
  | 'completed'
  | 'incomplete_profile';

export const BookingMeta = record({
  isOutOfAvailability: maybe(flag),
  bookingAddon: maybe(
    record({
      slug: word<'with-driver' | 'with-delivery' | 'no-addon'>(),
      addonPricingPolicies: maybe(record({ description: maybe(text), basePrice: maybe(number) })),
    }),
  ),
  /** Hours. */
  driverDuration: maybe(number),
});

const booking = {
  id,
  refNo: or(text, ''),
  status: word<BookingStatus>(),
  requestStartAt: text,
  requestEndAt: text,
  listing: Listing,
  createdAt: maybe(text),
  /** The guest. */
  user: maybe(Person),
  netAmount: maybe(number),
  currency: maybe(text),
  isInstant: maybe(flag),
  /** Of the cancellation, or of the host's no to the latest inspection. */
  reason: maybe(text),
  /** The guest chooses where the money goes back to. */
  refundToWalletEnabled: maybe(flag),
  /** It never holds the booking again. */
  paymentIntent: maybe(record(paymentIntent)),
  /** When the trip really began and ended. */
  bookingStartAt: maybe(text),
  bookingEndAt: maybe(text),
  /** Those of its add-ons; the quote's own stand in the listing's price. */
  bookingLines: list(BookingLine),
  /** Where the guest wants the car brought. */
  deliveryAddress: maybe(BookedPlace),
  pickupDropoffAddress: list(
    record({
      type: word<'car-pick-up' | 'car-drop-off' | 'pick-up' | 'drop-off'>(),
      delivery: maybe(BookedPlace),
    }),
  ),
  meta: maybe(BookingMeta),
  bookingInspection: list(BookingInspection),
  /** By who wrote them. */
  reviews: or(record({ renter: maybe(Review), host: maybe(Review) }), {}),
  /** In which of the host's lists it stands. */
  tag: maybe(word<'new-request' | 'accepted' | 'history' | 'completed'>()),
};

export const Booking = record(booking);
export type Booking = Of<typeof Booking>;

/** A booking as the car's host sees it. */
export const Reservation = Booking;
export type Reservation = Booking;

/** The answer to a change. */
export const ChangedBooking = partial(booking, 'id');
export type ChangedBooking = Of<typeof ChangedBooking>;

/** The status check tells which booking it pays. */
export const PaymentIntent = record({ ...paymentIntent, booking: maybe(Booking) });
export type PaymentIntent = Of<typeof PaymentIntent>;

const progress = {
  status: word<BookingStatus>(),
  refNo: or(text, ''),
  listingUUID: or(text, ''),
  /** Why it failed, for the guest; some answers say it in `message`. */
  errorMessage: maybe(text),
  message: maybe(text),
  netAmount: maybe(number),
  currency: maybe(text),
  isInstant: maybe(flag),
};

/** What a booking has come to, asked while its payment runs. */
export const BookingProgress = record({ ...progress, id: maybe(id) });
export type BookingProgress = Of<typeof BookingProgress>;

/** The answer to a booking request, with what the chosen payment needs next. Whatever else is missing: it was booked. */
export const RequestedBooking = record({
  ...progress,
  id,
  status: maybe(word<BookingStatus>()),
  source: maybe(text),
  ewalletsData: maybe(EWalletData),
  paymentIntentUUID: maybe(text),
});
export type RequestedBooking = Of<typeof RequestedBooking>;

/** Malaysia: the car is brought to an address, or fetched there. */
interface CarAddon {
  deliveryId: Id;
  type: 'car-drop-off' | 'car-pick-up';
}

/** Indonesia: the service that the guest has chosen, with the ids of saved addresses. */
interface AddonService {
  type: 'with-driver' | 'with-delivery';
  pickupAddress?: Id;
  dropOffAddress?: Id;
  geofenceId?: Id;
}

interface Wish extends Period {
  listingUUID: string;
  userPromoUUID?: Id | null;
  insurancePackage?: string;
  deliveryId?: AddonService;
  /** Hours. */
  driverDuration?: number;
  addons?: CarAddon[];
}

/** What a price is asked for. */
export interface AvailabilityCheck extends Wish, Partial<Position> {}

export interface BookingRequest extends Wish {
  insurancePackage: string;
  userPromoUUID: Id | null;
  location?: GeoPoint;
  paymentType: string;
  paymentMethodId?: Id;
  /** Empty in Malaysia, where `paymentType` names the wallet. */
  ewalletsData?: { ewalletType?: string; phone?: string };
  /** For a virtual account: the listing's uuid, as there is no booking yet. */
  bookingId?: string;
  virtualBankCode?: string;
}

/** The hours ("HH:mm") in which a car is brought to the guest or fetched. */
export const AddonSetting = record({
  type: word<'car-drop-off' | 'car-pick-up'>(),
  operationalHourFrom: text,
  operationalHourTo: text,
});
export type AddonSetting = Of<typeof AddonSetting>;

/** The price of a driver or a delivery in one area. */
export const AddOnPolicy = record({
  basePrice: number,
  geofenceId: maybe(id),
  currency: maybe(text),
  name: maybe(text),
  description: maybe(text),
});
export type AddOnPolicy = Of<typeof AddOnPolicy>;

export const RequestsCounts = record({
  bookingRequestCount: or(number, 0),
  availabilityRequestCount: or(number, 0),
});
export type RequestsCounts = Of<typeof RequestsCounts>;
