/*
 * Checks how soon guests and hosts see what the other side has done to a booking. The tests change
 * bookings on the test server, by hand or by a request made in the other person's name, then play
 * the page's clock on and look at the screen or at the requests that arrived. The clock is
 * installed before the page is opened, so that the app's timers run on it from the start.
 */
import type { Page } from '@playwright/test';
import { addBooking, type Booking, bookingsNow } from 'backend/rentals/bookings';
import type { TestWorld } from 'backend/server/world';
import { button, expect, openTab, press, startWithLink, test } from './fixtures';

const AINA = 'aina@korvi.test';
const FARID = 'farid@korvi.test';
const REQUESTS = 'GET /core/v1/reservation';

const TEN_SECONDS = 10_000;

/** Nobody touches the app in these ten seconds. */
async function waitTenSeconds(page: Page) {
  await page.waitForLoadState('networkidle');
  // The page's timers that fall due in this span are fired, so ten seconds pass without a real
  // wait of that length.
  await page.clock.runFor(TEN_SECONDS);
}

/**
 * Takes the first request that the host has yet to answer. The hosts are compared as objects, not
 * by email. Without such a request it throws, so that a changed scenario shows up here and not as
 * a puzzling screen later.
 */
function requestTo(world: TestWorld, host: string): Booking {
  const request = bookingsNow(world).find(
    ({ car, status }) => car.host === world.member(host) && status === 'requested',
  );
  if (!request) throw new Error(`Nobody has asked ${host} for a car`);
  return request;
}

/** A booking of Aina's that waits for its host again. */
function requestOfAina(world: TestWorld): Booking {
  const booking = bookingsNow(world).find(
    ({ guest, status }) => guest === world.member(AINA) && status === 'accepted',
  );
  if (!booking) throw new Error('Aina has no booking to ask for');
  // This changes the record itself and sends no request, so it has to happen before the page first
  // reads the list.
  booking.status = 'requested';
  return booking;
}

const answer = (world: TestWorld, { id, car }: Booking, status: 'accepted' | 'rejected') =>
  world.as(car.host)('PATCH /core/v1/reservation', { id, status, reason: 'I am ill' });

const takeBack = (world: TestWorld, { id, guest }: Booking) =>
  world.as(guest)(`POST /core/v1/booking/${id}/cancel`, { id, reason: 'I am ill' });

test('a guest who waits for their host reads the answer within ten seconds, on the list and on both pages', async ({
  page,
  world,
  signIn,
}) => {
  const booking = requestOfAina(world);
  await signIn(AINA);
  await page.clock.install();
  await startWithLink(page, { page: 'rent' });
  await openTab(page, /^Upcoming/);
  await expect(button(page, /^Requested/)).toBeVisible();
  await answer(world, booking, 'accepted');
  await waitTenSeconds(page);
  await expect(button(page, /^Accepted/)).toBeVisible();

  // The status is set back without the app's knowledge. The list says Accepted until it is read
  // again, so that is the name to press, while the page behind it must read the booking anew to
  // show that it is pending.
  booking.status = 'requested';
  await press(page, /^Accepted/);
  const waiting = page.getByText('Pending Approval');
  await expect(waiting).toBeVisible();
  await answer(world, booking, 'accepted');
  await waitTenSeconds(page);
  await expect(waiting).toBeHidden();

  booking.status = 'requested';
  await press(page, 'Booking Details');
  await expect(page.getByText('Requested').last()).toBeVisible();
  await answer(world, booking, 'rejected');
  await waitTenSeconds(page);
  await expect(button(page, 'REQUEST FOR REFUND')).toBeVisible();

  // What has ended is not read again and again, nor what another page covers.
  const before = world.received.length;
  // A minute holds six of the ten-second spans, so a repeated reading by this page or by those
  // beneath it would show up among the requests.
  await page.clock.runFor(6 * TEN_SECONDS);
  // The page's map may still be loading.
  const asked = world.received.slice(before).map(({ path }) => path);
  expect(asked.filter((path) => !path.startsWith('/map/'))).toEqual([]);
});

