/*
 * Gives one seeded member a registered car and a few trips with a driver. Start times are offsets
 * in milliseconds from the world's clock, so the trips keep their place in past and future
 * whenever the seed runs. Prices come from the same function as real bookings, but no payment is
 * attached.
 */
import type { BookingAddress, ServiceCar } from 'App/services/records/chauffeur';
import { HOUR, MINUTE } from 'backend/base/clock';
import { idOf } from 'backend/base/ids';
import type { World } from 'backend/base/world';
import type { People } from 'backend/person/seed';
import { places } from 'backend/place/places';
import { priceOf, serviceCarsOf } from './booking';
import { type DriverTrip, driverTrips } from './trips';

const CAR: ServiceCar = {
  id: idOf('WYN 4821'),
  registrationNo: 'WYN 4821',
  transmission: 'auto',
  model: { name: 'City 1.5 V', brand: { name: 'Honda', slug: 'honda', type: 'car' } },
};

function addressOf(name: string): BookingAddress {
  // The address lines and the region are taken out because a booking's address spells these keys
  // differently; the rest is passed on unchanged.
  const { addressLine1, addressLine2, stateRegionProvince, ...place } =
    places.find((known) => known.name === name) ?? {};
  return { ...place, addressLine_1: addressLine1, addressLine_2: addressLine2, region: stateRegionProvince };
}

type Row = readonly [from: string, to: string, startsIn: number, hours: number, more?: Partial<DriverTrip>];

const TRIPS: Row[] = [
  ['KLCC', 'Damansara', -20 * MINUTE, 1],
  ['Bangsar Village', 'Sunway Pyramid', 50 * HOUR, 3],
  ['KL Sentral', 'KLCC', -200 * HOUR, 2, { status: 'cancelled', reason: 'Wrong booking time' }],
];

/** Aina's driver is on the way, another one comes in two days, and one she has called off. */
export function seedDriverTrips(world: World, { aina }: People): void {
  // A copy is stored, because deleting a car writes deletedAt on the object in the list, and the
  // trips below share CAR itself.
  serviceCarsOf(world, aina).push({ ...CAR });
  TRIPS.forEach(([from, to, startsIn, hours, more], index) => {
    // The first trip began 20 minutes ago and lasts an hour, so it is under way and gets its
    // driver as soon as it is looked at.
    const [bookingStartAt, bookingEndAt] = [
      world.clock.in(startsIn),
      world.clock.in(startsIn + hours * HOUR),
    ];
    const id = idOf(`${from} ${to}`);
    // The row's extra fields come last and override the accepted status. Without them, the trip of
    // 200 hours ago would turn into a completed one.
    driverTrips(world).push({
      id,
      refNo: `WM${id.slice(0, 6).toUpperCase()}`,
      status: 'accepted',
      owner: aina,
      bookingStartAt,
      bookingEndAt,
      carId: CAR.id,
      car: CAR,
      jobId: 12_345 + index,
      pickupAddress: addressOf(from),
      dropoffAddress: addressOf(to),
      ...priceOf({ requestStartAt: bookingStartAt, requestEndAt: bookingEndAt }),
      ...more,
    });
  });
}
