import { flag, id, list, maybe, number, type Of, or, partial, record, text, word } from 'App/base/shape';
import { Person, Review } from './account';
import { Listing, ReservedCar } from './car';
import type { Id, Period, Position } from './common';
import { BookingInspection } from './inspection';
import { EWalletData, paymentIntent } from './payments';
import { BookedPlace, type GeoPoint } from './place';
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
  /** Its `uuid` has to be there: by it the app finds a booking whose answer got lost, and does not book the car twice. */
  listing: Listing,
  createdAt: maybe(text),
  /** The guest. */
  user: maybe(Person),
  netAmount: maybe(number),
  currency: maybe(text),
  isInstant: maybe(flag),
  /** Why the booking was cancelled, or why the host turned the latest inspection down. */
  reason: maybe(text),
  /** Whether the guest may choose to have the money back in the app's wallet. */
  refundToWalletEnabled: maybe(flag),
  /** Its `booking` is missing here: a booking does not hold itself. */
  paymentIntent: maybe(record(paymentIntent)),
  /** When the trip really began and ended. */
  bookingStartAt: maybe(text),
  bookingEndAt: maybe(text),
  /** What its add-ons cost. The lines of the rental itself are in the `bookingPrice` of the `listing`. */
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
  /** `renter` holds the review that the guest wrote, `host` the host's. */
  reviews: or(record({ renter: maybe(Review), host: maybe(Review) }), {}),
  /** The one of the host's lists that the booking belongs to. */
  tag: maybe(word<'new-request' | 'accepted' | 'history' | 'completed'>()),
};

export const Booking = record(booking);
export type Booking = Of<typeof Booking>;

/** A booking as the car's host sees it. */
export const Reservation = record({ ...booking, listing: ReservedCar });
export type Reservation = Booking;

/** The answer to a change of a booking: only what has changed may be there. */
export const ChangedBooking = partial(booking, 'id');
export type ChangedBooking = Of<typeof ChangedBooking>;

/**
 * A payment. `booking`, which it pays for, comes with the answer to a status check only, and some services leave out its
 * `status`: the payment has one of its own.
 */
export const PaymentIntent = record({
  ...paymentIntent,
  booking: maybe(record({ ...booking, status: or(booking.status, 'processing') })),
});
export type PaymentIntent = Of<typeof PaymentIntent>;

const progress = {
  status: word<BookingStatus>(),
  refNo: or(text, ''),
  listingUUID: or(text, ''),
  /** Tells the guest why the payment failed; some answers have the reason in `message`. */
  errorMessage: maybe(text),
  message: maybe(text),
  netAmount: maybe(number),
  currency: maybe(text),
  isInstant: maybe(flag),
};

/** How a booking stands, asked again and again until its payment is settled. */
export const BookingProgress = record({ ...progress, id: maybe(id) });
export type BookingProgress = Of<typeof BookingProgress>;

/**
 * The answer to a booking request, with what the chosen payment needs next. Nearly all may be missing: if such an answer
 * counted as a failure, the guest would book twice.
 */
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

/** The trip whose price is asked for. */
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