test('a guest who waits for their host reads the past bookings again only once a booking has ended', async ({
  page,
  world,
  signIn,
}) => {
  const past = () => world.sent('GET /core/v1/booking/history').length;
  const booking = requestOfAina(world);
  await signIn(AINA);
  await page.clock.install();
  await startWithLink(page, { page: 'rent' });
  await openTab(page, 'History (3)');
  const before = past();
  await waitTenSeconds(page);
  // A second reading of the open requests proves that the app did ask again in the ten seconds.
  // Without it, an unchanged count of history requests could just mean that nothing had been read
  // at all.
  await expect.poll(() => world.sent('GET /core/v1/booking/my-requests').length).toBeGreaterThan(1);
  await page.waitForLoadState('networkidle');
  expect(past()).toBe(before);
  await answer(world, booking, 'rejected');
  await waitTenSeconds(page);
  // The rejected request joins the three past bookings. The number can become 4 only if the
  // history has been read again.
  await openTab(page, 'History (4)');
});

test('a host sees new requests within ten seconds, and those no more that their guests have taken back', async ({
  page,
  world,
  signIn,
}) => {
  const first = requestTo(world, FARID);
  const { guest, car, requestStartAt, requestEndAt } = first;
  await signIn(FARID);
  await page.clock.install();
  await startWithLink(page, { page: 'cars' });
  await openTab(page, /^New/);
  const offers = page.getByRole('button', { name: /^Accept$/i });
  await expect(offers).toHaveCount(1);
  const second = addBooking(world, { guest, car, status: 'requested', requestStartAt, requestEndAt });
  await waitTenSeconds(page);
  await expect(offers).toHaveCount(2);

  await takeBack(world, second);
  // One failed reading must change nothing: the request that was taken back stays on the list for
  // now, so two offers are still expected, and no warning appears.
  world.next(REQUESTS).fail(500);
  await waitTenSeconds(page);
  await expect(offers).toHaveCount(2);
  await expect(page.getByText('This list may be out of date', { exact: false })).toBeHidden();
  await press(page, 'DECLINE');
  // Stands for a return to the app, which reads the list again without the clock being played on.
  // This reading succeeds, so the decline that was begun has lost its request and one offer is
  // left.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('This request no longer stands')).toBeVisible();
  await expect(offers).toHaveCount(1);

  await press(page, /^Requested/);
  await expect(page.getByText('BOOKING ID')).toBeVisible();
  await takeBack(world, first);
  // Not ten seconds at once: the message may have come and gone in them.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('This request no longer stands')).toBeVisible();
  await expect(offers).toHaveCount(0);
});

test('a host who accepts one of two requests for the same days is not asked about the other one any more', async ({
  page,
  world,
  signIn,
}) => {
  const { car, requestStartAt, requestEndAt } = requestTo(world, FARID);
  const other = world.member('ling@korvi.test');
  addBooking(world, { guest: other, car, status: 'requested', requestStartAt, requestEndAt });
  await signIn(FARID);
  await page.clock.install();
  await startWithLink(page, { page: 'cars' });
  await openTab(page, 'New (2)');
  await press(page, 'ACCEPT');
  await expect(button(page, 'CONFIRM')).toBeVisible();
  // From here on, the list is not read again by itself.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  // This one press has to clear both requests, since no timed reading can take the other one away.
  await press(page, 'CONFIRM');
  await expect(page.getByText('No new booking request')).toBeVisible();
});

test('no request moves away under the finger of a host', async ({ context, page, world, signIn }) => {
  const { guest, car, requestStartAt, requestEndAt } = requestTo(world, FARID);
  await signIn(FARID);
  await page.clock.install();
  await startWithLink(page, { page: 'cars' });
  await openTab(page, /^New/);
  const offers = page.getByRole('button', { name: /^Accept$/i });
  const { x = 0, y = 0 } = (await offers.boundingBox()) ?? {};
  // A raw touch can stay down as long as the test needs, where Playwright's `tap` would lift the
  // finger at once.
  const finger = await context.newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', {
    type: 'touchStart',
    touchPoints: [{ x: x + 9, y: y + 9 }],
  });
  addBooking(world, { guest, car, status: 'requested', requestStartAt, requestEndAt });
  await waitTenSeconds(page);
  // Shows that the list was asked for again while the finger was down. The single offer below is
  // then one held back, not one that nobody has asked about.
  await expect.poll(() => world.sent(REQUESTS).length).toBeGreaterThan(1);
  await page.waitForLoadState('networkidle');
  await expect(offers).toHaveCount(1);
  // No points are given, as no finger is left on the screen. Now the second request may appear.
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(offers).toHaveCount(2);
});
