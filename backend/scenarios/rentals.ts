/*
 * Gives Aina, Putri and Ling rentals in different states, from an unpaid booking to a finished
 * trip with reviews. Current and coming trips go through the real checkout by way of rent(), while
 * past ones and Ling's are written straight into the world and get inspections. Everything here
 * looks up what earlier seeds left behind: cars by model name, payment methods, addresses and
 * reviews. Those must therefore be in place before seedRentals runs.
 */
import type { BookingInspection, BookingStatus, InspectionMediaKind, Media } from 'App/services/records';
import { NOTED_DAYS } from '../availability';
import { addBooking, type Booking } from '../booking';
import { isListed, type ListedCar } from '../car';
import { book } from '../checkout';
import { nextId } from '../inspections';
import type { Member } from '../member';
import { purseOf } from '../paymentMethods';
import { paymentOf, settle } from '../payments';
import { insidePicture } from '../pictures';
import { reviews } from '../reviews';
import { HOUR } from '../server/clock';
import type { World } from '../server/world';

type People = Record<'aina' | 'putri' | 'ling', Member>;

/** The next half hour begins the trips of today. */
const soon = ({ clock }: World) =>
  new Date(Math.floor(Date.parse(clock.in(HOUR)) / (HOUR / 2)) * (HOUR / 2)).toISOString();

/**
 * Takes the first listed car of that model. It throws when there is none, so a renamed model stops
 * the seeding instead of leaving a rental out.
 */
const carNamed = (world: World, name: string): ListedCar => {
  const car = world.cars.filter(isListed).find(({ model }) => model.name === name);
  if (!car) throw new Error(`No ${name}`);
  return car;
};

/** Booked as a guest does it, paid with their first card, and then in that state. Day 0 ends tomorrow at ten. */
function rent(
  world: World,
  me: Member,
  [name, day, status]: readonly [car: string, day: number, status?: BookingStatus],
  wish: object = {},
): Booking {
  const { clock } = world;
  const { uuid, country } = carNamed(world, name);
  // Day 6 runs from 9:00 in six days until 10:00 on the seventh. Day 0 starts at an hour from now,
  // rounded down to the half hour: at 10:10 that is 11:00.
  const period = {
    requestStartAt: day === 0 ? soon(world) : clock.at(country, day, 9),
    requestEndAt: clock.at(country, day + 1, 10),
  };
  // The first method is a card only because cards were added before the wallet.
  const paymentMethodId = purseOf(world, me).methods[0]?.id;
  const pay = { paymentType: 'credit-card', paymentMethodId, insurancePackage: 'basic-protection' };
  // The wish comes last, so it can replace the payment type and add delivery or driver to the
  // standard body.
  const body = { listingUUID: uuid, ...period, ...pay, ...wish };
  const booking = book({ world, me, headers: {}, body });
  // Leaves before the payment is settled, so the booking stays unpaid.
  if (status === 'processing') return booking;
  const payment = paymentOf(world, booking);
  if (payment) settle(payment);
  // Set after settling, so the wanted state has the last word; without one the booking keeps the
  // state that checkout and payment gave it.
  if (status) booking.status = status;
  return booking;
}

type Inspected = Pick<BookingInspection, 'type' | 'status' | 'mileage'> & Partial<BookingInspection>;

/**
 * Adds an inspection to the booking's own list, with photos borrowed from the car's listing.
 */
function inspect(world: World, { id: bookingId, car, bookingInspection }: Booking, more: Inspected): void {
  const id = nextId(world);
  // Outside photos alone; the dashboard picture is added separately for the odometer.
  const sides = (car.listingMedia ?? []).filter(({ type }) => type === 'exterior').map(({ media }) => media);
  const [first] = sides;
  const odometer = insidePicture('dashboard');
  // Pick-up photos are filed as "covers", those of any other type as "return".
  const all = more.type === 'start' ? 'covers' : 'return';
  // Sides, then one photo per damage, then the odometer. Six sides and one damage make eight
  // photos, whose ids end in -1 to -8. Damage photos reuse the first side, which is undefined for
  // a car without outside photos.
  const photos: [InspectionMediaKind, Media | undefined][] = [
    ...sides.map((media): [InspectionMediaKind, Media] => [all, media]),
    ...(more.damages ?? []).map(({ side }): [InspectionMediaKind, Media | undefined] => [side, first]),
    ['odometer', { id: odometer, url: odometer }],
  ];
  const inspectionMedia = photos.map(([type, media], index) => ({ id: `${id}-${index + 1}`, type, media }));
  // The caller's fields are spread last and so replace the empty damages and condition.
  bookingInspection.push({ ...{ id, bookingId, inspectionMedia, damages: [], condition: '' }, ...more });
}

