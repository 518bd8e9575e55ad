/** @jest-environment node */

import { carNamed } from 'backend/car/seed';
import { heldPromos, redeem } from 'backend/checkout/promos';
import { DECLINED_CARD, methodsOf } from 'backend/payments/methods';
import { payments } from 'backend/payments/payments';
import { bearer, headersOf, LOGIN, ownServer, send, signIn } from 'backend/server/testing';
import { balanceOf, changeBalance } from 'backend/wallet/wallet';
import { addBooking, type Booking, bookings, bookingsNow } from './bookings';

/**
 * Takes bookings through their whole life by way of the server's routes: price, payment, refusal,
 * cancellation, expiry and what each side may see. `as` signs a person in and returns a function
 * that sends requests for them, `wish` builds the order, and `settle` and `onPage` answer in place
 * of the payment provider and the payer. Tests also reach into the server's world to prepare
 * records, and move its clock instead of waiting for deadlines.
 */
const server = ownServer();

/**
 * The names are the first part of the seeded e-mail addresses. The country goes into the request
 * header and decides in which local time a trip starts.
 */
const PEOPLE = { aina: 'MY', putri: 'ID', farid: 'MY', kavitha: 'MY', agus: 'ID' } as const;
type Name = keyof typeof PEOPLE;

const memberNamed = (name: Name) => server().world.member(`${name}@korvi.test`);

/**
 * Only the first space is replaced, so "POST booking/request" is sent as "POST
 * /core/v1/booking/request".
 */
async function as(name: Name) {
  const headers = { ...(await headersOf(name)), 'x-country-code': PEOPLE[name] };
  return (request: string, body?: object) => send(request.replace(' ', ' /core/v1/'), body, headers);
}

/** Two days from ten to ten. */
function wish(name: Name, model: string, more: object = {}) {
  // `more` is spread last, so a test can replace the car or the times as well as add fields, as
  // the case with a pick-up in the past does.
  const { world } = server();
  const at = (day: number) => world.clock.at(PEOPLE[name], day, 10);
  return { listingUUID: carNamed(world, model).uuid, requestStartAt: at(10), requestEndAt: at(12), ...more };
}

const addressOf = (name: Name, index = 0) => memberNamed(name).addresses[index]?.id;

/**
 * Keyed by slug, so that the order of the lines does not matter to the tests.
 */
const linesOf = ({ bookingLines }: { bookingLines: { slug: string; amount: number }[] }) =>
  Object.fromEntries(bookingLines.map(({ slug, amount }) => [slug, amount]));

/**
 * Two days at 110. A promo leaves this line as it is and lowers only the total, here to 110 with
 * half off.
 */
const MYVI = { 'rental-fee': 220 };
const AVANZA = { 'rental-fee': 700_000 };

// The choices are functions, so that addresses are looked up while a test runs and not when the
// table is built. With both ways of transport the total is 220 + 15 + 15 = 250, because a discount
// fee replaces the full fee of 25 although both are listed. The silver plan is 40 per cent of rent
// and driver: 0.4 × (700,000 + 350,000) = 420,000, which makes 1,470,000 in all.
test.each([
  ['aina', 'Myvi', () => ({ insurancePackage: 'basic-protection' }), 220, { ...MYVI, 'basic-protection': 0 }],
  [
    'aina',
    'Myvi',
    () => ({ insurancePackage: 'extra-protection' }),
    250,
    { ...MYVI, 'extra-protection': 30 },
  ],
  [
    'aina',
    'Myvi',
    () => ({
      addons: ['car-drop-off', 'car-pick-up'].map((type) => ({ type, deliveryId: addressOf('aina') })),
    }),
    250,
    {
      ...MYVI,
      'car-drop-off-fee': 25,
      'car-drop-off-discount-fee': 15,
      'car-pick-up-fee': 25,
      'car-pick-up-discount-fee': 15,
    },
  ],
  ['aina', 'Myvi', () => ({ userPromoUUID: 'half' }), 110, MYVI],
  // Still without addresses: priced where the car is, a block and a half as two
  [
    'putri',
    'Avanza',
    () => ({ deliveryId: { type: 'with-driver' }, driverDuration: 18, insurancePackage: 'silver-plan' }),
    1_470_000,
    { ...AVANZA, 'silver-plan': 420_000, 'driver-delivery-fee': 350_000 },
  ],
  [
    'putri',
    'Avanza',
    () => ({ deliveryId: { type: 'with-delivery', pickupAddress: addressOf('putri') } }),
    820_000,
    { ...AVANZA, 'delivery-fee': 120_000 },
  ],
] as const)('%s pays for a %s %s: %i', async (name, model, choices, total, lines) => {
  const { user } = memberNamed(name);
  const half = { id: 'half', code: 'HALF', name: 'Half', percent: 50, currency: 'myr' as const };
  const expires = server().world.clock.in(1e9);
  // Everybody in the table holds this promo, but it counts only in the row whose order names it.
  heldPromos(server().world).set(user.uuid, [{ ...half, expires, appName: 'korvi' }]);
  const { body } = await (await as(name))('POST booking/check-availability', wish(name, model, choices()));
  // `toMatchObject` lets further lines pass, but one that costs something would still show in the
  // total.
  expect({ ...body, lines: linesOf(body) }).toMatchObject({ totalAmount: total, netAmount: total, lines });
});

