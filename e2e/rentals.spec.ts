/*
 * Follows guests through their bookings: starting a trip, cancelling, reporting and withdrawing,
 * mostly while something changes or breaks in between. The tests pick a booking that the world
 * already holds, and several edit that object in place to play the backend's side, so the page
 * learns of it only when it reads again. Planned failures and held answers fix the moment at which
 * the page is looked at. `visibilitychange` events, sent by hand, make an open page read its
 * booking anew.
 */
import { formatPrice } from 'App/ui/text/formatPrice';
import type { Page } from '@playwright/test';
import { payments, settle } from 'backend/payments/payments';
import { bookingsNow } from 'backend/rentals/bookings';
import type { TestWorld } from 'backend/server/world';
import {
  button,
  expect,
  field,
  followLink,
  heading,
  isOnTab,
  openTab,
  photo,
  press,
  startWithLink,
  tab,
  test,
} from './fixtures';

/** Hours are those of the car's country, wherever the device believes to be. */
test.use({ timezoneId: 'America/New_York' });

const bookingOf = (world: TestWorld, email: string, status: string) => {
  // The tests change the object found here and watch it change, so it must be the backend's own.
  // The guest is compared by identity with the member.
  const booking = bookingsNow(world).find(
    (one) => one.guest === world.member(email) && one.status === status,
  );
  if (!booking) throw new Error(`${email} has no booking that is ${status}`);
  return booking;
};

test('the trip of today stays in view without a line, also when the app starts anew, and can begin', async ({
  context,
  page,
  world,
  signIn,
}) => {
  await signIn('aina@korvi.test');
  const trip = bookingOf(world, 'aina@korvi.test', 'active');
  // Hours 9 and 18 in Malaysia have to appear as 09:00 am - 06:00 pm, although the browser's time
  // zone is New York.
  trip.requestStartAt = world.clock.at('MY', 1, 9);
  trip.requestEndAt = world.clock.at('MY', 2, 18);
  trip.status = 'accepted';
  await startWithLink(page, { page: 'rent' });
  await isOnTab(page, /^Upcoming/);
  // The app has now seen the trip as accepted. On the next start the fresh list is a second late,
  // so at first the page has no more than what it knew.
  trip.status = 'active';
  world.next('GET /core/v1/booking/my-requests').delay(1000);
  await startWithLink(page, { page: 'rent' });
  await expect(button(page, 'START DRIVING')).toBeVisible();
  await expect(page.getByText('09:00 am - 06:00 pm', { exact: false })).toBeVisible();

  // With both lists cut off, the trip can be shown from here on only out of what the app has kept,
  // across a change of tab and a new start.
  await page.route(/booking\/(my-requests|history)/, (route) => route.abort());
  await openTab(page, /explore/i);
  await openTab(page, /bookings/i);
  await expect(button(page, 'START DRIVING')).toBeVisible();
  await startWithLink(page, { page: 'rent' });
  await expect(button(page, 'START DRIVING')).toBeVisible();
  await expect(page.getByText('09:00 am - 06:00 pm', { exact: false })).toBeVisible();

  // Requests still under way would otherwise be cut by going offline. The trip then has to begin
  // without a connection.
  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  await press(page, 'START DRIVING');
  await expect(button(page, 'START INSPECTION')).toBeVisible();
});

test('a booking is cancelled together with the choice of where its money goes', async ({
  context,
  page,
  world,
  signIn,
}) => {
  const booking = bookingOf(world, 'putri@korvi.test', 'accepted');
  const sent = () => world.sent(`POST /core/v1/booking/${booking.id}/cancel`);
  await signIn('putri@korvi.test');
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -6.2, longitude: 106.82 });
  await startWithLink(page, { page: 'rent' });
  await expect(tab(page, /^1 bookings$/i)).toBeVisible();
  await openTab(page, /^Upcoming/);
  await press(page, /^Accepted/);
  await press(page, 'CANCEL BOOKING');
  await page.getByRole('radio', { name: 'I have changed my mind about the booking' }).click();
  await press(page, 'CANCEL BOOKING');
  await page.getByRole('radio', { name: /^Your payment amount/ }).click();
  expect(sent()).toHaveLength(0);

  const { requestStartAt } = booking;
  // 2.5 hours ahead is inside the last day, which costs a fee, and also inside the last 3 hours,
  // in which the backend refuses. The old start is kept to undo this below.
  booking.requestStartAt = world.clock.in(2.5 * 3600_000);
  // Meanwhile the last day before the trip has begun. Nobody pays its fee without having seen it.
  await press(page, 'REFUND');
  const warning = page.getByText('Not cancelled yet', { exact: false });
  await expect(warning).toBeVisible();
  // One day's price is lost: of a net amount of 900,000 at 300,000 a day, 600,000 would be left to
  // show.
  const left = (booking.netAmount ?? 0) - (booking.quote.perDayAmount ?? 0);
  await expect(page.getByText(formatPrice(left, 'idr') ?? '', { exact: true })).toBeVisible();
  expect(sent()).toHaveLength(0);
  const answer = world.next(`POST /core/v1/booking/${booking.id}/cancel`).hold();
  await press(page, 'REFUND');
  await expect.poll(() => sent().length).toBe(1);
  // `count()` looks once and does not wait, so this holds for the very moment at which the request
  // is still unanswered.
  expect(await warning.count()).toBe(0);
  answer();
  await expect(page.getByText('cannot be cancelled in the last 3 hours', { exact: false })).toBeVisible();
  // The refused request cancelled nothing, so with the old start back the same button must get
  // through.
  booking.requestStartAt = requestStartAt;
  await press(page, 'REFUND');
  await expect(page.getByText('Thank you')).toBeVisible();
  expect(sent().at(-1)?.body).toEqual({
    id: booking.id,
    reason: 'I have change my mind about the booking',
    refundToWallet: false,
  });
  await press(page, 'OKAY');
  await expect(tab(page, /^Upcoming \(1\)/)).toBeVisible();
  await expect(tab(page, /^1 bookings$/i)).toBeVisible();
});

