/*
 * Answers the app's calls about trips with a driver and the cars registered for them. The rules
 * for prices and bookings live in the booking module, and the handlers here turn requests into
 * calls to it. Trips are sent out through bringUpToDate, which completes those that are over,
 * assigns a driver when it is time and leaves out the fields that are kept for the server.
 */
import { randomUUID } from 'node:crypto';
import { found, refuse, text } from 'backend/base/refusal';
import type { Route } from 'backend/base/route';
import { type MemberCall, member } from 'backend/person/signIns';
import { cityAround } from 'backend/place/cities';
import {
  askedHours,
  askedPromo,
  bookDriver,
  cancelDriver,
  priceOf,
  servedArea,
  serviceCarsOf,
} from './booking';
import { bringUpToDate } from './dispatch';
import { driverTrips } from './trips';

function addCar({ world, me, body }: MemberCall): void {
  const registrationNo = text(body, 'registrationNo');
  const transmission = text(body, 'transmission');
  // Object() makes an empty object of a missing model or brand, so that the check below can refuse
  // it with a 422.
  const model = Object(body.model);
  const brand = Object(model.brand);
  const isMissing = !model.name || !brand.name;
  if (isMissing) throw refuse(422, 'Something is missing', { errors: ['model'] });
  const own = serviceCarsOf(world, me);
  // The same car once more, such as after a lost answer.
  if (own.some((car) => car.registrationNo === registrationNo && !car.deletedAt)) return;
  // Only these brand fields are kept, so whatever else the phone sends is not stored.
  const { id, slug, type } = brand;
  const shown = { name: String(model.name), brand: { id, slug, type, name: String(brand.name) } };
  // The list is the stored one itself, so pushing is all it takes to save the car.
  own.push({ id: randomUUID(), registrationNo, transmission, model: shown });
}

/** The member's history is asked for as "cancelled", and holds the trips that have taken place as well. */
const LISTED_AS: Record<string, string> = { completed: 'cancelled' };

/** A page of the member's trips: the next one first, of those in the past the latest. */
function listTrips({ world, me, query }: MemberCall) {
  // A missing, zero or unreadable number falls back to page 1 and 10 rows. Page 2 then holds rows
  // 10 to 19, counted from 0.
  const [page, limit] = [Number(query.page) || 1, Number(query.limit) || 10];
  // Each trip is brought up to date before the filter on status, or one that has just ended would
  // still be listed as accepted.
  const rows = driverTrips(world)
    .filter(({ owner }) => owner === me)
    .map((trip) => bringUpToDate(world, trip))
    .filter(({ status }) => (LISTED_AS[status] ?? status) === query.status)
    .sort((a, b) => a.bookingStartAt.localeCompare(b.bookingStartAt));
  // Reversing has to come before the page is cut; afterwards it would only turn round the rows
  // within one page.
  if (query.status === 'cancelled') rows.reverse();
  return { rows: rows.slice((page - 1) * limit, page * limit) };
}

export const chauffeurRoutes: Route[] = [
  member('getGeofence', 'GET', '/geofence/geofence/search', ({ query }) => {
    const [lat, lng] = [Number(query.lat), Number(query.lng)];
    const area = cityAround({ lat, lng });
    // The category is a list where drivers serve the area, and a single string elsewhere, as in
    // Indonesia.
    const category = servedArea(lat, lng) ? ['korvi', 'vosk'] : 'korvi';
    return { data: area ? [{ id: area.id, category }] : [] };
  }),

  member('getWMPricing', 'POST', '/vosk/booking/getPrice', (call) =>
    priceOf(askedHours(call.body), askedPromo(call)),
  ),
  member('postWMBooking', 'POST', '/vosk/booking', (call) => bringUpToDate(call.world, bookDriver(call))),
  member('getWMBooking', 'GET', '/vosk/booking', listTrips),
  member('cancelWMBooking', 'POST', '/vosk/booking/:id/cancel', cancelDriver),
  member('getLocationStreamHistory', 'GET', '/location-stream/v1/location', ({ world, me, query }) => {
    const trip = driverTrips(world).find(({ owner, jobId }) => owner === me && `${jobId}` === query.jobId);
    const [longitude, latitude] = trip?.pickupAddress.geo?.coordinates ?? [];
    // Until the driver has set out the answer is an empty list; from then on it holds the pick-up
    // point.
    const isKnown = trip?.isDriverUnderWay && longitude !== undefined && latitude !== undefined;
    return { data: isKnown ? [{ longitude, latitude }] : [] };
  }),

  member('getWMCar', 'GET', '/car/car', ({ world, me }) => ({
    rows: serviceCarsOf(world, me).filter(({ deletedAt }) => !deletedAt),
  })),
  member('postWMCar', 'POST', '/car/car', addCar),
  member('deleteWMCar', 'DELETE', '/car/car/:id', ({ world, me, params }) => {
    const gone = found(
      serviceCarsOf(world, me).find(({ id }) => String(id) === params.id),
      'Car',
    );
    // The car is marked and not removed. Marked cars are passed over in the list, in bookings and
    // in the check for repeats, so the same number plate can be registered again.
    gone.deletedAt = world.clock.in(0);
  }),
];