/**
 * The provider's answer to a payment: an empty body means that it was paid, `fail: true` that it
 * was not.
 */
const settle = (uuid: string, body = {}) => send(`POST /test/payments/${uuid}`, body);
const onPage = (uuid: string, button: string) => send(`POST /pay/${uuid}/${button}`);

/**
 * `finish` is what the payer or the provider still has to do. It is null where the charge goes
 * through without them, as with wallet and card.
 */
type Paid = readonly [
  Name,
  model: string,
  how: string,
  more: object,
  finish: ((uuid: string) => ReturnType<typeof send>) | null,
  status: string,
];

const wallet = (ewalletType: string) => ({ ewalletsData: { ewalletType } });

// After payment the Myvi is accepted at once, while the City stays a request that its host has to
// answer.
test.each<Paid>([
  ['aina', 'Myvi', 'wallet', {}, null, 'accepted'],
  ['aina', 'City', 'credit-card', {}, null, 'requested'],
  ['aina', 'Myvi', 'dodi', { ewalletsData: {} }, (uuid) => onPage(uuid, 'pay'), 'accepted'],
  ['aina', 'Myvi', 'grabPay', { ewalletsData: {} }, (uuid) => onPage(uuid, 'fail'), 'payment_failed'],
  ['putri', 'Avanza', 'ewallet', wallet('DANA'), (uuid) => onPage(uuid, 'pay'), 'accepted'],
  ['putri', 'Avanza', 'ewallet', wallet('OVO'), settle, 'accepted'],
  ['putri', 'Avanza', 'virtual-account', { virtualBankCode: 'BCA' }, settle, 'accepted'],
  [
    'putri',
    'Avanza',
    'virtual-account',
    { virtualBankCode: 'BRI' },
    (uuid) => settle(uuid, { fail: true }),
    'payment_failed',
  ],
])('%s books a %s by %s %j', async (name, model, paymentType, more, finish, status) => {
  const ask = await as(name);
  const methods = methodsOf(server().world, memberNamed(name));
  const type = paymentType === 'wallet' ? 'wallet' : 'card';
  const paymentMethodId = methods.find((method) => method.type === type)?.id;
  const order = wish(name, model, { ...more, paymentType, paymentMethodId, userPromoUUID: null });
  const { body: booked } = await ask('POST booking/request', order);
  expect(booked).toMatchObject({ status: 'processing', listingUUID: order.listingUUID });
  // What is being charged can't be booked again. What waits for its payer would give way.
  if (!finish) expect((await ask('POST booking/request', order)).body.errors).toEqual(['booking_exists']);

  const statusNow = async () => (await ask(`GET booking/${booked.id}/status`)).body.status;
  // The first two questions find the payment still processing. For wallet and card the third one
  // brings the outcome, which is why other tests ask three times before they go on.
  expect([await statusNow(), await statusNow()]).toEqual(['processing', 'processing']);
  await finish?.(booked.paymentIntentUUID);
  expect(await statusNow()).toBe(status);
  // A second answer of the provider changes nothing.
  await settle(booked.paymentIntentUUID, { fail: status !== 'payment_failed' });
  expect(await statusNow()).toBe(status);

  // The same order again: a failed payment leaves the days free, while an accepted or requested
  // booking holds them.
  const again = await ask('POST booking/check-availability', order);
  expect(again.status).toBe(status === 'payment_failed' ? 200 : 409);
});

