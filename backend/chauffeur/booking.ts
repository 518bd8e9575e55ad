/*
 * Prices, books and cancels trips with a driver for a member's own car. A booking passes its
 * checks on hours, places, promo and car before any charge; then the trip is stored, and the end
 * of its payment accepts it or drops it. Cancelling keeps the trip in the list with a new status,
 * while dropping takes it out, and both return money the same way. Registered cars, trips and
 * payments all hang on the world, so each function needs the one from the call.
 */
import type { Id, Period } from 'App/services/records';
import type { BookingAddress, ServiceCar, WheelMatePrice } from 'App/services/records/chauffeur';
import { randomInt, randomUUID } from 'node:crypto';
import { HOUR, periodOf } from 'backend/base/clock';
import { toCents } from 'backend/base/money';
import { found, refuse, shortText } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import { cars } from 'backend/car/cars';
import { type HeldPromo, promoOf } from 'backend/checkout/promos';
import { payFor, payments, refund, settle, startPayment } from 'backend/payments/payments';
import type { Member } from 'backend/person/members';
import type { MemberCall } from 'backend/person/signIns';
import { cityAround } from 'backend/place/cities';
import { isFree } from 'backend/rentals/availability';
import { type DriverTrip, driverTrips, tripsWith } from './trips';

/** What a driver for the member's own car costs, in ringgit. */
const AN_HOUR = 22.75;

/** Cars that members have registered for trips with a driver, by the member's uuid. */
const serviceCars = stateOf(() => new Map<string, ServiceCar[]>());

export function serviceCarsOf(world: World, { user }: Member): ServiceCar[] {
  const own = serviceCars(world).get(user.uuid) ?? [];
  // A new list is stored at once, because callers push into what they get. Otherwise a member's
  // first car would land in an array that nobody keeps.
  serviceCars(world).set(user.uuid, own);
  return own;
}

export function askedHours({ bookingStartAt, bookingEndAt }: Record<string, unknown>): Period {
  const period = periodOf(bookingStartAt, bookingEndAt);
  if (!period) throw refuse(422, 'Something is missing', { errors: ['bookingStartAt', 'bookingEndAt'] });
  return period;
}

export function askedPromo({ world, me, body }: Pick<MemberCall, 'world' | 'me' | 'body'>) {
  const { userPromoId } = body;
  if (userPromoId === undefined || userPromoId === null) return undefined;
  const promo = promoOf(world, me, userPromoId as Id);
  // An unknown promo and one meant for another service are refused alike.
  if (promo?.appName === 'wheelmate') return promo;
  throw refuse(422, 'This promo cannot be used for this trip', { errors: ['userPromoId'] });
}

export function priceOf({ requestStartAt, requestEndAt }: Period, promo?: HeldPromo): WheelMatePrice {
  // Each hour begun counts in full, and one hour is the least: 2 hours and 10 minutes are charged
  // as 3 hours, which is 68.25.
  const hours = Math.max(1, Math.ceil((Date.parse(requestEndAt) - Date.parse(requestStartAt)) / HOUR));
  const grossAmount = toCents(hours * AN_HOUR);
  const { percent = 0, amount = 0 } = promo ?? {};
  // The percentage and the fixed amount add up, but the discount stops at the full price, so the
  // net amount cannot fall below zero. With 20 ringgit off, 45.50 becomes 25.50.
  const discount = Math.min(grossAmount, toCents((grossAmount * percent) / 100 + amount));
  const bookingLine = [{ slug: 'rental-fee', amount: grossAmount }];
  if (promo) bookingLine.push({ slug: 'discount-fee', amount: discount });
  return { grossAmount, netAmount: toCents(grossAmount - discount), bookingLine };
}

/** The area whose drivers serve a place. There are none in Indonesia. */
export function servedArea(lat: number, lng: number) {
  const area = cityAround({ lat, lng });
  return area?.country === 'MY' ? area : undefined;
}

