/*
 * Prices a driver by the hour, starts a payment for that amount and answers with a booking record
 * built around the payment intent.
 */
import { periodOf } from '../availability';
import { startPayment } from '../payments';
import { HOUR } from '../server/clock';
import { refuse } from '../server/refusal';
import { member, type Route } from '../server/route';

/** What a driver for the member's own car costs, in ringgit. */
const AN_HOUR = 35;

/** Drivers who come to the member's own car. */
export const chauffeurRoutes: Route[] = [
  member('postWMBooking', 'POST', '/vosk/booking', (call) => {
    const period = periodOf(call.body.bookingStartAt, call.body.bookingEndAt);
    if (!period) throw refuse(422, 'Something is missing', { errors: ['bookingStartAt', 'bookingEndAt'] });
    // Both times parse to milliseconds, so dividing by HOUR can leave a fraction.
    const hours = (Date.parse(period.requestEndAt) - Date.parse(period.requestStartAt)) / HOUR;
    // A begun hour is charged in full, and one hour is the least: 2 hours 10 minutes become 3,
    // which makes 105.
    const netAmount = Math.max(1, Math.ceil(hours)) * AN_HOUR;
    const { intent } = startPayment(call, { netAmount, currency: 'myr' });
    return {
      ...{ id: intent.uuid, refNo: `WM${intent.uuid.slice(0, 6).toUpperCase()}` },
      status: 'processing' as const,
      ...{ bookingStartAt: period.requestStartAt, bookingEndAt: period.requestEndAt },
      ...{ grossAmount: netAmount, netAmount, bookingLine: [{ slug: 'rental-fee', amount: netAmount }] },
      paymentIntentDetail: intent,
    };
  }),
];