test('the wallet is charged once, and gets its money back, but for a day of a late cancellation', async () => {
  const { world } = server();
  const aina = memberNamed('aina');
  const balance = () => balanceOf(world, aina).myr;
  const before = balance();
  const ask = await as('aina');
  const paymentMethodId = methodsOf(world, memberNamed('aina')).find(({ type }) => type === 'wallet')?.id;
  const order = wish('aina', 'Myvi', { paymentType: 'wallet', paymentMethodId });
  // Both orders are sent at once, to see that they can't both take the car and the money. Either
  // may win, hence the sorting.
  const answers = await Promise.all([1, 2].map(() => ask('POST booking/request', order)));
  expect(answers.map(({ status }) => status).sort()).toEqual([200, 409]);
  expect(balance()).toBe(before - 220);
  const id = answers.find(({ status }) => status === 200)?.body.id;
  // The first cancellation gives the money back. The second is refused, so the balance below also
  // shows that nothing is refunded twice.
  for (const status of [200, 409]) expect((await ask(`POST booking/${id}/cancel`, {})).status).toBe(status);
  expect(balance()).toBe(before);

  const { body: late } = await ask('POST booking/request', order);
  // Three questions take the wallet payment to its end, so that what follows cancels a paid
  // booking.
  for (let asked = 0; asked < 3; asked += 1) await ask(`GET booking/${late.id}/status`);
  await send(`PATCH /test/bookings/${late.id}`, { startsIn: 23 });
  await ask(`POST booking/${late.id}/cancel`, {});
  // 220 were paid and one day's rent of 110 is kept, so the guest ends 110 below the start.
  expect(balance()).toBe(before - 110);

  // Adding the difference sets the balance to exactly 219.99, whatever it was before: one sen less
  // than the trip costs.
  changeBalance(world, aina, 219.99 - balance(), { type: 'payout' });
  expect((await ask('POST booking/request', order)).body.errors).toEqual(['insufficient_balance']);
  // Availability does not depend on the balance, and the refused order has left no booking that
  // holds the days.
  expect((await ask('POST booking/check-availability', order)).status).toBe(200);
});

test('a card that its bank refuses books nothing, and says why', async () => {
  const methods = methodsOf(server().world, memberNamed('aina'));
  // The test relies on `methodsOf` returning the list that the server itself reads: a card pushed
  // here can be used in the order below.
  methods.push({ id: 'bad', type: 'card', isPrimary: false, metadata: { last4: DECLINED_CARD } });
  const ask = await as('aina');
  const order = wish('aina', 'Myvi', { paymentType: 'credit-card', paymentMethodId: 'bad' });
  const { id } = (await ask('POST booking/request', order)).body;
  const answers = [];
  // All answers are kept, but only the last one counts, as the first two still say that the
  // payment is processing.
  for (let asked = 0; asked < 3; asked += 1) answers.push((await ask(`GET booking/${id}/status`)).body);
  expect(answers.at(-1)).toMatchObject({ status: 'payment_failed', errorMessage: 'Card declined' });
});

test("other people's bookings, payments and addresses do not exist", async () => {
  const [guest, host, stranger] = [await as('aina'), await as('farid'), await as('kavitha')];
  const order = wish('aina', 'Myvi', { paymentType: 'dodi' });
  const { id, paymentIntentUUID } = (await guest('POST booking/request', order)).body;
  // The address belongs to Aina, so Kavitha can't have a car brought there.
  const addons = [{ type: 'car-drop-off', deliveryId: addressOf('aina') }];
  const foreign = await stranger('POST booking/check-availability', wish('kavitha', 'City', { addons }));
  expect(foreign).toMatchObject({ status: 400, body: { code: 400 } });

  const requests = [`GET booking/${id}`, `GET booking/${id}/status`, `POST booking/${id}/cancel`];
  const all = [...requests, `POST payment/intent/${paymentIntentUUID}/check-status`];
  const statuses = async (ask: typeof guest) =>
    Promise.all(all.map(async (request) => (await ask(request)).status));
  // The guest has to come last, because the requests include a cancellation. Her 200 for it also
  // shows that those of the stranger and the host had no effect, since a booking can't be
  // cancelled twice. The host gets 404 as well, as nothing has been paid yet.
  expect(await statuses(stranger)).toEqual([404, 404, 404, 404]);
  expect(await statuses(host)).toEqual([404, 404, 404, 404]);
  expect(await statuses(guest)).toEqual([200, 200, 200, 200]);
  // The guest's own cancellation has ended the open payment too.
  expect(payments(server().world).get(paymentIntentUUID)?.intent.status).toBe('failed');
});

