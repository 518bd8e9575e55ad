/** @jest-environment node */
import { HOUR, MINUTE } from 'backend/base/clock';
import { cars, type ListedCar } from 'backend/car/cars';
import { issuePromo, redeem } from 'backend/checkout/promos';
import { methodsOf } from 'backend/payments/methods';
import { places } from 'backend/place/places';
import { canBeAskedFor } from 'backend/rentals/availability';
import { addBooking, bookings } from 'backend/rentals/bookings';
import { headersOf, ownServer, send } from 'backend/server/testing';
import type { TestWorld as World } from 'backend/server/world';
import { balanceOf } from 'backend/wallet/wallet';

const server = ownServer();

/**
 * A name that is not among the places gives an address without a position, so a misspelt one shows
 * up as a 422 from the booking.
 */
const at = (name: string) => ({ geo: places.find((place) => place.name === name)?.geo });

/** The end is counted from the start: with the clock moving on meanwhile, a third hour would be charged. */
const twoHoursFrom = (start: string) =>
  [start, new Date(Date.parse(start) + 2 * HOUR).toISOString()] as const;

/** Books a driver for one of Farid's listed cars, from three hours from now on, and pays from his wallet. */
async function book(wish: object = {}, known?: string) {
  const { world } = server();
  const farid = world.member('farid@korvi.test');
  // At some hours of the day, seeded guests have all cars that Farid lists.
  if (!known) bookings(world).splice(0);
  // Four hours ahead is outside the last three, in which cancelling costs a fee, so a test that
  // cancels at once can expect all the money back.
  const requested = { requestStartAt: world.clock.in(4 * HOUR), requestEndAt: world.clock.in(6 * HOUR) };
  const isFreeNow = (one: object) => canBeAskedFor(world, one as ListedCar, requested);
  // A known car is taken even when it is busy, so that the server has to refuse it. If no car
  // fits, the empty object leaves carId undefined and the booking answers 404.
  const car = (cars(world).find(
    (one) => one.host === farid && (known ? one.uuid === known : isFreeNow(one)),
  ) ?? {}) as ListedCar;
  const wallet = methodsOf(world, farid).find(({ type }) => type === 'wallet');
  const [bookingStartAt, bookingEndAt] = twoHoursFrom(world.clock.in(4 * HOUR));
  const trip = { pickupAddress: at('KLCC'), dropoffAddress: at('Damansara'), bookingStartAt, bookingEndAt };
  const pay = { paymentType: 'wallet', paymentMethodId: wallet?.id, promoCode: '' };
  const headers = await headersOf('farid');
  // The wish is spread last, so a test can replace any field, be it the car, the times or the way
  // of paying.
  const body = { carId: car.uuid, isListed: true, ...trip, ...pay, ...wish };
  const answer = await send('POST /vosk/booking', body, headers);
  const list = (status: string) =>
    send(`GET /vosk/booking?page=1&limit=10&status=${status}`, undefined, headers);
  return {
    ...answer,
    car,
    farid,
    headers,
    list,
    period: { requestStartAt: bookingStartAt, requestEndAt: bookingEndAt },
  };
}

test('a paid driver comes, keeps the car from guests, and can be called off for the money', async () => {
  const { world } = server();
  const before = balanceOf(world, world.member('farid@korvi.test')).myr;
  const { body, car, farid, headers, list, period } = await book();
  // Two hours at 22.75 make 45.50. The wallet is charged within the request, so the trip is
  // accepted in the first answer.
  expect(body).toMatchObject({ status: 'accepted', netAmount: 45.5 });
  expect(balanceOf(world, farid).myr).toBe(before - 45.5);
  expect(canBeAskedFor(world, car, period)).toBe(false);
  // Books the same car for the same hours, which meets the accepted trip. Passing the uuid also
  // keeps book from emptying the list of rentals.
  expect((await book({}, car.uuid)).status).toBe(409);
  const guest = world.member('ling@korvi.test');
  // The rental is added directly, because a guest's own request would be refused by now. That
  // leaves the host's acceptance as the step that must notice the driver.
  const { id } = addBooking(world, { guest, car, status: 'requested', ...period });
  const yes = await send('PATCH /core/v1/reservation', { id, status: 'accepted' }, headers);
  expect(yes.body.message).toMatch(/^You have a driver for this car/);
  expect((await list('accepted')).body.rows).toMatchObject([{ id: body.id }]);

  expect((await send(`POST /vosk/booking/${body.id}/cancel`, { reason: 'Wrong car' }, headers)).status).toBe(
    204,
  );
  expect((await list('cancelled')).body.rows).toMatchObject([{ id: body.id, reason: 'Wrong car' }]);
  // The balance is back to the exact start, which shows that no late fee was kept.
  expect(balanceOf(world, farid).myr).toBe(before);
});

