/** @jest-environment node */

import type { HostListing, Reservation } from 'App/services/records';
import { dayOf } from 'backend/base/clock';
import { cars } from 'backend/car/cars';
import { dayName } from 'backend/car/days';
import { carNamed } from 'backend/car/seed';
import { methodsOf } from 'backend/payments/methods';
import { addBooking } from 'backend/rentals/bookings';
import { addPastTrip } from 'backend/rentals/seed';
import { headersOf, ownServer, send } from 'backend/server/testing';
import { balanceOf, changeBalance } from 'backend/wallet/wallet';

/**
 * The tests call this for the running server's world, so that they can put bookings in directly
 * and look at stored objects, beside the requests that they send.
 */
const server = ownServer();

/**
 * The headers are made once, and each request then carries them. A caller writes "GET listings",
 * and the first space becomes " /core/v1/", so that "GET /core/v1/listings" is sent.
 */
async function as(name: string, country = 'MY') {
  const headers = { ...(await headersOf(name)), 'x-country-code': country };
  return (request: string, body?: object) => send(request.replace(' ', ' /core/v1/'), body, headers);
}

type Caller = Awaited<ReturnType<typeof as>>;

/**
 * A day is a plain number here, so days can be added up. It is taken from the server's clock,
 * which may differ from that of the machine.
 */
const today = () => dayOf('MY', server().world.clock.in(0));
const daysFromNow = (...days: number[]) => days.map((day) => dayName(today() + day));

/**
 * One request carries the same picture `count` times under one field name. The answer is the list
 * of media that fields such as `exteriorMedia` take as it is.
 */
async function upload(host: Caller, count: number) {
  const form = new FormData();
  const picture = new File([Buffer.from('89504e47', 'hex')], 'photo.png', { type: 'image/png' });
  for (let index = 0; index < count; index += 1) form.append('files[]', picture);
  return (await host('POST media', form)).body;
}

test('a new car goes from its first save to a guest, who finds it on the days that its host has marked', async () => {
  const host = await as('kavitha');
  // Before the first save there is nothing to resume.
  expect((await host('GET listings/incomplete')).status).toBe(404);
  const model = { name: 'Bezza', type: 'sedan', year: 2021, brand: 'perodua' };
  const location = { addressLine2: 'Klang', geo: { type: 'Point', coordinates: [101.44, 3.04] } };
  // The package is left out here and added in the first save only, so that this object also serves
  // for the comparison at the end: `toMatchObject` passes over a field that is merely extra.
  const insurance = { media: await upload(host, 1), type: 'comprehensive', insuredAmount: '50000' };
  const first = await host('POST listings', {
    model,
    location,
    description: 'Clean',
    registrationNo: 'BQA 55',
    features: ['trans-auto'],
    listingInsurance: { ...insurance, insurancePackage: 'extra-protection' },
  });
  const { uuid } = first.body;

  const resumed: HostListing = (await host('GET listings/incomplete')).body;
  // The brand went out as a bare slug and comes back as an object with its name, and `korviShield`
  // follows from the package "extra-protection".
  expect(resumed).toMatchObject({
    uuid,
    model: { brand: { name: 'Perodua', slug: 'perodua' } },
    korviShield: true,
  });
  const photos = { exteriorMedia: await upload(host, 3), interiorMedia: await upload(host, 3) };
  // The record goes back in the shape in which it was read: the brand is an object now and the
  // insurance a list. `modelOf` and `insuranceOf` must take both shapes.
  const whole = {
    ...resumed,
    ...photos,
    pricing: { basePrice: 120, weeklyMonthlyPricing: false },
    isInstant: true,
  };
  // Three photos outside and three inside make six.
  expect((await host(`PATCH listings/${uuid}`, whole)).body.listingMedia).toHaveLength(6);
  // This repeats all fields, photos included. They are found by their media ids, so they are kept
  // and not added a second time.
  const handedIn = await host(`PATCH listings/${uuid}`, { ...whole, isProcessing: true });
  expect(handedIn.body).toMatchObject({ status: 'processing', listingInsurance: [insurance] });

  // A route for tests lets the newest listing through. The host marks the days after that.
  await send('PATCH /test/listings/newest', { status: 'approved' });
  const marked = await host(`PATCH listings/${uuid}`, { availability: daysFromNow(3, 4, 5, 9) });
  expect(marked.body).toMatchObject({ status: 'approved', availableDates: daysFromNow(3, 4, 5, 9) });
  // Days 3, 4 and 5 follow one another and form one range, and day 9 stands alone, which makes
  // two.
  expect(marked.body.availability).toHaveLength(2);

  const guest = await as('aina');
  const { clock } = server().world;
  // Both numbers count days from today, as in `daysFromNow`, and the car is asked for from ten
  // o'clock to ten o'clock.
  const ask = (from: number, to: number) =>
    guest('POST booking/check-availability', {
      listingUUID: uuid,
      paymentType: 'credit-card',
      insurancePackage: 'basic-protection',
      requestStartAt: clock.at('MY', from, 10),
      requestEndAt: clock.at('MY', to, 10),
    });
  // Day 5 is marked but day 6 is not, so the trip is refused. Days 3 and 4 are both marked.
  expect((await ask(5, 6)).body.errors).toEqual(['not_available']);
  expect((await ask(3, 4)).status).toBe(200);
});

