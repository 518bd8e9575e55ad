import { HOUR, periodOf } from 'backend/base/clock';
import { found, refuse } from 'backend/base/refusal';
import { startPayment } from 'backend/payments/payments';
import { member } from 'backend/person/signIns';
import { cityAround } from 'backend/place/cities';

/** What a driver for the member's own car costs, in ringgit. */
const AN_HOUR = 35;

export const chauffeurRoutes = [
  member('getGeofenceById', 'POST', '/geofence/geofence/search/location-without-geo', ({ body }) => {
    const { id } = found(cityAround({ lat: Number(body.lat), lng: Number(body.lng) }), 'Area');
    return { id, category: ['korvi', 'vosk'] };
  }),
  member('postWMBooking', 'POST', '/vosk/booking', (call) => {
    const period = periodOf(call.body.bookingStartAt, call.body.bookingEndAt);
    if (!period) throw refuse(422, 'Something is missing', { errors: ['bookingStartAt', 'bookingEndAt'] });
    const hours = (Date.parse(period.requestEndAt) - Date.parse(period.requestStartAt)) / HOUR;
    const netAmount = Math.max(1, Math.ceil(hours)) * AN_HOUR;
    const { intent } = startPayment(call, { netAmount, currency: 'myr', entity: 'wheelmate-booking' });
    return {
      ...{ id: intent.uuid, refNo: `WM${intent.uuid.slice(0, 6).toUpperCase()}` },
      status: 'processing' as const,
      ...{ bookingStartAt: period.requestStartAt, bookingEndAt: period.requestEndAt },
      ...{ grossAmount: netAmount, netAmount, bookingLine: [{ slug: 'rental-fee', amount: netAmount }] },
      paymentIntentDetail: intent,
    };
  }),
];
