import type { TextKey } from 'App/base/translations/en';
import type { VisitOrigin } from 'App/domain/car/visit';
import type { PaymentType } from 'App/domain/payment/paymentTypes';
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

/** Indonesia: the service that the guest has added to the car. */
export interface AddOnSelection {
  type: 'with-driver' | 'with-delivery' | 'no-addon';
  pickupAddress?: Address;
  /** The same as `pickupAddress` for a delivery without a driver. */
  dropOffAddress?: Address;
  /** The price in the area of the pick-up address. */
  addOnPolicy?: AddOnPolicy;
  /** Whole hours with a driver. */
  driverDuration?: number;
  isDelivery?: true;
}

/** The promo that the guest uses. Both fields are null for none. */
export interface PromoChoice {
  id: Id | null;
  code: string | null;
}

/** What the guest chooses on the second step. */
export interface StepTwoChoices {
  promo?: PromoChoice;
  paymentType?: PaymentType;
}

/** What the first step passes to the second. */
export type CheckoutParams = BookingPeriod & {
  item: PricedCar;
  origin: VisitOrigin;
  /** Malaysia: one of the two protections; Indonesia: a package, or "basic" where none is offered. */
  selectedCdw?: Protection | InsurancePackage;
  addOn?: AddOnSelection;
  /** Malaysia: where the car is delivered at the start, and fetched at the end. */
  delivery?: Address;
  pickup?: Address;
  /** What the guest had chosen on the second step before they went back to this one. */
  chosen?: StepTwoChoices;
  keepChosen?: (chosen: StepTwoChoices) => void;
};

export type AddressKind = 'delivery' | 'pick-up' | 'drop-off' | 'billing' | 'tracker' | 'normal';

export type AddressListParams =
  | {
      type?: AddressKind;
      title?: string;
      selectedAddress?: Address;
      /** The address at the other end of the trip. "Same as …" chooses it here, too. */
      preferenceAddress?: Address;
      /** Called with the chosen address. */
      setDelivery?: (address: Address) => void;
      /** Called with each address that the member deletes: whoever keeps addresses has to drop it, wherever they have it. */
      onDelete?: (address: Address) => void;
    }
  | undefined;

export type AddAddressParams =
  | {
      type?: AddressKind;
      title?: TextKey;
      subtitle?: TextKey;
      setDelivery?: (address: Address) => void;
    }
  | undefined;

export interface DriverHoursParams {
  /** Whole hours of the booking, which the driver's hours can't exceed. */
  bookingDuration: number;
  duration: number;
  onSelectDuration: (hours: number) => void;
}

/** A promo in a link or a push. */
export interface PromoLink {
  page?: string;
  title?: string;
  description?: string;
  code?: string;
  cover?: string;
}

export type PromoTabParams =
  | {
      /** The guest comes from the checkout to choose a promo. */
      checkout?: boolean;
      type?: 'normal' | 'deeplink' | 'profile';
      selectedPromoUUID?: Id | null;
      selectedPromoCode?: string | null;
      setPromo?: (id: Id | null, code: string | null) => void;
      booking?: Partial<Instants> & { listingUUID?: string; bookingType?: string };
      /** With a price, the guest can also choose to use no promo. */
      bookingPrice?: object | null;
      /** The host's discount, which applies when the guest uses no promo. */
      defaultPolicy?: (Partial<Pick<PricingPolicy, 'unit'>> & { name?: string }) | null;
      /** Only promos of this service can be chosen. */
      promoService?: 'korvi' | 'wheelmate';
      route?: PromoLink;
    }
  | undefined;
