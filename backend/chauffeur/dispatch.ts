import type { WheelMateBooking } from 'App/services/records/chauffeur';
import { MINUTE } from 'backend/base/clock';
import type { World } from 'backend/base/world';
import { personPicture } from 'backend/person/portraits';
import { directionsOf, wayBetween } from 'backend/place/ways';
import type { DriverTrip } from './trips';

/** How long before a trip its driver is known. */
const ASSIGNED_BEFORE = 45 * MINUTE;

const DRIVER = {
  displayName: 'Ravi',
  profilePic: personPicture('ravi'),
  phoneCountryCode: '+60',
  phoneNumber: '123450987',
};

/** Milliseconds between two messages about where the driver is. */
const REPORT_EVERY = 3000;

/** Degrees from the pick-up to where the driver sets out: about three kilometres. */
const FIRST_DISTANCE = 0.02;

/** Tells the member's phone again and again where the driver is, until the trip has ended. */
function driveToPickup(world: World, trip: DriverTrip): void {
  const { coordinates } = trip.pickupAddress.geo ?? {};
  if (trip.isDriverUnderWay || !coordinates) return;
  trip.isDriverUnderWay = true;
  const [lng, lat] = coordinates;
  const way = wayBetween([lng - FIRST_DISTANCE, lat + FIRST_DISTANCE], coordinates);
  const report = () => {
    const [spot] = way;
    if (!spot || bringUpToDate(world, trip).status !== 'accepted') return;
    const [longitude, latitude] = spot;
    const update = { direction: directionsOf(way), location: { latitude, longitude } };
    world.emit(trip.owner.user.uuid, String(trip.jobId), update);
    if (way.length > 1) way.shift();
    world.later(REPORT_EVERY, report);
  };
  world.later(REPORT_EVERY, report);
}

/** A trip as its member sees it now: some time before the start it gets a driver, and after the end it is completed. */
export function bringUpToDate(world: World, trip: DriverTrip): WheelMateBooking {
  const now = world.clock.now().getTime();
  if (trip.status === 'accepted' && Date.parse(trip.bookingEndAt) <= now) trip.status = 'completed';
  const isAssigned = Date.parse(trip.bookingStartAt) - ASSIGNED_BEFORE <= now;
  if (trip.status === 'accepted' && isAssigned) {
    trip.voskJob ??= { id: trip.jobId, chauffer: DRIVER };
    driveToPickup(world, trip);
  }
  const { owner, carId, promoId, jobId, isDriverUnderWay, ...record } = trip;
  return record;
}
