/** @jest-environment node */

import type { Booking, Media } from 'App/services/records';
import { DAY } from 'backend/base/clock';
import { headersOf, ownServer, send } from 'backend/server/testing';
import { saveFile } from 'backend/uploads/files';

/**
 * Gives the world and the address of the running server, which `photoOf` needs.
 */
const server = ownServer();

type Name = 'aina' | 'farid' | 'kavitha';
type Ask = (request: string, body?: object) => ReturnType<typeof send>;

/**
 * Puts " /core/v1/booking/" in place of the first space, so "GET my-requests" asks for
 * "/core/v1/booking/my-requests".
 */
async function as(name: Name): Promise<Ask> {
  const headers = await headersOf(name);
  return (request, body) => send(request.replace(' ', ' /core/v1/booking/'), body, headers);
}

/**
 * These are filled again before each test. The steps below are functions that read them when
 * called, and so can be defined before there is a value.
 */
let guest: Ask;
let host: Ask;
let stranger: Ask;
let id: number;

beforeEach(async () => {
  [guest, host, stranger] = await Promise.all([as('aina'), as('farid'), as('kavitha')]);
  const bookings: Booking[] = (await guest('GET my-requests')).body;
  // The tests work on Aina's active booking, whose host is Farid. Kavitha has no part in it.
  id = Number(bookings.find(({ status }) => status === 'active')?.id);
});

/** As it comes back from the upload. */
function photoOf(name: Name): Media {
  // Saves the file without a request, as the member named. Whose file it is matters: a guest can
  // not use one of the host's. The address goes before the path, as the media sent must have a
  // whole URL.
  const { world, address } = server();
  const file = { name: 'car.png', type: 'image/png', bytes: Buffer.from('a car') };
  const { id, url } = saveFile({ world, me: world.member(`${name}@korvi.test`) }, file);
  return { id, url: address + url };
}

/**
 * The mileage is a text with a leading zero, which has to be read as 12345. A kind without photos,
 * as `front` here, is allowed beside one that has some.
 */
const pickUp = (photo = photoOf('aina')) => ({
  mileage: '012345',
  condition: 'Fine',
  damages: [],
  media: { covers: [photo], front: [] },
});
/**
 * One photo may serve for two kinds, and the condition may stay empty.
 */
const returned = (photo = photoOf('aina')) => ({
  mileage: '12400',
  condition: '',
  media: { return: [photo], odometer: [photo] },
});

/**
 * A function and not a constant, since the id is known only once a test runs.
 */
const vosk = (step: string) => `POST ${id}/inspection-with-vosk/${step}`;

/**
 * Each step sends one request when called, so that a road can be written as a list of names.
 * Guests start, return and skip; hosts accept and reject. The argument "start" or "end" tells
 * which of the two inspections is meant.
 */
const steps = {
  /** Its host is not there when it begins. */
  bring: () => send(`PATCH /test/bookings/${id}`, { deliveryAddress: { name: 'Home' } }),
  start: () => guest(vosk('start-inspection'), pickUp()),
  driveOff: () => send(`PATCH /test/bookings/${id}`, { status: 'start_driving' }),
  return: () => guest(vosk('return-car'), returned()),
  // The return goes to this same path, so the server has to tell from the booking which inspection
  // it is.
  direct: () => guest(`POST ${id}/inspection`, pickUp()),
  directReturn: () => guest(`POST ${id}/inspection`, returned()),
  skip: (type = 'start') => guest(vosk('skip-inspection'), { type }),
  accept: (type = 'start') => host(vosk('response-inspection'), { type, status: 'accepted' }),
  reject: (type = 'start') =>
    host(vosk('response-inspection'), { type, status: 'rejected', reason: 'Car damage' }),
};

const returnSteps = {
  // Two of these make up the day after which an unanswered inspection counts as accepted.
  halfADay: () => send('POST /test/clock', { advance: DAY / 2 }),
  skipEnd: () => steps.skip('end'),
  acceptEnd: () => steps.accept('end'),
  rejectEnd: () => steps.reject('end'),
};

/**
 * The keys give the type `Step`, so a misspelt name in a road does not compile.
 */
const all = { ...steps, ...returnSteps };
type Step = keyof typeof all;

