import type { World } from 'backend/base/world';
import { type ListedCar, listedCars } from 'backend/car/cars';
import type { Member } from 'backend/person/members';
import type { People } from 'backend/person/seed';
import { addBooking, type Booking } from './bookings';
import { saveReview } from './reviews';
import { REVIEWS } from './reviewTexts';

/** Farid has a request to answer, a trip that begins tomorrow, and one that ends today. */
function addRequests(world: World, { farid, ling, kavitha }: People): void {
  const [myvi, city] = listedCars(world).filter(({ host }) => host === farid);
  if (!myvi || !city) return;
  const period = (from: number, to: number) => ({
    requestStartAt: world.clock.at('MY', from, 9),
    requestEndAt: world.clock.at('MY', to, 18),
  });
  const telawi = { name: 'Jalan Telawi 3', addressLine2: 'Bangsar' };
  addBooking(world, {
    guest: kavitha,
    car: myvi,
    status: 'requested',
    ...period(3, 5),
    deliveryAddress: telawi,
    pickupDropoffAddress: [{ type: 'car-drop-off', delivery: telawi }],
  });
  addBooking(world, { guest: ling, car: city, status: 'accepted', ...period(1, 2) });
  const today = period(-1, 0);
  addBooking(world, {
    guest: kavitha,
    car: city,
    status: 'start_driving',
    ...today,
    bookingStartAt: today.requestStartAt,
  });
}

/** Days ago on which a trip began and ended. */
type Trip = readonly [guest: keyof People, from: number, to: number];

/** Past trips by host, so that hosts have earnings to look at. */
const TRIPS: Partial<Record<keyof People, Trip[]>> = {
  farid: [
    ['ling', 4, 3],
    ['kavitha', 38, 35],
    ['ling', 47, 46],
    ['kavitha', 79, 72],
  ],
  kavitha: [['ling', 33, 31]],
  agus: [
    ['wayan', 6, 4],
    ['wayan', 41, 39],
    ['wayan', 70, 66],
  ],
  wayan: [['agus', 52, 49]],
};

/** A trip that began and ended so many days ago. */
export function addPastTrip(
  world: World,
  guest: Member,
  car: ListedCar,
  [from, to]: readonly [from: number, to: number],
): Booking {
  const requestStartAt = world.clock.at(car.country, -from, 9);
  const requestEndAt = world.clock.at(car.country, -to, 18);
  const ends = { bookingStartAt: requestStartAt, bookingEndAt: requestEndAt };
  return addBooking(world, {
    guest,
    car,
    status: 'completed',
    requestStartAt,
    requestEndAt,
    ...ends,
  });
}

function addTrips(world: World, people: People): void {
  for (const [host, trips] of Object.entries(TRIPS) as [keyof People, Trip[]][]) {
    const own = listedCars(world).filter((car) => car.host === people[host]);
    trips.forEach(([guest, from, to], index) => {
      const car = own[index % own.length];
      if (car) addPastTrip(world, people[guest], car, [from, to]);
    });
  }
}

/** A week apart, so that no guest drove two cars at once. The oldest comes first. */
function addReviews(world: World, { nadia, daniel, suresh, rizky, intan }: People): void {
  const guests = { MY: [nadia, daniel, suresh], ID: [rizky, intan] };
  const rows = listedCars(world).flatMap((car) =>
    (REVIEWS[`${car.model.name} ${car.model.year}`] ?? []).map((row) => [car, ...row] as const),
  );
  rows.forEach(([car, rating, review], index) => {
    const daysAgo = 21 + 7 * (rows.length - index);
    const guest = guests[car.country][index % guests[car.country].length] ?? nadia;
    const trip = addPastTrip(world, guest, car, [daysAgo, daysAgo - 2]);
    saveReview(trip, 'renter', { rating, review, createdAt: trip.requestEndAt });
  });
}

/** Izzat gets no booking, so that somebody can use a promo for a first booking. */
export function seedBookings(world: World, people: People): void {
  addRequests(world, people);
  addTrips(world, people);
  addReviews(world, people);
}