test('an insurance that the host takes away before the first save is sent again is gone', async () => {
  const host = await as('kavitha');
  const listing = { registrationNo: 'BQA 56', description: 'Clean' };
  const insured = await host('POST listings', { ...listing, listingInsurance: { type: '3party' } });
  // The same host posts again while the listing is incomplete, and gets the same listing. The
  // insurance is missing from this body, and that takes it away, whereas a PATCH without the field
  // would leave it.
  const { body } = await host('POST listings', listing);
  expect(body).toMatchObject({ uuid: insured.body.uuid, listingInsurance: [] });
});

test('days on which a guest has the car stay offered, and the car can not be taken down', async () => {
  const host = await as('farid');
  const car = carNamed(server().world, 'City');
  const { clock } = server().world;
  const period = { requestStartAt: clock.at('MY', 40, 9), requestEndAt: clock.at('MY', 41, 9) };
  addBooking(server().world, {
    guest: server().world.member('aina@korvi.test'),
    car,
    status: 'accepted',
    ...period,
  });

  // The host names day 50 alone. `setDays` adds the booked days 40 and 41 by itself. The
  // expectations allow for further days, as the car may have other bookings.
  const { body } = await host(`PATCH listings/${car.uuid}`, { availability: daysFromNow(50) });
  expect(body.availableDates).toEqual(expect.arrayContaining(daysFromNow(40, 41, 50)));
  expect(body.bookedDates).toEqual(expect.arrayContaining(daysFromNow(40, 41)));
  expect((await host(`POST listings/delete-requests/${car.uuid}`)).status).toBe(409);

  // `ownCar` answers 404 for a car of another host, so the 204 also tells that the car found here
  // is Farid's.
  const free = cars(server().world).find(({ status }) => status === 'processing');
  expect((await host(`POST listings/delete-requests/${free?.uuid}`)).status).toBe(204);
});

test('of two requests for the same days the host can accept one, and a car with an open request stays', async () => {
  const { world } = server();
  const host = await as('farid');
  const car = carNamed(world, 'City');
  const period = { requestStartAt: world.clock.at('MY', 60, 9), requestEndAt: world.clock.at('MY', 61, 9) };
  // Both requests are for one period, so accepting the first leaves no room for the second. The
  // objects are kept, because the end of the test reads the status straight from the second.
  const [first, second] = ['aina', 'ling'].map((name) =>
    addBooking(world, { guest: world.member(`${name}@korvi.test`), car, status: 'requested', ...period }),
  );
  const accept = (id: unknown) => host('PATCH reservation', { id, status: 'accepted' });
  expect((await host(`POST listings/delete-requests/${car.uuid}`)).status).toBe(409);
  expect((await accept(first?.id)).status).toBe(200);
  expect((await accept(second?.id)).status).toBe(409);
  // Their guest gets the money back, and can book another car.
  expect(second?.status).toBe('pending_refund');
});

test('a request waits while another guest only looks at the payment page, and ends when they have paid', async () => {
  const { world } = server();
  const host = await as('farid');
  const car = carNamed(world, 'City');
  const period = { requestStartAt: world.clock.at('MY', 60, 9), requestEndAt: world.clock.at('MY', 61, 9) };
  const request = addBooking(world, {
    guest: world.member('ling@korvi.test'),
    car,
    status: 'requested',
    ...period,
  });
  // With instant booking, the other guest goes on to payment without an answer from the host.
  await host(`PATCH listings/${car.uuid}`, { isInstant: true });
  const wish = { listingUUID: car.uuid, ...period, paymentType: 'dodi' };
  const { paymentIntentUUID } = (await (await as('aina'))('POST booking/request', wish)).body;
  const accept = () => host('PATCH reservation', { id: request.id, status: 'accepted' });
  // `checkCar` refuses before any status is written, so the request still stands and could be
  // accepted later if the payment came to nothing.
  expect((await accept()).body.message).toMatch(/^Another guest is paying/);
  expect(request.status).toBe('requested');
  await send(`POST /test/payments/${paymentIntentUUID}`);
  // The host's list is read between the payment and the look at the status, as the app would do
  // it.
  await host('GET reservation');
  expect(request.status).toBe('pending_refund');
});

