import type { Id, Period } from 'App/services/records';
import type { WheelMateBooking } from 'App/services/records/chauffeur';
import { stateOf, type World } from 'backend/base/world';
import type { Member } from 'backend/person/members';

/** A member's booking of somebody who drives the member's own car. */
export interface DriverTrip extends WheelMateBooking {
  owner: Member;
  carId: Id;
  promoId?: Id;
  /** Names the events that tell where the driver is. */
  jobId: number;
  isDriverUnderWay?: boolean;
}

export const driverTrips = stateOf((): DriverTrip[] => []);

const HOLDS_A_CAR: readonly string[] = ['processing', 'accepted'];

/** The trips that keep a car, be it listed or not, in the period. */
export const tripsWith = (world: World, carId: Id, { requestStartAt, requestEndAt }: Period) =>
  driverTrips(world).filter(
    (trip) =>
      String(trip.carId) === String(carId) &&
      HOLDS_A_CAR.includes(trip.status) &&
      trip.bookingStartAt < requestEndAt &&
      requestStartAt < trip.bookingEndAt,
  );

/** Whether the promo has paid for a trip with a driver. An unpaid trip gives way when its promo is used again. */
export const isSpentOnDriver = (world: World, promoId: Id) =>
  driverTrips(world).some(
    (trip) => trip.promoId === promoId && !['processing', 'cancelled'].includes(trip.status),
  );