test('a cancellation counts although its answers get lost, and nobody leaves before it is told', async ({
  page,
  world,
  signIn,
}) => {
  const booking = bookingOf(world, 'putri@korvi.test', 'accepted');
  await signIn('putri@korvi.test');
  await startWithLink(page, { page: 'rent' });
  await openTab(page, /^Upcoming/);
  await press(page, /^Accepted/);
  await press(page, 'CANCEL BOOKING');
  await page.getByRole('radio', { name: 'I have changed my mind about the booking' }).click();
  await press(page, 'CANCEL BOOKING');

  let cutLine = () => {};
  const isCut = new Promise<void>((done) => {
    cutLine = done;
  });
  // The cancellation does reach the backend through `route.fetch()`, but its answer is withheld
  // and then dropped. Reading the booking is blocked as well, or the page could find out that way
  // that it is cancelled.
  await page.route(`**/booking/${booking.id}/cancel`, async (route) => {
    await page.route(`**/booking/${booking.id}`, (reading) => reading.abort());
    await route.fetch();
    await isCut;
    await route.abort();
  });
  await press(page, 'REFUND');
  await expect.poll(() => booking.status).toBe('cancelled');
  // Neither going back nor Escape may close the window while the outcome is open. The choice is
  // locked too, as it may already have been taken.
  await page.goBack();
  await page.keyboard.press('Escape');
  const otherWay = page.getByRole('radio', { name: /^Your payment amount/ });
  await expect(otherWay).toBeDisabled();
  cutLine();
  await expect(page.getByText('Network error!')).toBeVisible();

  // With the routes gone, the second choice gets an answer. It comes too late to change the first,
  // which the backend took although the page never heard so.
  await page.unrouteAll();
  await otherWay.click();
  await press(page, 'REFUND');
  await expect(page.getByText('the first choice that reached us counts', { exact: false })).toBeVisible();
  await press(page, 'OKAY');
  await expect(tab(page, /^Upcoming \(1\)/)).toBeVisible();
});

test('a booking that is paid for while its guest gives it up stands, and is shown as it is', async ({
  page,
  world,
  signIn,
}) => {
  const booking = bookingOf(world, 'aina@korvi.test', 'processing');
  await signIn('aina@korvi.test');
  await startWithLink(page, { page: 'rent' });
  await openTab(page, /^Upcoming/);
  await press(page, /^Pending payment/);
  await press(page, 'CANCEL');
  // The money arrives between opening the question and confirming it, so the page has to look at
  // the booking once more before it cancels.
  for (const payment of payments(world).values()) settle(payment);
  await press(page, 'CONFIRM');
  await expect(page.getByText('Your payment has arrived', { exact: false })).toBeVisible();
  await expect(page.getByText('You have not paid for this booking yet')).toBeHidden();
  expect(world.sent(`POST /core/v1/booking/${booking.id}/cancel`)).toHaveLength(0);

  booking.status = 'cancelled';
  // The tab never really goes to the background here; the event alone has to make the page read
  // the booking.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(button(page, 'BOOK AGAIN')).toBeVisible();
});

async function openReport(page: Page) {
  // Expects to start in the bookings, with an accepted one listed under Upcoming, and leaves the
  // report open.
  await openTab(page, /^Upcoming/);
  await press(page, /^Accepted/);
  await press(page, 'Booking Details');
  await press(page, 'REPORT AN ISSUE');
}

