import type { PaymentType } from 'App/domain/payment/paymentTypes';
import type { Instants } from 'App/domain/period/bookingPeriod';
import type { BookingRequest, CountryCode, Id, Position } from 'App/services/records';
import { wishesOf } from '../availabilityCheck';
import type { CheckoutParams } from '../params';

interface Order {
  country: CountryCode | undefined;
  params: Pick<CheckoutParams, 'item' | 'selectedCdw' | 'addOn' | 'delivery' | 'pickup'>;
  instants: Instants;
  promoId: Id | null;
  position: Position | null;
  paymentType: PaymentType;
  /** What is charged; nothing when it is chosen on another screen, or when the booking is free. */
  paymentMethodId?: Id;
}

/** What books the car. Screens on which a bank or an e-wallet is chosen add theirs. */
export function bookingRequestOf({
  country,
  params,
  instants,
  promoId,
  position,
  paymentType,
  paymentMethodId,
}: Order): BookingRequest {
  const { addons, ...wishes } = wishesOf(country, params);
  return {
    listingUUID: params.item.uuid,
    ...instants,
    ...wishes,
    userPromoUUID: promoId,
    ...(addons?.length && { addons }),
    ...(position && { location: { type: 'Point', coordinates: [position.lng, position.lat] } }),
    paymentType,
    ...(paymentMethodId !== undefined && { paymentMethodId }),
  };
}