/** A trip that has ended so many days ago, with the photos of its pick-up and return. */
function pastTrip(world: World, guest: Member, name: string, [from, to]: [number, number]): Booking {
  const car = carNamed(world, name);
  const requestStartAt = world.clock.at(car.country, -from, 9);
  const requestEndAt = world.clock.at(car.country, -to, 18);
  const ends = { bookingStartAt: requestStartAt, bookingEndAt: requestEndAt };
  const booking = addBooking(world, {
    ...{ guest, car, status: 'completed', requestStartAt, requestEndAt, ...ends },
  });
  // Pick-up before return, with the mileage growing from 41,280 to 41,562: a trip of 282 km.
  inspect(world, booking, { type: 'start', status: 'accepted', mileage: 41_280 });
  inspect(world, booking, { type: 'end', status: 'accepted', mileage: 41_562 });
  return booking;
}

/**
 * One of each kind for Aina, and for Putri with a driver and with a delivery. A car can be picked up now; Ling has just
 * photographed another one of Farid's, who has to agree.
 */
export function seedRentals(world: World, { aina, putri, ling }: People): void {
  // Taken from the availability rules and not written as a number, so these bookings stay on the
  // day that is noted for them.
  const { ownBooking } = NOTED_DAYS;
  rent(world, aina, ['Myvi', 0]);
  rent(world, aina, ['Vios', ownBooking]);
  rent(world, aina, ['Axia', 27, 'processing'], { paymentType: 'dodi' });
  // rent() returns the booking itself, so the reason can be set on it afterwards.
  rent(world, aina, ['X70', 6, 'pending_refund']).reason = 'Car maintenance';
  pastTrip(world, aina, 'Alza', [9, 8]);
  // Ended 18 days ago, one day before the date of the reviews it is given below.
  const reviewed = pastTrip(world, aina, 'Myvi', [20, 18]);
  // Finds the reviews that Aina wrote or received. Each is stored under its writer's role, so
  // there is room for one by the renter and one by the host, and the row gets the booking in
  // return.
  for (const row of reviews(world).filter(({ from, about }) => from === aina || about === aina)) {
    const { writtenBy, rating, review, createdAt } = row;
    reviewed.reviews[writtenBy] = { rating, review, createdAt };
    row.booking = reviewed;
  }

  // Needs the addresses from the money seed; without them both ids would be undefined.
  const [home, office] = putri.addresses.map(({ id }) => id);
  const way = { pickupAddress: home, dropOffAddress: office };
  const driver = { deliveryId: { type: 'with-driver', ...way }, driverDuration: 12 };
  const delivery = { deliveryId: { type: 'with-delivery', pickupAddress: home } };
  rent(world, putri, ['Avanza', 0], driver);
  rent(world, putri, ['Avanza', ownBooking], delivery);
  // The wish replaces the payment type and names the bank, while the rest of the standard body
  // stays.
  rent(world, putri, ['Brio', 27, 'processing'], { paymentType: 'virtual-account', virtualBankCode: 'BCA' });
  rent(world, putri, ['Innova Zenix', 6, 'pending_refund']).reason = 'Car maintenance';
  pastTrip(world, putri, 'Ertiga', [9, 8]);

  const car = carNamed(world, '420i');
  const period = { requestStartAt: soon(world), requestEndAt: world.clock.at('MY', 1, 8) };
  // Written directly and not through rent(), since Ling has no payment method with which to check
  // out.
  const waiting = addBooking(world, { guest: ling, car, status: 'waiting_for_inspection', ...period });
  // The damage names the side "front", for which inspect() adds a photo of that kind. The
  // inspection stays pending until the host agrees.
  inspect(world, waiting, {
    ...{ type: 'start', status: 'pending', mileage: 18_904 },
    damages: [{ slug: 'front-bumper', side: 'front', label: 'Bumper' }],
    condition: 'A short scratch under the left lamp',
  });
}