/**
 * Coordinates are stored longitude first, and servedArea takes latitude first. An address without
 * a place gives no area, which the booking refuses.
 */
const areaOf = ({ geo }: BookingAddress) => geo && servedArea(geo.coordinates[1], geo.coordinates[0]);

/** The car that is to be driven: one that the member has listed, or one that they have registered for this. */
function askedCar({ world, me, body }: MemberCall): Pick<DriverTrip, 'car' | 'carId'> {
  // Both sides become strings, so that an id sent as a number still matches its text form.
  const isAsked = ({ id }: { id: Id }) => String(id) === String(body.carId);
  if (!body.isListed) {
    const car = found(
      serviceCarsOf(world, me).find((own) => isAsked(own) && !own.deletedAt),
      'Car',
    );
    return { carId: car.id, car };
  }
  // Requiring the member to be the host means that somebody else's car is answered just like one
  // that does not exist.
  const listed = found(
    cars(world).find(({ uuid, host }) => host === me && isAsked({ id: uuid })),
    'Car',
  );
  const { uuid, registrationNo = '', features, model } = listed;
  const { name = '', year, brand } = model ?? {};
  const transmission = features.includes('trans-auto') ? 'auto' : 'manual';
  // A missing year turns into NaN, which `||` replaces with undefined.
  const shown = { name, year: Number(year) || undefined, brand: { name: brand?.name ?? '' } };
  return { carId: uuid, car: { registrationNo, transmission, model: shown } };
}

/** Ends the trip's payment, or gives the money back less a fee. */
function returnMoney(world: World, { id, owner, netAmount, paymentIntentDetail }: DriverTrip, fee = 0): void {
  const payment = payments(world).get(paymentIntentDetail?.uuid ?? '');
  // A trip that cost nothing has no payment, so there is nothing to end or give back.
  if (!payment) return;
  // An open payment is ended before its status is read, so that only money that was really paid is
  // refunded.
  settle(payment, 'The payment was not completed');
  const paid = { id, guest: owner, paymentIntent: payment.intent, netAmount, currency: 'myr' };
  if (payment.intent.status === 'succeeded') refund(world, paid, false, fee);
}

function cancelTrip(world: World, trip: DriverTrip, reason: string, fee?: number): void {
  // The status has to change before the money goes back. If ending the payment calls the trip's
  // onEnd, that drops only trips still in processing, and a cancelled one must stay in the
  // member's history.
  trip.status = 'cancelled';
  trip.reason = reason;
  returnMoney(world, trip, fee);
}

/** Keeps the car for the trip. A trip that the member has not paid for gives way: its payment may have been left. */
function checkCar({ world, body }: MemberCall, carId: Id, period: Period): void {
  const others = tripsWith(world, carId, period);
  // This refusal comes before anything is dropped, so a clash with an accepted trip leaves the
  // other trips as they were.
  if (others.some(({ status }) => status === 'accepted'))
    throw refuse(409, 'You have a driver for this car at that time already', { errors: ['booking_exists'] });
  for (const trip of others) dropTrip(world, trip);
  // Only a listed car can be out with a guest, so a registered one skips this check.
  if (body.isListed && !isFree(world, { uuid: String(carId) }, period))
    throw refuse(409, 'Another guest has the car on these dates', { errors: ['not_available'] });
}

function dropTrip(world: World, trip: DriverTrip): void {
  const all = driverTrips(world);
  // A trip can get here twice, since ending its payment may call onEnd, which drops it again.
  // Without the check, indexOf would give -1 and splice would remove the last trip in the list,
  // perhaps another member's.
  if (all.includes(trip)) all.splice(all.indexOf(trip), 1);
  returnMoney(world, trip);
}

