import type { VisitOrigin } from 'App/domain/car/visit';
import type { BookingPeriod, Instants } from 'App/domain/period/bookingPeriod';
import type {
  AddOnPolicy,
  Address,
  Id,
  InsurancePackage,
  Listing,
  PricingPolicy,
  Quote,
} from 'App/services/records';

/** A car with the price of the chosen period. */
export type PricedCar = Listing & { bookingPrice: Quote };

/** Malaysia: how damage is covered. */
export type Protection = 'basic' | 'super';

/** Indonesia: the service that the guest has chosen beside the car. */
export interface AddOnSelection {
  type: 'with-driver' | 'with-delivery' | 'no-addon';
  pickupAddress?: Address;
  /** A delivered car is fetched where it was brought. */
  dropOffAddress?: Address;
  /** As priced for the area of the pick-up address. */
  addOnPolicy?: AddOnPolicy;
  /** Whole hours; with a driver only. */
  driverDuration?: number;
  isDelivery?: true;
}

/** What the first step hands to the second. */
export type CheckoutParams = BookingPeriod & {
  item: PricedCar;
  origin: VisitOrigin;
  /** Malaysia: one of the two protections; Indonesia: a package, or "basic" where none is offered. */
  selectedCdw?: Protection | InsurancePackage;
  addOn?: AddOnSelection;
  /** Malaysia: where the car is brought at the start, and fetched at the end. */
  delivery?: Address;
  pickup?: Address;
};

export type AddressKind = 'delivery' | 'pick-up' | 'drop-off' | 'billing' | 'tracker' | 'normal';

/** Of a screen on which a saved address is picked. */
export type AddressListParams =
  | {
      type?: AddressKind;
      title?: string;
      selectedAddress?: Address;
      /** The other end of the same trip: "same as …" takes it over. */
      preferenceAddress?: Address;
      /** Hears the picked address; nothing when the one picked before is gone. */
      setDelivery?: (address: Address | undefined) => void;
    }
  | undefined;

export type AddAddressParams =
  | {
      type?: AddressKind;
      title?: string;
      subtitle?: string;
      setDelivery?: (address: Address) => void;
    }
  | undefined;

export interface DriverHoursParams {
  /** Whole hours of the booking: the most that can be chosen. */
  bookingDuration: number;
  duration: number;
  onSelectDuration: (hours: number) => void;
}

/** Of a link or a push. */
export interface PromoLink {
  page?: string;
  title?: string;
  description?: string;
  code?: string;
  cover?: string;
}

export type PromoTabParams =
  | {
      /** Opened to choose a promo, not only to look at them. */
      checkout?: boolean;
      type?: 'normal' | 'deeplink' | 'profile';
      selectedPromoUUID?: Id | null;
      selectedPromoCode?: string | null;
      setPromo?: (id: Id | null, code: string | null) => void;
      booking?: Partial<Instants> & { listingUUID?: string; bookingType?: string };
      /** The price so far; only whether there is one matters. */
      bookingPrice?: object | null;
      /** Holds while no promo is chosen. */
      defaultPolicy?: (Partial<Pick<PricingPolicy, 'unit'>> & { name?: string }) | null;
      /** Only promos of this service can be chosen. */
      promoService?: 'korvi' | 'wheelmate';
      route?: PromoLink;
    }
  | undefined;
