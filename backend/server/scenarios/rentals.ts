import type { BookingInspection, BookingStatus, InspectionMediaKind, Media } from 'App/services/records';
import { HOUR } from 'backend/base/clock';
import type { World } from 'backend/base/world';
import { carNamed } from 'backend/car/seed';
import { NOTED_DAYS } from 'backend/car/seed/addCar';
import { bookCar } from 'backend/checkout/order';
import { nextId } from 'backend/inspection/inspections';
import { methodsOf } from 'backend/payments/methods';
import { paymentOf, settle } from 'backend/payments/payments';
import type { Member } from 'backend/person/members';
import type { People } from 'backend/person/seed';
import { insidePicture } from 'backend/pictures/addresses';
import { addBooking, type Booking } from 'backend/rentals/bookings';
import { saveReview } from 'backend/rentals/reviews';
import { addPastTrip } from 'backend/rentals/seed';

/** When today's trips start: within the next hour, at a full or a half hour. */
const soon = ({ clock }: World) =>
  new Date(Math.floor(Date.parse(clock.in(HOUR)) / (HOUR / 2)) * (HOUR / 2)).toISOString();

/**
 * Books a car as a guest does, pays with the guest's first card, and then sets the status, if one is given. The trip
 * starts on that day from today, and ends the next day at ten.
 */
function rent(
  world: World,
  me: Member,
  [name, day, status]: readonly [car: string, day: number, status?: BookingStatus],
  wish: object = {},
): Booking {
  const { clock } = world;
  const { uuid, country } = carNamed(world, name);
  const period = {
    requestStartAt: day === 0 ? soon(world) : clock.at(country, day, 9),
    requestEndAt: clock.at(country, day + 1, 10),
  };
  const paymentMethodId = methodsOf(world, me)[0]?.id;
  const pay = { paymentType: 'credit-card', paymentMethodId, insurancePackage: 'basic-protection' };
  const body = { listingUUID: uuid, ...period, ...pay, ...wish };
  const booking = bookCar({ world, me, headers: {}, body });
  if (status === 'processing') return booking;
  const payment = paymentOf(world, booking);
  if (payment) settle(payment);
  if (status) booking.status = status;
  return booking;
}

type Inspected = Pick<BookingInspection, 'type' | 'status' | 'mileage'> & Partial<BookingInspection>;

function inspect(world: World, { id: bookingId, car, bookingInspection }: Booking, more: Inspected): void {
  const id = nextId(world);
  const sides = (car.listingMedia ?? []).filter(({ type }) => type === 'exterior').map(({ media }) => media);
  const [first] = sides;
  const odometer = insidePicture('dashboard');
  const all = more.type === 'start' ? 'covers' : 'return';
  const photos: [InspectionMediaKind, Media | undefined][] = [
    ...sides.map((media): [InspectionMediaKind, Media] => [all, media]),
    ...(more.damages ?? []).map(({ side }): [InspectionMediaKind, Media | undefined] => [side, first]),
    ['odometer', { id: odometer, url: odometer }],
  ];
  const inspectionMedia = photos.map(([type, media], index) => ({ id: `${id}-${index + 1}`, type, media }));
  bookingInspection.push({ id, bookingId, inspectionMedia, damages: [], condition: '', ...more });
}

/** A trip that has ended so many days ago, with the photos of its pick-up and return. */
function pastTrip(world: World, guest: Member, name: string, days: [from: number, to: number]): Booking {
  const booking = addPastTrip(world, guest, carNamed(world, name), days);
  inspect(world, booking, { type: 'start', status: 'accepted', mileage: 41_280 });
  inspect(world, booking, { type: 'end', status: 'accepted', mileage: 41_562 });
  return booking;
}

/**
 * Aina and Putri have one booking of each kind, some of Putri's with a driver or a delivery. Both can pick up a car now.
 * Ling has just handed in the photos of a car of Farid's, and waits for his answer.
 */
export function seedRentals(world: World, { aina, putri, ling }: People): void {
  const { ownBooking } = NOTED_DAYS;
  rent(world, aina, ['Myvi', 0]);
  rent(world, aina, ['Vios', ownBooking]);
  rent(world, aina, ['Axia', 27, 'processing'], { paymentType: 'dodi' });
  rent(world, aina, ['X70', 6, 'pending_refund']).reason = 'Car maintenance';
  pastTrip(world, aina, 'Alza', [9, 8]);
  const reviewed = pastTrip(world, aina, 'Myvi', [20, 18]);
  const five = { rating: 5, createdAt: reviewed.requestEndAt };
  const thanks = 'Clean car, full tank, and Farid walked me through everything.';
  saveReview(reviewed, 'renter', { ...five, review: thanks });
  saveReview(reviewed, 'host', { ...five, review: 'On time and very careful. Welcome back any day.' });

  const [home, office] = putri.addresses.map(({ id }) => id);
  const way = { pickupAddress: home, dropOffAddress: office };
  const driver = { deliveryId: { type: 'with-driver', ...way }, driverDuration: 12 };
  const delivery = { deliveryId: { type: 'with-delivery', pickupAddress: home } };
  rent(world, putri, ['Avanza', 0], driver);
  rent(world, putri, ['Avanza', ownBooking], delivery);
  rent(world, putri, ['Brio', 27, 'processing'], { paymentType: 'virtual-account', virtualBankCode: 'BCA' });
  rent(world, putri, ['Innova Zenix', 6, 'pending_refund']).reason = 'Car maintenance';
  pastTrip(world, putri, 'Ertiga', [9, 8]);

  const car = carNamed(world, '420i');
  const period = { requestStartAt: soon(world), requestEndAt: world.clock.at('MY', 1, 8) };
  const waiting = addBooking(world, { guest: ling, car, status: 'waiting_for_inspection', ...period });
  inspect(world, waiting, {
    type: 'start',
    status: 'pending',
    mileage: 18_904,
    damages: [{ slug: 'front-bumper', side: 'front', label: 'Bumper' }],
    condition: 'A short scratch under the left lamp',
  });
}
