import { HOUR } from 'backend/base/clock';
import { found, refuse, text } from 'backend/base/refusal';
import { open, type Route } from 'backend/base/route';
import { cars } from 'backend/car/cars';
import { takeDeposit } from 'backend/listingCreation/trackers';
import { isOpen, payments, settle } from 'backend/payments/payments';
import { type DocumentCheck, findByEmail, members } from 'backend/person/members';
import { bookings, bookingsNow } from 'backend/rentals/bookings';
import { type ScenarioName, scenarios } from './scenarios';
import type { TestWorld } from './world';

const isScenario = (name: unknown): name is ScenarioName => Object.hasOwn(scenarios, String(name));

/** Refuses the pages of other sites: one that is open in the same browser could read one-time codes here. */
const control: typeof open = (method, path, handler) =>
  open(method, path, (call) => {
    const { origin, host } = call.headers;
    if (origin && origin.replace(/^https?:\/\//, '') !== host) throw refuse(403, 'Not for other sites');
    return handler(call);
  });

/** What tests do with the world, for people with a browser or curl. `docs/developing.md` has examples. */
export const controlRoutes = (world: TestWorld): Route[] => [
  control('GET', '/test', () => ({
    scenario: world.scenario,
    scenarios: Object.keys(scenarios),
    now: world.clock.now(),
    members: members(world).map(({ user }) => `${user.firstName} <${user.email}>`),
    outbox: world.outbox,
  })),
  control('GET', '/test/outbox', () => world.outbox),
  control('POST', '/test/reset', ({ body }) => {
    world.reset(isScenario(body.scenario) ? body.scenario : undefined);
  }),
  control('POST', '/test/clock', ({ body }) => {
    if (body.set) world.clock.set(text(body, 'set'));
    world.clock.advance(Number(body.advance ?? 0));
    return { now: world.clock.now() };
  }),
  control('POST', '/test/next', ({ body }) => {
    const next = world.next(text(body, 'request')).delay(Number(body.delay ?? 0));
    if (body.fail) next.fail(Number(body.fail), body.answer);
    else if (body.answer !== undefined) next.answer(body.answer);
    if (body.drop) next.drop();
  }),
  control('PATCH', '/test/members/:email', ({ params, body }) =>
    Object.assign(found(findByEmail(world, params.email), 'Member').user, body),
  ),
  control('GET', '/test/payments', () =>
    [...payments(world).values()].filter(isOpen).map(({ intent, payer, purchase }) => ({
      uuid: intent.uuid,
      payer: payer.user.email,
      refNo: purchase?.refNo,
      amount: intent.amount,
      ...intent.paymentMethod,
      ...intent.meta,
    })),
  ),
  control('GET', '/test/bookings', () =>
    bookingsNow(world).map(({ id, status, guest, car, requestStartAt, requestEndAt, bookingStartAt }) => ({
      id,
      status,
      guest: guest.user.email,
      host: car.host.user.email,
      car: car.model.name,
      requestStartAt,
      requestEndAt,
      bookingStartAt,
    })),
  ),
  // `{ "startsIn": 1.5 }` moves the trip, so that it starts in 1.5 hours. Other fields are written into the booking.
  control('PATCH', '/test/bookings/:id', ({ params, body: { startsIn, ...body } }) => {
    const booking = found(
      bookings(world).find(({ id }) => String(id) === params.id),
      'Booking',
    );
    const { requestStartAt, requestEndAt } = booking;
    if (startsIn !== undefined) {
      booking.requestStartAt = world.clock.in(Number(startsIn) * HOUR);
      const length = Date.parse(requestEndAt) - Date.parse(requestStartAt);
      booking.requestEndAt = world.clock.in(Number(startsIn) * HOUR + length);
    }
    Object.assign(booking, body);
  }),
  control('GET', '/test/listings', () =>
    cars(world).map(({ uuid, status, host, model, registrationNo }) => ({
      uuid,
      status,
      host: host.user.email,
      car: model?.name,
      registrationNo,
    })),
  ),
  // Plays the operator: `{ "status": "approved" }`, or `{ "reject": { "road-tax": "It has ended" } }` with a comment for
  // each part that the host has to mend. Other fields, such as `trackingDeviceRequest`, are written into the listing.
  // "newest" in place of the uuid is the last car that waits for the operator.
  control('PATCH', '/test/listings/:uuid', ({ params, body: { reject, ...body } }) => {
    const waiting = cars(world).filter(({ status }) => status === 'processing');
    const named = cars(world).find(({ uuid }) => uuid === params.uuid);
    const car = found(params.uuid === 'newest' ? waiting.at(-1) : named, 'Car');
    Object.assign(car, body);
    if (car.status === 'approved' && car.availability.length === 0) car.status = 'set_availability';
    takeDeposit(world, car);
    if (!reject) return;
    car.status = 'rejected';
    car.listingApprovalFieldsStatus = Object.entries(reject).map(([slug, comment]) => ({
      slug,
      name: slug,
      comment: String(comment),
      status: 'rejected',
    }));
  }),
  // Lets the money arrive. With `{ "fail": true }` the payment fails.
  control('POST', '/test/payments/:uuid', ({ params, body }) => {
    const payment = found(payments(world).get(params.uuid), 'Payment');
    settle(payment, body.fail ? 'The payment was not completed' : undefined);
  }),
  // What the machine says of the next document: `{ "answers": [{ "status": "rejected", "error": "invalid_selfie" }] }`
  control('POST', '/test/members/:email/checks', ({ params, body }) => {
    const { answers = [], afterMs = 1500 } = body as Partial<DocumentCheck>;
    found(findByEmail(world, params.email), 'Member').checks.push({ answers, afterMs });
  }),
];