test('a driver is assigned shortly before the start, and none can be called off after it', async () => {
  const { world } = server();
  const { body, headers, list } = await book();
  expect((await list('accepted')).body.rows[0].voskJob).toBeUndefined();
  // This leaves 30 minutes to the start, inside the 45 minutes in which a driver is assigned.
  // Before it, four hours were left and no driver was shown.
  world.clock.advance(4 * HOUR - 30 * MINUTE);
  expect((await list('accepted')).body.rows[0].voskJob.chauffer.displayName).toBe('Ravi');
  // Now the trip began 30 minutes ago and still has an hour and a half to go, so it is the passed
  // start, not a completed status, that forbids cancelling.
  world.clock.advance(HOUR);
  expect((await send(`POST /vosk/booking/${body.id}/cancel`, { reason: '' }, headers)).status).toBe(409);
});

/** Farid's own, once he has typed its code. */
const promoFor = (world: World, code: string) =>
  redeem(world, world.member('farid@korvi.test'), 'MY', code).id;

// Each wish is a function because cars and promos can only be looked up once the test has its
// world.
test.each([
  ['leads into another area', 422, () => ({ dropoffAddress: at('Gurney Plaza') })],
  ['has no place', 422, () => ({ pickupAddress: {} })],
  ['has begun', 422, () => ({ bookingStartAt: '2020-01-01T00:00:00.000Z' })],
  [
    "is in somebody else's car",
    404,
    (world: World) => ({
      carId: cars(world).find(({ host }) => host !== world.member('farid@korvi.test'))?.uuid,
    }),
  ],
  [
    'is paid for with a promo for cars',
    422,
    (world: World) => ({ userPromoId: promoFor(world, 'WEEKEND10') }),
  ],
])('nobody pays for a trip that %s', async (_, status, wish) => {
  const answer = await book(wish(server().world));
  expect(answer.status).toBe(status);
  expect((await answer.list('accepted')).body.rows).toEqual([]);
});

test('a promo for drivers lowers the price of one trip, and is not lost with a trip that was left unpaid', async () => {
  const userPromoId = promoFor(server().world, 'DRIVEME20');
  // This way of paying does not end at once, so the trip stays in processing and holds the promo.
  const unpaid = await book({ userPromoId, paymentType: 'dodi', paymentMethodId: null });
  expect(unpaid.body.status).toBe('processing');
  // The same promo works again because the new booking drops the unpaid trip: 45.50 less 20 is
  // 25.50.
  expect((await book({ userPromoId })).body).toMatchObject({ grossAmount: 45.5, netAmount: 25.5 });
  // The promo now belongs to an accepted trip, which does not give way.
  expect((await book({ userPromoId })).status).toBe(422);
});

test('a trip that a promo makes free is booked without any means of payment', async () => {
  const { world } = server();
  const farid = world.member('farid@korvi.test');
  // All of the 45.50 is taken off, so no payment is started and the trip is accepted at once,
  // although no payment method is sent.
  const terms = { code: 'FREE', name: 'Free', description: '', percent: 100 };
  issuePromo(world, farid, { country: 'MY', appName: 'wheelmate', ...terms });
  // Issuing the promo is not enough: promoFor redeems its code for Farid and yields the id that
  // the booking needs.
  const free = await book({ userPromoId: promoFor(world, 'FREE'), paymentMethodId: null });
  expect(free.body).toMatchObject({ status: 'accepted', netAmount: 0 });
});