test.each([
  [
    'a pick-up in the past',
    'Myvi',
    () => ({ requestStartAt: server().world.clock.in(-60_000) }),
    { status: 422, body: { errors: ['requestStartAt'] } },
  ],
  [
    'a service that the car does not come with',
    'X70',
    () => ({ addons: [{ type: 'car-drop-off', deliveryId: addressOf('aina') }] }),
    { status: 422, body: { errors: ['not_offered'] } },
  ],
  [
    'a delivery to the other country',
    'Myvi',
    () => {
      // With Putri's addresses as her own, Aina is refused for the country and not for using
      // somebody else's address.
      memberNamed('aina').addresses = memberNamed('putri').addresses;
      return { addons: [{ type: 'car-drop-off', deliveryId: addressOf('aina') }] };
    },
    { status: 400, body: { code: 400 } },
  ],
  [
    'a delivery to another city',
    'Vios',
    () => ({ addons: [{ type: 'car-drop-off', deliveryId: addressOf('aina') }] }),
    { status: 400, body: { code: 400 } },
  ],
] as const)('nobody can book %s', async (_, model, more, refusal) => {
  const ask = await as('aina');
  const order = wish('aina', model, { ...more(), paymentType: 'dodi' });
  // The check and the booking itself must refuse alike, so that nobody gets a quote for a trip
  // that can't be booked.
  for (const request of ['POST booking/check-availability', 'POST booking/request'])
    expect(await ask(request, order)).toMatchObject(refusal);
});

type Ask = Awaited<ReturnType<typeof as>>;

// `isPaid` is also what both sides may see: before payment the guest gets neither number plate nor
// phone number, and the host does not learn of the booking at all. A virtual account suits this,
// because it stays unpaid until `settle` is called.
test.each<[string, (payment: string, ask: Ask, id: number) => unknown, isPaid: boolean]>([
  ['waits for its payment', () => undefined, false],
  ['was not paid', (payment) => settle(payment, { fail: true }), false],
  ['was given up unpaid', (_, ask, id) => ask(`POST booking/${id}/cancel`), false],
  ['is paid', (payment) => settle(payment), true],
])('guest and host of a booking that %s know of each other: %#', async (_, happens, isPaid) => {
  const [guest, host] = [await as('putri'), await as('agus')];
  const order = wish('putri', 'Innova Zenix', { paymentType: 'virtual-account', virtualBankCode: 'BCA' });
  const { id, paymentIntentUUID } = (await guest('POST booking/request', order)).body;
  await happens(paymentIntentUUID, guest, id);

  const { listing } = (await guest(`GET booking/${id}`)).body;
  expect([Boolean(listing.registrationNo), Boolean(listing.user.phoneNumber)]).toEqual([isPaid, isPaid]);
  // The host hides where it stands.
  expect(listing.location).toEqual((await guest(`GET listings/${order.listingUUID}`)).body.location);
  const { status, body } = await host(`GET booking/${id}`);
  // The host never gets the payment, not even when the booking is paid.
  expect([status, body.paymentIntent]).toEqual([isPaid ? 200 : 404, undefined]);
  const reservations: { id: number }[] = (await host('GET reservation')).body;
  // The host's list must agree with the single booking, or it would give away what the other route
  // hides.
  expect(reservations.some((reservation) => reservation.id === id)).toBe(isPaid);
});

/**
 * Survives JSON, but can't be turned into a string: `toString` is no function, so `String(ODD)`
 * throws. A route that converts before it checks the type would crash instead of answering 404 or
 * 422.
 */
const ODD = { toString: 1 };
const LONG = 'x'.repeat(256);

// Each row spoils one field of an otherwise good answer, as `odd` is spread last.
test.each([
  ['host', { id: ODD }, 404],
  ['host', { status: ODD }, 422],
  ['host', { reason: ODD }, 422],
  ['host', { reason: ' ' }, 422],
  ['host', { reason: LONG }, 422],
  ['guest', { reason: LONG }, 422],
] as const)('an odd answer of the %s changes nothing: %j', async (side, odd, expected) => {
  const booking = bookings(server().world).find(({ status }) => status === 'accepted');
  if (!booking) throw new Error('No booking');
  // Set back to a request, so that the host still has something to reject and the guest something
  // to cancel.
  booking.status = 'requested';
  const { id, guest, car } = booking;
  const [request, who] =
    side === 'host' ? ['PATCH reservation', car.host] : [`POST booking/${id}/cancel`, guest];
  const { accessToken } = await signIn({ ...LOGIN, email: who.user.email });
  const answer = { id, status: 'rejected', reason: 'Ill', ...odd };
  const { status } = await send(request.replace(' ', ' /core/v1/'), answer, bearer(accessToken));
  // `booking` is the server's own record, so its status shows whether the refused answer has
  // changed anything.
  expect([status, booking.status]).toEqual([expected, 'requested']);
});