test('a report keeps its text and its photo until it has arrived, and whoever a link leads away hears of it', async ({
  page,
  world,
  signIn,
}) => {
  const booking = bookingOf(world, 'aina@korvi.test', 'accepted');
  const request = `POST /core/v1/booking/${booking.id}/report`;
  await signIn('aina@korvi.test');
  await startWithLink(page, { page: 'rent' });
  await openReport(page);
  await page.getByRole('radio', { name: "It's something else" }).click();
  await field(page, 'State your reason').fill('A flat tyre');
  world.next('POST /core/v1/media').fail(500);
  // The wait has to begin before the press, or the file chooser could open unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Add photo');
  await press(page, 'Use Camera');
  await (await chooser).setFiles({ name: 'tyre.png', mimeType: 'image/png', buffer: photo() });
  await press(page, 'Try again');
  await expect(button(page, 'Photo 1')).toBeVisible();

  await page.keyboard.press('Escape');
  await press(page, 'REPORT AN ISSUE');
  await expect(button(page, 'Photo 1')).toBeVisible();
  const answer = world.next(request).hold();
  await press(page, 'REPORT');
  await followLink(page, { page: 'referral' });
  await expect(heading(page, 'Shout out & Earn')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  answer();
  await expect(page.getByText('Reported successfully!')).toBeVisible();
  // `[{}]` accepts any one object: exactly one photo is sent, however often its upload was tried.
  expect(world.sent(request)[0]?.body).toMatchObject({ comment: 'A flat tyre', media: [{}] });
  await press(page, 'back');
  await press(page, 'REPORT AN ISSUE');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});

test('what is written outlives its page, and what is sent from there is told wherever its writer is', async ({
  page,
  world,
  signIn,
}) => {
  const booking = bookingOf(world, 'aina@korvi.test', 'accepted');
  const request = `POST /core/v1/booking/${booking.id}/report`;
  await signIn('aina@korvi.test');
  await startWithLink(page, { page: 'rent' });
  await openReport(page);
  await page.getByRole('radio', { name: "It's something else" }).click();
  await field(page, 'State your reason').fill('A flat tyre');
  await followLink(page, { page: 'rent' });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await startWithLink(page, { page: 'rent' });

  // The failed round must leave the text for the second one, which begins by checking it. Only
  // success empties the report.
  for (const fail of [true, false]) {
    await openReport(page);
    await expect(field(page, 'State your reason')).toHaveValue('A flat tyre');
    const next = world.next(request);
    if (fail) next.fail(500);
    // In the first round the same request is both held and made to fail, so its outcome is told
    // after the writer has left.
    const answer = next.hold();
    await press(page, 'REPORT');
    await expect.poll(() => world.sent(request).length).toBe(fail ? 1 : 2);
    await followLink(page, { page: 'rent' });
    await expect(page.getByRole('dialog')).toHaveCount(0);
    answer();
    const told = fail ? /^Your text wasn't sent/ : 'Reported successfully!';
    await expect(page.getByText(told)).toBeVisible();
  }
  await openReport(page);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});

test('a request that is declined while its guest looks at it leads to the refund, and others stay counted', async ({
  page,
  world,
  signIn,
}) => {
  const booking = bookingOf(world, 'aina@korvi.test', 'accepted');
  booking.status = 'requested';
  if (booking.paymentIntent) booking.paymentIntent.paymentMethod = { channel: 'wallet' };
  await signIn('aina@korvi.test');
  await startWithLink(page, { page: 'rent' });
  await openTab(page, /^Upcoming/);
  await press(page, /^Requested/);
  await expect(button(page, 'WITHDRAW BOOKING')).toBeVisible();
  const answer = { id: booking.id, status: 'rejected', reason: 'I am ill' };
  // The host declines through the API, as the member who owns the car, while the guest's page
  // still shows the old state.
  await world.as(booking.car.host)('PATCH /core/v1/reservation', answer);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await press(page, 'REQUEST FOR REFUND');
  await expect(page.getByRole('radio')).toHaveCount(1);
  await press(page, 'REFUND');
  await press(page, 'OKAY');
  await expect(tab(page, /^1 bookings$/i)).toBeVisible();
});

test('whoever withdraws a request for which nothing was paid hears that its host was faster', async ({
  page,
  world,
  signIn,
}) => {
  const booking = bookingOf(world, 'aina@korvi.test', 'accepted');
  Object.assign(booking, { status: 'requested', refundToWalletEnabled: false });
  await signIn('aina@korvi.test');
  await startWithLink(page, { page: 'rent' });
  await openTab(page, /^Upcoming/);
  await press(page, /^Requested/);
  await press(page, 'WITHDRAW BOOKING');
  // Stops at the reason, before anything is confirmed. When the host's answer arrives, this
  // question has to vanish, since there is nothing left to withdraw.
  await page.getByRole('radio').first().click();
  const answer = { id: booking.id, status: 'rejected', reason: 'I am ill' };
  await world.as(booking.car.host)('PATCH /core/v1/reservation', answer);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByText('The request did not become a booking')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(button(page, 'BOOK AGAIN')).toBeVisible();
});