/** Each road, the status after its last step, and whether the trip has begun and ended. */
test.each<[Step[], string, began: boolean, ended: boolean, reason: string | null]>([
  [['start'], 'waiting_for_inspection', false, false, null],
  [['start', 'start'], 'waiting_for_inspection', false, false, null],
  [['start', 'reject'], 'active', false, false, 'Car damage'],
  [['start', 'reject', 'start'], 'waiting_for_inspection', false, false, null],
  [['start', 'accept', 'start'], 'active', true, false, null],
  [['start', 'skip'], 'active', true, false, null],
  [['direct'], 'waiting_for_inspection', false, false, null],
  [['bring', 'direct'], 'active', true, false, null],
  [['bring', 'direct', 'direct'], 'active', true, false, null],
  [['bring', 'direct', 'directReturn'], 'completed', true, true, null],
  [['start', 'accept', 'return'], 'return_car', true, false, null],
  [['start', 'accept', 'driveOff', 'return'], 'return_car', true, false, null],
  [['start', 'accept', 'return', 'rejectEnd'], 'active', true, false, 'Car damage'],
  [['start', 'accept', 'return', 'acceptEnd'], 'completed', true, true, null],
  [['start', 'accept', 'return', 'skipEnd'], 'completed', true, true, null],
  [['start', 'halfADay', 'halfADay'], 'active', true, false, null],
  [['start', 'accept', 'return', 'halfADay', 'halfADay'], 'completed', true, true, null],
  [['start', 'accept', 'return', 'halfADay', 'return', 'halfADay'], 'return_car', true, false, null],
  [['start', 'accept', 'return', 'rejectEnd', 'halfADay', 'halfADay'], 'active', true, false, 'Car damage'],
])('%j leads to %s', async (road, status, began, ended, reason) => {
  // The steps run one after the other, and each must succeed, repeated ones included. In the road
  // with two returns, the second starts the wait anew: half a day later only twelve hours have
  // passed, and the car is still "return_car".
  for (const step of road) expect((await all[step]()).status).toBeLessThan(300);
  const { body } = await guest(`GET ${id}`);
  expect([body.status, Boolean(body.bookingStartAt), Boolean(body.bookingEndAt)]).toEqual([
    status,
    began,
    ended,
  ]);
  // The reason outlasts the steps after a rejected return, but is gone once the guest has started
  // anew.
  expect(body.reason ?? null).toBe(reason);
  // A booking stands once in a single list: in the history if the trip has ended, else among the
  // requests.
  const { length } = (await guest(`GET ${ended ? 'history' : 'my-requests'}`)).body.filter(
    (booking: Booking) => booking.id === id,
  );
  expect(length).toBe(1);
});

test('guest and host read an inspection, the host alone answers it, and once', async () => {
  const [inspection] = (await steps.start()).body.bookingInspection;
  const read = (ask: Ask) => ask(`GET inspection/${inspection.id}`);
  // The results are compared by position: guest, host, stranger. The host's answer is used to
  // check that the photo has a whole URL.
  expect([await read(guest), await read(host), await read(stranger)]).toMatchObject([
    { status: 200, body: { type: 'start', status: 'pending', mileage: 12345, bookingId: id } },
    {
      status: 200,
      body: { inspectionMedia: [{ type: 'covers', media: { url: expect.stringMatching(/^http/) } }] },
    },
    { status: 404 },
  ]);
  const answer = { type: 'start', status: 'accepted' };
  // These run while the inspection is still pending. A guest can not answer their own inspection,
  // and a host can not skip it; both get the same 404 as a stranger.
  for (const ask of [guest, stranger]) {
    expect((await ask(vosk('response-inspection'), answer)).status).toBe(404);
  }
  for (const ask of [host, stranger]) {
    expect((await ask(vosk('skip-inspection'), { type: 'start' })).status).toBe(404);
  }
  // A rejection needs a reason, and without one the inspection stays open for the answers below.
  expect((await host(vosk('response-inspection'), { ...answer, status: 'rejected' })).status).toBe(422);
  // The calls are awaited in order. Giving the same answer again does no harm, but the opposite
  // one comes too late.
  expect([await steps.accept(), await steps.accept(), await steps.reject()]).toMatchObject([
    { status: 204 },
    { status: 204 },
    { status: 409 },
  ]);
});

/**
 * Too long for a condition, a label or a review.
 */
const LONG = 'x'.repeat(256);
/**
 * A proper damage, so that the rows using it fail for their number or for the lack of a photo, not
 * for the entry itself.
 */
const BONNET = { slug: 'bonnet', side: 'front', label: 'Bonnet' };

