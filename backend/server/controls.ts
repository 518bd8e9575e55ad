import { bookingsNow } from '../booking';
import type { MachineCheck } from '../member';
import { isOpen, payments, settle } from '../payments';
import { type ScenarioName, scenarios } from '../scenarios';
import { HOUR } from './clock';
import { refuse } from './refusal';
import { found, open, type Route, text } from './route';
import type { World } from './world';

const isScenario = (name: unknown): name is ScenarioName => Object.hasOwn(scenarios, String(name));

const memberAt = (world: World, email: string) =>
  found(
    world.members.find(({ user }) => user.email === email),
    'Member',
  );

/** Not for the pages of other sites: one may be open beside the app, and would steer the world or read the codes. */
const control: typeof open = (method, path, handler) =>
  open(method, path, (call) => {
    const { origin, host } = call.headers;
    if (origin && origin.replace(/^https?:\/\//, '') !== host) throw refuse(403, 'Not for other sites');
    return handler(call);
  });

/** What tests do with the world, for a person with a browser or curl. */
export const controlRoutes: Route[] = [
  control('GET', '/test', ({ world }) => ({
    scenario: world.scenario,
    scenarios: Object.keys(scenarios),
    now: world.clock.now(),
    members: world.members.map(({ user }) => `${user.firstName} <${user.email}>`),
    outbox: world.outbox,
  })),
  control('GET', '/test/outbox', ({ world }) => world.outbox),
  control('POST', '/test/reset', ({ world, body }) => {
    world.reset(isScenario(body.scenario) ? body.scenario : undefined);
  }),
  control('POST', '/test/clock', ({ world, body }) => {
    if (body.set) world.clock.set(text(body, 'set'));
    world.clock.advance(Number(body.advance ?? 0));
    return { now: world.clock.now() };
  }),
  control('POST', '/test/next', ({ world, body }) => {
    const next = world.next(text(body, 'request')).delay(Number(body.delay ?? 0));
    if (body.fail) next.fail(Number(body.fail), body.answer);
    else if (body.answer !== undefined) next.answer(body.answer);
    if (body.drop) next.drop();
  }),
  control('PATCH', '/test/members/:email', ({ world, params, body }) =>
    Object.assign(memberAt(world, params.email).user, body),
  ),
  control('GET', '/test/payments', ({ world }) =>
    [...payments(world).values()].filter(isOpen).map(({ intent, payer, booking }) => ({
      ...{ uuid: intent.uuid, payer: payer.user.email, refNo: booking?.refNo, amount: intent.amount },
      ...{ ...intent.paymentMethod, ...intent.meta },
    })),
  ),
  control('GET', '/test/bookings', ({ world }) =>
    bookingsNow(world).map(({ id, status, guest, car, requestStartAt, requestEndAt, bookingStartAt }) => ({
      ...{ id, status, guest: guest.user.email, host: car.host.user.email, car: car.model.name },
      ...{ requestStartAt, requestEndAt, bookingStartAt },
    })),
  ),
  // `{ "startsIn": 1.5 }` moves the whole trip: it starts in so many hours; all else is taken over as it is
  control('PATCH', '/test/bookings/:id', ({ world, params, body: { startsIn, ...body } }) => {
    const booking = found(
      world.bookings.find(({ id }) => String(id) === params.id),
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
  // The transfer has arrived, or the payer has said yes on the phone; `{ "fail": true }`: neither will happen
  control('POST', '/test/payments/:uuid', ({ world, params, body }) => {
    const payment = found(payments(world).get(params.uuid), 'Payment');
    settle(payment, body.fail ? 'The payment was not completed' : undefined);
  }),
  // `{ "answers": [{ "status": "rejected", "error": "invalid_selfie" }], "afterMs": 3000 }` for the next document
  control('POST', '/test/members/:email/checks', ({ world, params, body }) => {
    const { answers = [], afterMs = 1500 } = body as Partial<MachineCheck>;
    memberAt(world, params.email).checks.push({ answers, afterMs });
  }),
];