test('what is not paid in time gives the car back', async () => {
  const [ask, other] = [await as('aina'), await as('kavitha')];
  const order = wish('aina', 'Myvi', { paymentType: 'dodi' });
  const { id } = (await ask('POST booking/request', order)).body;
  expect((await other('POST booking/check-availability', wish('kavitha', 'Myvi'))).status).toBe(409);

  // 31 minutes are past the time to pay. Until then the unpaid booking keeps the car from other
  // guests, though not from the one who made it.
  server().world.clock.advance(31 * 60_000);
  expect((await other('POST booking/check-availability', wish('kavitha', 'Myvi'))).status).toBe(200);
  expect((await ask(`GET booking/${id}/status`)).body.status).toBe('payment_failed');
});

test('whoever leaves an e-wallet unpaid can book the same days and use the same promo again, and pays once', async () => {
  const { world } = server();
  const ask = await as('aina');
  // Both orders name this promo, so the second one succeeds only if the unpaid booking has not
  // used it up.
  const userPromoUUID = redeem(world, memberNamed('aina'), 'MY', 'GENTING').id;
  const order = wish('aina', 'Myvi', { paymentType: 'dodi', userPromoUUID });
  const { body: left } = await ask('POST booking/request', order);
  expect((await ask('POST booking/check-availability', order)).status).toBe(200);
  // Asking for a price must not cancel the unpaid booking. Only the new order below does that.
  expect((await ask(`GET booking/${left.id}`)).body.status).toBe('processing');
  const { status, body: next } = await ask('POST booking/request', order);
  expect([status, (await ask(`GET booking/${left.id}`)).body.status]).toEqual([200, 'cancelled']);
  // The provider reports both payments as made. The one of the cancelled booking must stay failed,
  // or the guest would pay twice.
  for (const { paymentIntentUUID } of [left, next]) await settle(paymentIntentUUID);
  const paid = [left, next].map(({ paymentIntentUUID }) => payments(world).get(paymentIntentUUID));
  expect(paid.map((payment) => payment?.intent.status)).toEqual(['failed', 'succeeded']);
});

const HOURS = 3_600_000;

// Each row gives the fields of the booking, the hours that pass and what it has become by then. 23
// and 24 hours lie on both sides of a request's deadline. The trip lasts from day 10 to day 12, so
// 15 days are past its end. A trip that has begun does not end by time alone.
test.each<[string, Partial<Booking>, number, Partial<Booking>]>([
  [
    'a request that nobody answers ends after a day',
    { status: 'requested' },
    24,
    { status: 'pending_refund' },
  ],
  ['a request is still open until then', { status: 'requested' }, 23, { status: 'requested' }],
  [
    'a free request that nobody answers leaves nothing to refund',
    { status: 'requested', refundToWalletEnabled: false },
    ...([24, { status: 'withdrawn' }] as const),
  ],
  [
    'a booking that was not paid leaves the list when its days begin',
    { status: 'payment_failed' },
    ...([15 * 24, { status: 'cancelled' }] as const),
  ],
  [
    'a trip that nobody began ends with its last hour',
    { status: 'accepted' },
    15 * 24,
    { status: 'completed' },
  ],
  [
    'a trip that has begun ends when the car is back',
    { status: 'active', bookingStartAt: '2026-01-01T02:00:00.000Z' },
    ...([15 * 24, { status: 'active' }] as const),
  ],
])('%s', (_, seed, hours, expected) => {
  const { world } = server();
  const { requestStartAt, requestEndAt } = wish('aina', 'Myvi');
  const [guest, car] = [memberNamed('kavitha'), carNamed(world, 'City')];
  // Added directly, without order or payment, so that a booking can start in any status. `seed`
  // comes last and overrides the accepted one.
  const booking = addBooking(world, {
    guest,
    car,
    status: 'accepted',
    requestStartAt,
    requestEndAt,
    ...seed,
  });
  world.clock.advance(hours * HOURS);
  // `bookingsNow` is asked after the clock has moved, as the outcome depends on the time at which
  // the bookings are read.
  expect(bookingsNow(world).find(({ id }) => id === booking.id)).toMatchObject(expected);
});

test('for days that the host has closed they are asked, even if the car can be booked at once', async () => {
  const { world } = server();
  const car = carNamed(world, 'Myvi');
  // No day is open, but the host allows requests for other days. A paid Myvi is otherwise accepted
  // at once, as in the table of payments above.
  Object.assign(car, { allowOutAvailability: true, availability: [] });
  const order = wish('aina', 'Myvi', { paymentType: 'dodi' });
  const { id, paymentIntentUUID } = (await (await as('aina'))('POST booking/request', order)).body;
  await settle(paymentIntentUUID);
  expect(bookings(world).find((booking) => booking.id === id)?.status).toBe('requested');
});
