/*
 * Builds the home feed and the list of things that await the member, and joins their routes with
 * those for banners and app start. For the pending actions, the member's bookings are fetched once
 * as guest and once as host, then sorted into groups by status and start. A group with nothing in
 * it adds no entry.
 */
import type { HomeFeed, PendingAction, PendingActions } from 'App/services/records';
import { DAY } from 'backend/base/clock';
import { bookmarkedCars, listingFor } from 'backend/car/cars';
import { driverTrips } from 'backend/chauffeur/trips';
import { type MemberCall, member } from 'backend/person/signIns';
import {
  type Booking,
  bookingRecord,
  bookingsAs,
  byStart,
  reservationRecord,
} from 'backend/rentals/bookings';
import { collectionsFor } from 'backend/search/collections';
import { carsNear } from 'backend/search/search';
import { version } from '../../package.json';
import { bannerRoutes, bannersIn } from './banners';
import { startRoutes } from './start';

const POPULAR = 6;

function home(call: MemberCall): HomeFeed {
  const { world, me, country } = call;
  // Cars are cut to the first POPULAR before listingFor(me) maps them, so just those few are
  // turned into listings.
  return {
    marketingBanners: bannersIn(country),
    collections: collectionsFor(call),
    popularCars: carsNear(call).slice(0, POPULAR).map(listingFor(me)),
    bookmarkCars: bookmarkedCars(world, me),
  };
}

const DRIVING: Booking['status'][] = ['start_driving', 'waiting_for_inspection', 'return_car', 'active'];

function pendingActions(call: MemberCall): PendingActions {
  const { world } = call;
  const tomorrow = world.clock.in(DAY);
  // There is no lower bound: an accepted booking whose start has passed still counts. One that
  // starts exactly DAY from now does not yet.
  const startsSoon = ({ status, requestStartAt }: Booking) =>
    status === 'accepted' && requestStartAt < tomorrow;
  // Asks for no more than a status, so it serves both bookings and driver trips.
  const isUnpaid = ({ status }: { status: string }) => status === 'processing';
  const isDriving = ({ status }: Booking) => DRIVING.includes(status);
  const mine = bookingsAs('guest', call);
  const hosted = bookingsAs('host', call);
  // A guest action carries a single record and is left out when there is no booking.
  const forGuest = (type: string, booking: Booking | undefined): PendingAction[] =>
    booking ? [{ userType: 'guest', type, data: bookingRecord(booking) }] : [];
  // A host action carries a list of reservations and is left out when that list is empty.
  const forHost = (type: string, some: Booking[]): PendingAction[] =>
    some.length ? [{ userType: 'host', type, data: some.map(reservationRecord) }] : [];
  // The order of the spreads is the order of the actions in the answer: the guest's first, then
  // the host's. Unpaid bookings and driver trips together yield at most one entry, without data.
  return {
    latestAppVersion: version,
    pendingActions: [
      ...forGuest('upcomingBooking', mine.find(startsSoon)),
      // The latest to begin: an earlier one may never have been ended.
      ...forGuest('activeBooking', mine.filter(isDriving).sort(byStart).at(-1)),
      ...(mine.some(isUnpaid) || driverTrips(world).some((trip) => trip.owner === call.me && isUnpaid(trip))
        ? [{ userType: 'guest' as const, type: 'pendingPaymentBooking' }]
        : []),
      ...forHost('upcomingBookings', hosted.filter(startsSoon)),
      ...forHost(
        'bookingRequests',
        hosted.filter(({ status }) => status === 'requested'),
      ),
      ...forHost('activeBookings', hosted.filter(isDriving)),
    ],
  };
}

export const homeRoutes = [
  member('home', 'GET', '/core/v1/home', home),
  member('pendingActions', 'GET', '/core/v1/pending-actions', pendingActions),
  ...bannerRoutes,
  ...startRoutes,
];