// The changes are functions because `photoOf` needs the running server, which is not there yet
// when the table is built. Some rows guard against loose conversion: `Number` would read "0x1F" as
// 31, and an object whose `toString` is no function throws when it is made into a text, which must
// end in a 422 as well.
test.each<[fault: string, change: () => object]>([
  ['mileage', () => ({ mileage: '-5' })],
  ['mileage', () => ({ mileage: 1e99 })],
  ['mileage', () => ({ mileage: 'many' })],
  ['mileage', () => ({ mileage: '0x1F' })],
  ['mileage', () => ({ mileage: 12.75 })],
  ['mileage', () => ({ mileage: { toString: 1 } })],
  ['condition', () => ({ condition: LONG })],
  ['damages', () => ({ damages: 'bonnet' })],
  ['label', () => ({ damages: [{ slug: 'bonnet', side: 'front', label: LONG }] })],
  ['damages', () => ({ damages: Array(201).fill(BONNET) })],
  // No photo shows it.
  ['media', () => ({ damages: [BONNET] })],
  ['media', () => ({ media: { covers: Array(201).fill(photoOf('aina')) } })],
  ['media', () => ({ media: 'covers' })],
  ['media', () => ({ media: { covers: null } })],
  ['media', () => ({ media: { covers: 'photo' } })],
  ['media', () => ({ media: { covers: [null] } })],
  ['media', () => ({ media: { covers: [photoOf('aina')], front: [{ id: { toString: 1 } }] } })],
  ['media', () => ({ media: { covers: [{ id: 'x', url: 'https://elsewhere.test/car.png' }] } })],
  ['media', () => ({ media: { covers: [photoOf('farid')] } })],
])('an inspection is refused for its %s', async (fault, change) => {
  // Both ways to begin an inspection must refuse alike, and name just the one field at fault.
  for (const path of [`POST ${id}/inspection`, vosk('start-inspection')]) {
    const { status, body } = await guest(path, { ...pickUp(), ...change() });
    expect([status, body.errors]).toEqual([422, [fault]]);
  }
  // Neither attempt has left an inspection behind.
  expect((await guest(`GET ${id}`)).body.bookingInspection).toEqual([]);
});

test('a car can be picked up two hours before, and given up until three hours before', async () => {
  const bookings: Booking[] = (await guest('GET my-requests')).body;
  const { id: later } = bookings.find(({ status }) => status === 'accepted') ?? {};
  // Moves the start to so many hours from now, reads the status and then tries to cancel. The
  // second value is the error, or the new status if cancelling worked.
  const at = async (startsIn: number) => {
    await send(`PATCH /test/bookings/${later}`, { startsIn });
    const { status } = (await guest(`GET ${later}`)).body;
    const { body } = await guest(`POST ${later}/cancel`, { reason: 'Ill' });
    return [status, body.errors?.[0] ?? body.status];
  };
  // At 1.9 hours the car can be picked up already. Reading the booking has made it active, so it
  // is set back before the next try.
  expect(await at(1.9)).toEqual(['active', 'cancel_3_hours_booking']);
  await send(`PATCH /test/bookings/${later}`, { status: 'accepted' });
  // At 2.9 hours neither is possible: it is too early for the pick-up and too late to cancel.
  expect(await at(2.9)).toEqual(['accepted', 'cancel_3_hours_booking']);
  // Stands last, since this one really cancels the booking.
  expect(await at(3.1)).toEqual(['accepted', 'cancelled']);
});

test('a trip is rated once it is over, and again over the first words, on the page of its car, too', async () => {
  // Read before the first rating, to compare with at the end.
  const { count } = (await host(`GET ${id}`)).body.listing.ratings;
  // The review repeats the rating as its text, so the words show which attempt was kept.
  const rate = (rating: unknown, ask = guest) => ask(`POST ${id}/review`, { rating, review: `${rating}` });
  // The trip is still under way.
  expect((await rate(5)).status).toBe(409);
  // The shortest road to a completed trip, as no answer from the host is needed.
  for (const step of ['bring', 'direct', 'directReturn'] as const) await all[step]();
  // Zero is a valid rating, and 4 then replaces it. The host can not rate through the guest's
  // path.
  expect([(await rate(0)).status, (await rate(4)).status, (await rate(4, host)).status]).toEqual([
    ...[200, 200, 404],
  ]);
  // Below the range, a fraction, above the range, a text and nothing at all: only whole numbers
  // from 0 to 5 pass.
  for (const odd of [-1, 4.5, 6, '4', null]) expect((await rate(odd)).status).toBe(422);
  expect((await guest(`POST ${id}/review`, { rating: 4, review: LONG })).status).toBe(422);
  // The host still reads the 4, so the refused attempts have written nothing.
  expect((await host(`GET ${id}`)).body.reviews).toMatchObject({ renter: { rating: 4, review: '4' } });
  const { listing } = (await guest(`GET ${id}`)).body;
  expect(listing.reviews[0]).toMatchObject({ review: '4', user: { firstName: 'Aina' } });
  // Two ratings of one trip raise the count by one.
  expect([listing.ratings.count, listing.reviews.length]).toEqual([count + 1, count + 1]);
});
