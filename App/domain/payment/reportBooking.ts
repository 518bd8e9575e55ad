/*
 * Tells analytics how a request for a booking went: made, failed, or sent with a promo code. Both
 * outcomes take their common fields from bookingData, and go to the listed services through
 * logEvent and to streamEvent as well. A promo is logged on its own, whatever becomes of the
 * booking.
 */
import { logEvent, streamEvent } from 'App/services/analytics';
import type { BookingProgress, BookingRequest } from 'App/services/records';
import { AnalyticUtils, type PaymentInfoItem } from './AnalyticUtils';

/** A request for a booking, with what the events say about it. */
interface Order {
  request: BookingRequest;
  item: PaymentInfoItem;
  origin: string;
  promoCode: string | null;
}

const SERVICES = ['leanplum', 'firebase', 'appsflyer'];

/** Promo codes of the campaign for first bookings, and the country of each. */
const FIRST_BOOKING: Readonly<Record<string, string>> = {
  JOMKORVI: 'MY',
  HALOKORVI: 'ID',
  TEMAN99: 'ID',
  HALOKORVI50: 'ID',
};

const bookingData = ({ refNo, listingUUID, status }: BookingProgress) => ({
  ref_no: refNo,
  uuid: listingUUID,
  status,
});

interface Booked {
  progress: BookingProgress;
  isInstant: boolean;
}

export function reportBooked(
  { request, item, origin, promoCode }: Order,
  { progress, isInstant }: Booked,
): void {
  const { netAmount, currency } = progress;
  AnalyticUtils.paymentInfo({ items: [item], value: netAmount, currency, paymentType: request.paymentType });
  // Here `type` tells how the car was booked; in the stream, a failure has "checkout_fail" in the
  // same field.
  const data = { ...bookingData(progress), origin, type: isInstant ? 'instant' : 'request' };
  logEvent({ key: 'checkout', data }, SERVICES);
  void streamEvent({ data });
  // The code must match exactly: "TEMAN99" gives "ID" and sends the extra event, while null or
  // another code sends none. Object.hasOwn keeps a code such as "constructor" from finding
  // something that plain objects inherit.
  const country = promoCode && Object.hasOwn(FIRST_BOOKING, promoCode) && FIRST_BOOKING[promoCode];
  if (country) logEvent({ key: 'make_mft', data: { country } }, ['leanplum']);
}

export function reportFailed(progress: BookingProgress): void {
  const data = bookingData(progress);
  logEvent({ key: 'checkout_fail', data }, SERVICES);
  void streamEvent({ data: { type: 'checkout_fail', ...data } });
}

/** For each press of PAY with a promo chosen. */
export function reportPromo(
  promo_code: string | null,
  { requestStartAt, requestEndAt }: BookingRequest,
): void {
  const data = { promo_code, booking_start_time: requestStartAt, booking_end_time: requestEndAt };
  logEvent({ key: 'promo_code_redeemed', data }, SERVICES);
}