test.each([
  ['a number plate that is listed, however it is written', { registrationNo: 'wxk1000' }, 409],
  ['a photo that somebody else has sent', { exteriorMedia: [{ id: 'not-mine', url: '/x' }] }, 422],
  ['a price of nothing', { pricing: { basePrice: 0 } }, 422],
])('%s is refused, and the listing stays as it was', async (_, change, status) => {
  const host = await as('farid');
  const { uuid } = carNamed(server().world, 'City');
  // A new description goes along with each fault. For the photo and the price, `changeListing` has
  // already written it to its copy when the refusal comes, so this would show if the copy were the
  // listing itself.
  const answer = await host(`PATCH listings/${uuid}`, { description: 'Changed', ...change });
  expect(answer.status).toBe(status);
  expect(carNamed(server().world, 'City').description).not.toBe('Changed');
});

test('a car is tagged "long-term" as long as its host offers long stays', async () => {
  const host = await as('farid');
  const { uuid } = carNamed(server().world, 'City');
  // Only the switch is sent, so the base price must come from the pricing that the car has. Going
  // from off to on shows the tag both taken away and put back.
  for (const isOffered of [false, true]) {
    const { body } = await host(`PATCH listings/${uuid}`, { pricing: { weeklyMonthlyPricing: isOffered } });
    expect(body.tags.includes('long-term')).toBe(isOffered);
  }
});

test('the deposit for a tracker that comes with a new car is taken once the car is let through, without days as yet', async () => {
  const { world } = server();
  const farid = world.member('farid@korvi.test');
  // The wallet is filled with just the amount that the order will cost, and the balance to compare
  // with is read after that.
  changeBalance(world, farid, 180, { type: 'payout' });
  const before = balanceOf(world, farid).myr;
  const car = cars(world).find((one) => one.host === farid && one.status === 'processing');
  const order = { listingIds: [car?.id], deliveryId: farid.addresses[0]?.id };
  const paymentMethodId = methodsOf(world, farid).find(({ type }) => type === 'wallet')?.id;
  const host = await as('farid');
  expect((await host('POST listings/tracking-device/request', { ...order, paymentMethodId })).status).toBe(
    204,
  );
  // Ordering takes no money while the car still waits for approval.
  expect(balanceOf(world, farid).myr).toBe(before);
  // Approval without any days gives the status "set_availability". That is enough for the deposit
  // of 180 to be taken.
  await send(`PATCH /test/listings/${car?.uuid}`, { status: 'approved', availability: [] });
  expect(car?.status).toBe('set_availability');
  expect(balanceOf(world, farid).myr).toBe(before - 180);
});

test('nobody changes the car of another host', async () => {
  const { uuid } = carNamed(server().world, 'City');
  // The answer is the same 404 as for a car that does not exist.
  expect((await (await as('kavitha'))(`PATCH listings/${uuid}`, { description: 'Mine' })).status).toBe(404);
});

test('the list of all bookings leaves out what ended over a week ago, but no car that is still out; the car has them all', async () => {
  const { world } = server();
  const [guest, car] = [world.member('ling@korvi.test'), carNamed(world, 'Myvi')];
  // The pairs are days ago: a trip [9, 8] ended eight days ago, past the limit of seven, and [7,
  // 6] ended six days ago, within it.
  const [old, recent, out] = [
    addPastTrip(world, guest, car, [9, 8]),
    addPastTrip(world, guest, car, [7, 6]),
    addPastTrip(world, guest, car, [9, 8]),
  ];
  // This trip has the same days as the old one and no end of its own, so `isLongOver` falls back
  // on the requested end, eight days ago. Its status alone keeps it in the list.
  Object.assign(out, { status: 'start_driving', bookingEndAt: undefined });
  const host = await as('farid');
  // Tells for each of the three trips, in the order above, whether the list at that path has it.
  const listed = async (path: string) => {
    const list: { id: number }[] = (await host(`GET ${path}`)).body;
    return [old, recent, out].map(({ id }) => list.some((booking) => booking.id === id));
  };
  expect(await listed('reservation')).toEqual([false, true, true]);
  expect(await listed(`reservation/${car.uuid}?uuid=${car.uuid}`)).toEqual([true, true, true]);
  const all: Reservation[] = (await host(`GET reservation/${car.uuid}?uuid=${car.uuid}`)).body;
  // The past trips of the car must come with the latest start first.
  const past = all.filter(({ tag }) => tag === 'history').map(({ requestStartAt }) => requestStartAt);
  expect(past).toEqual([...past].sort().reverse());
  // With them, the bookings of a car with hundreds of trips would be 44 MB.
  expect(all.flatMap(({ listing }) => listing.reviews)).toEqual([]);
});