export function bookDriver(call: MemberCall): DriverTrip {
  const { world, me, body } = call;
  const period = askedHours(body);
  // Both are ISO times compared as text, which follows the order of time as long as they are
  // written in the same form.
  if (period.requestStartAt < world.clock.in(0))
    throw refuse(422, 'This pick-up time has passed. Please choose new dates.', {
      errors: ['bookingStartAt'],
    });
  // Object() turns a missing address into an empty object, so it ends in the refusal below and not
  // in a TypeError.
  const [pickupAddress, dropoffAddress] = [body.pickupAddress, body.dropoffAddress].map(
    (address) => Object(address) as BookingAddress,
  ) as [BookingAddress, BookingAddress];
  const area = areaOf(pickupAddress);
  // The areas are compared as objects, so this relies on cityAround returning the same object for
  // the same city.
  if (!area || area !== areaOf(dropoffAddress))
    throw refuse(422, 'Our drivers do not serve this trip', { errors: ['dropoffAddress'] });
  const promo = askedPromo(call);
  const { carId, car } = askedCar(call);
  checkCar(call, carId, period);
  const isLeft = (trip: DriverTrip) => trip.promoId === promo?.id && trip.status === 'processing';
  // An unpaid trip that holds this promo gives it up. The test for a promo matters: without one,
  // isLeft would match every unpaid trip that has none. The filter also makes a copy, so dropping
  // trips does not disturb the loop.
  if (promo) for (const trip of driverTrips(world).filter(isLeft)) dropTrip(world, trip);

  const price = priceOf(period, promo);
  const { netAmount } = price;
  const payment =
    netAmount > 0
      ? startPayment(call, { netAmount, currency: 'myr', entity: 'wheelmate-booking' })
      : undefined;
  // A payment that has failed already is refused before a trip exists, so there is none to take
  // back.
  if (payment?.end?.failure) {
    settle(payment, payment.end.failure);
    throw refuse(402, payment.end.failure, { errors: ['payment_failed'] });
  }
  const id = randomUUID();
  const trip: DriverTrip = {
    id,
    refNo: `WM${id.slice(0, 6).toUpperCase()}`,
    status: payment ? 'processing' : 'accepted',
    owner: me,
    bookingStartAt: period.requestStartAt,
    bookingEndAt: period.requestEndAt,
    pickupAddress,
    dropoffAddress,
    carId,
    car,
    ...price,
    promoId: promo?.id,
    jobId: randomInt(10_000, 99_999),
    paymentIntentDetail: payment?.intent,
  };
  driverTrips(world).push(trip);
  if (!payment) return trip;
  // A late failure drops the trip only while it is waiting for its payment; one that was cancelled
  // meanwhile stays in the list.
  const onEnd = (failure?: unknown) => {
    if (!failure) trip.status = 'accepted';
    else if (trip.status === 'processing') dropTrip(world, trip);
  };
  // The callback has to be handed over before the payment is settled below, since it is what turns
  // the trip from processing to accepted.
  payFor(payment, { id, refNo: trip.refNo, name: 'Wheelmate', onEnd });
  // A card or the wallet is charged at once; an e-wallet pays on a page of its own.
  if (payment.end) settle(payment);
  return trip;
}

/** Who cancels in the last three hours pays a tenth of the price. */
const LATE = 3 * HOUR;
const LATE_FEE = 0.1;

export function cancelDriver({ world, me, params, body }: MemberCall): void {
  const trip = found(
    driverTrips(world).find(({ id, owner }) => owner === me && String(id) === params.id),
    'Booking',
  );
  const left = Date.parse(trip.bookingStartAt) - world.clock.now().getTime();
  // At the very moment of the start, with 0 left, a trip can still be cancelled.
  if (left < 0 || (trip.status !== 'accepted' && trip.status !== 'processing'))
    throw refuse(409, 'This booking cannot be cancelled any more', { errors: ['not_cancellable'] });
  // With two hours left, a trip of 45.50 costs 4.55 to cancel. With exactly three hours left it
  // costs nothing.
  const fee = left < LATE ? toCents((trip.netAmount ?? 0) * LATE_FEE) : 0;
  cancelTrip(world, trip, shortText(body, 'reason'), fee);
}
