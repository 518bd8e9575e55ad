/*
 * Takes a guest through the checkout and the promo page while answers get lost, fail or come late,
 * and checks that nobody is charged twice, for an unseen total or for the wrong car. The tests
 * compare three things: the text on the page, the requests the server received, and the server's
 * own bookings and balances. Answers are spoiled just before the step that asks for them, since a
 * spoiled answer goes to the next matching request. Many steps wait for a request to arrive before
 * going on, because otherwise the race under test might not take place.
 */
import { local } from 'App/base/time';
import type { Page } from '@playwright/test';
import { carNamed } from 'backend/car/seed';
import { addCard, methodsOf } from 'backend/payments/methods';
import { bookings } from 'backend/rentals/bookings';
import type { TestWorld } from 'backend/server/world';
import { balanceOf } from 'backend/wallet/wallet';
import {
  button,
  expect,
  field,
  followLink,
  heading,
  isOnTab,
  loseAnswers,
  press,
  pressOn,
  startWithLink,
  tab,
  test,
} from './fixtures';

const AINA = 'aina@korvi.test';
/**
 * Method and path together form the key by which the server's answers are prepared and its
 * received requests are looked up.
 */
const REQUEST = 'POST /core/v1/booking/request';
const CHECK = 'POST /core/v1/booking/check-availability';
const REDEEM = 'POST /promo/user-promos';
const SUCCESS = 'Booking Successful';

/** Goes to the second step of the checkout, for a trip by night, when no car is brought or fetched. */
async function checkOut(page: Page, world: TestWorld) {
  // Days are counted from the server's clock, in Malaysian time. From 23:00 on day 10 to 23:00 on
  // day 12 makes two days, which cost RM250 in the tests below.
  const night = (day: number) => world.clock.at('MY', day, 23);
  const period = { startDate: night(10), endDate: night(12) };
  await startWithLink(page, { page: 'listing', id: carNamed(world, 'Myvi').uuid, ...period });
  await press(page, 'NEXT');
  await expect(page.getByText('Step 1/2')).toBeVisible();
  await press(page, 'NEXT');
  await expect(page.getByText('Step 2/2')).toBeVisible();
}

/** Counts from now on: what Aina is charged, and how often she books. */
function countBookings(world: TestWorld) {
  // Balance and count are read now and kept by the returned function, which gives the differences
  // at the time it is called. So this has to run before PAY. Only money that leaves the ringgit
  // balance counts as charged.
  const balance = balanceOf(world, world.member(AINA)).myr;
  const count = () => bookings(world).filter(({ guest }) => guest === world.member(AINA)).length;
  const before = count();
  return () => ({
    charged: balance - balanceOf(world, world.member(AINA)).myr,
    booked: count() - before,
  });
}

test.beforeEach(({ signIn }) => signIn(AINA));

test('a guest is charged once, although the answer is lost and the button pressed again', async ({
  page,
  world,
}) => {
  const sums = countBookings(world);
  await checkOut(page, world);
  // The server still receives and books the request; only the page does not hear of it.
  await loseAnswers(page, '**/booking/request');
  await press(page, 'PAY', 2);
  await expect(page.getByText(SUCCESS)).toBeVisible({ timeout: 20_000 });
  expect(sums()).toEqual({ charged: 250, booked: 1 });
  // Neither the second press nor the lost answer led to another request, so the page learned of
  // the booking in some other way than by asking for it again.
  expect(world.sent(REQUEST)).toHaveLength(1);
  const reports = () => world.stream.filter(({ topic }) => topic === 'add_payment_info').length;
  // The report may arrive after the success message, hence the polling.
  await expect.poll(reports).toBe(1);
});

test('a guest who reloads the page while it books hears what became of the booking', async ({
  page,
  world,
}) => {
  const sums = countBookings(world);
  await checkOut(page, world);
  await press(page, 'PAY');
  // Leaving earlier could cancel the request before the server has it, and there would be no
  // booking to hear about.
  await expect.poll(() => world.sent(REQUEST).length).toBe(1);
  // A full load discards what the app held in memory, yet the result must still be announced.
  await page.goto('/');
  await expect(page.getByText(SUCCESS)).toBeVisible({ timeout: 20_000 });
  expect(sums()).toEqual({ charged: 250, booked: 1 });
  await page.reload();
  // Waits for the home page first, because a text also counts as hidden on a page that is still
  // empty.
  await expect(button(page, /^Perodua Myvi/)).toBeVisible();
  await expect(page.getByText(SUCCESS)).toBeHidden();
});

test('a guest who leaves the checkout without an answer is told of the booking when the line is back', async ({
  context,
  page,
  world,
}) => {
  const sums = countBookings(world);
  await checkOut(page, world);
  await loseAnswers(page, '**/booking/request');
  // Fails until further notice and not just once. With the answer lost too, the page has no way to
  // learn what became of the booking.
  world.next('GET /core/v1/booking/my-requests').fail(500).always();
  await press(page, 'PAY');
  await expect(page.getByText(/^We do not know yet/)).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByText('Step 1/2')).toBeVisible();
  // The server recovers while the page is offline, so the news can only come once the connection
  // returns.
  await context.setOffline(true);
  world.answerAsUsual();
  await context.setOffline(false);
  await expect(page.getByText(SUCCESS)).toBeVisible({ timeout: 20_000 });
  expect(sums()).toEqual({ charged: 250, booked: 1 });
});

test('a guest can pay by their next card when the chosen one was removed on another device', async ({
  page,
  world,
}) => {
  const aina = world.member(AINA);
  await checkOut(page, world);
  await page.getByRole('radio', { name: /^Credit/ }).click();
  await press(page, 'PROCEED');
  await expect(page.getByText('xxxx 4242')).toBeVisible();
  // Empties the server's own list in place; a new array would leave the old cards where the server
  // looks.
  methodsOf(world, aina).length = 0;
  addCard(world, aina, ['mastercard', '4444', 'CIMB Bank']);
  // With the chosen card gone, this press books nothing but moves the choice on to the new card.
  await press(page, 'PAY');
  await expect(page.getByText('xxxx 4444')).toBeVisible();

  world.next(REQUEST).fail(500);
  await press(page, 'PAY');
  await expect(page.getByText(/^We do not know yet/)).toBeVisible();
  // Keeps the page waiting for the list of bookings, so that the message about confirming stays
  // long enough to be seen.
  const answer = world.next('GET /core/v1/booking/my-requests').hold();
  await press(page, 'PAY');
  await expect(page.getByText(/^We are confirming your booking/)).toBeInViewport();
  answer();
  await expect(page.getByText(SUCCESS)).toBeVisible({ timeout: 20_000 });
});

test('nobody pays a total that they have not seen', async ({ page, world }) => {
  const sums = countBookings(world);
  await checkOut(page, world);
  await press(page, 'Select promo code');
  await page.getByRole('radio', { name: /^Weekend getaway/ }).click();
  // Set after the promo is picked and before it is applied, so the page is left with the old total
  // of RM250.
  world.next(CHECK).fail(500);
  await press(page, 'APPLY PROMO');
  await expect(page.getByText('We could not update this price.').last()).toBeVisible();
  // The promo takes off RM22, and 250 - 22 = 228. The page shows this new total and sends no
  // booking; only the next PAY agrees to it.
  await press(page, 'PAY');
  await expect(page.getByText('The total is now RM228', { exact: false })).toBeVisible();
  expect(world.sent(REQUEST)).toHaveLength(0);
  await press(page, 'PAY');
  await expect(page.getByText(SUCCESS)).toBeVisible({ timeout: 20_000 });
  expect(sums()).toEqual({ charged: 228, booked: 1 });
});

test('the total is that of the latest choice, however late an earlier price comes', async ({
  page,
  world,
}) => {
  const car = carNamed(world, 'X70');
  // Cuts off minutes, seconds and milliseconds, so that start and end are exactly two days apart.
  const noonIn = (days: number) => local().add(days, 'day').hour(12).startOf('hour').toISOString();
  const choose = (name: RegExp) => page.getByRole('radio', { name }).click();
  const shows = (total: number) =>
    expect(page.getByText(`RM${total} total`, { exact: true })).toBeVisible({ timeout: 10_000 });
  const checks = () => world.sent(CHECK).map(({ body }) => body);

  await startWithLink(page, {
    page: 'listing',
    id: car.uuid,
    startDate: noonIn(2),
    endDate: noonIn(4),
  });
  await press(page, 'next');
  await expect(heading(page, 'Checkout')).toBeVisible();
  const rent = 2 * car.pricing.basePrice;
  // The extra protection is chosen from the start and adds RM30 to the two days' rent.
  await shows(rent + 30);
  expect(checks().at(-1)).toMatchObject({ insurancePackage: 'extra-protection', addons: [] });

  await choose(/Basic/);
  await shows(rent);
  const asked = checks().length;
  // Holds the price for SCDW, which will be outdated by the time it is released.
  const answer = world.next(CHECK).hold();
  // Every check goes to the same address, so the late one is told apart by the package in its
  // request.
  const late = page.waitForResponse((answer) => !!answer.request().postData()?.includes('extra-protection'));
  await choose(/SCDW/);
  // Without this wait, Basic could be chosen before the check for SCDW is out, and the held answer
  // might belong to the wrong choice.
  await expect.poll(() => checks().length).toBe(asked + 1);
  await choose(/Basic/);
  await shows(rent);
  answer();
  // Only after the outdated answer has arrived does the unchanged total mean anything.
  await late;
  await shows(rent);

  world.next(CHECK).fail(500);
  await choose(/SCDW/);
  await expect(page.getByText('We could not update this price.')).toBeVisible();
  // A failed check leaves the last known total standing; trying again brings the RM30 for SCDW.
  await shows(rent);
  await press(page, 'Try again');
  await shows(rent + 30);

  await press(page, 'next');
  await expect(page.getByText('Step 1/2')).toBeHidden();
});

test('what was chosen for one car is not booked with another', async ({ page, world }) => {
  const noon = (day: number) => world.clock.at('MY', day, 12);
  const linkTo = (name: string) => ({
    page: 'listing',
    id: carNamed(world, name).uuid,
    startDate: noon(10),
    endDate: noon(12),
  });
  // Looks at the latest check only and ignores fields that are not named. It polls because a
  // choice on the page sends its check a little later.
  const isAsked = (wish: Record<string, unknown>) =>
    expect.poll(() => world.sent(CHECK).at(-1)?.body).toEqual(expect.objectContaining(wish));
  // A locator is looked up anew at each use, so after moving between cars it means the last match
  // on the page at that moment.
  const basic = page.getByRole('radio', { name: /Basic/ }).last();

  await startWithLink(page, linkTo('Myvi'));
  await press(page, 'next');
  await press(page, /^Pick up address/);
  await page.getByRole('radio').first().click();
  await press(page, 'proceed');
  await basic.click();
  // The list must hold exactly one addon, whatever its content: the pick-up at the chosen address.
  await isAsked({ insurancePackage: 'basic-protection', addons: [expect.anything()] });

  // This one is not brought or fetched.
  await followLink(page, linkTo('X70'));
  await press(page, 'next');
  await isAsked({ insurancePackage: 'extra-protection', addons: [] });
  await expect(basic).not.toBeChecked();

  // The first Back leaves the checkout of the X70 for its listing, the second leads to the Myvi's
  // checkout, where Basic must still be chosen.
  for (const _ of ['to the X70', 'to the checkout of the Myvi']) await press(page, 'Back');
  await expect(basic).toBeChecked();

  // An address is gone for both ways, even if only one of them has it.
  await press(page, /^Delivery address/);
  await pressOn(page, page.getByRole('button', { name: /^Delete/ }).first());
  await press(page, 'Back');
  // Deleting the address also takes the addon away, while the insurance stays as it was.
  await isAsked({ insurancePackage: 'basic-protection', addons: [] });
});

test('a guest in Malaysia reads whose time a car in Jakarta is booked in, and pays in rupiah for its delivery', async ({
  page,
  world,
}) => {
  const aina = world.member(AINA);
  // Aina gets Putri's addresses, the same array, so that the address in Jakarta can be picked.
  // This has to happen before the page loads them.
  aina.addresses = world.member('putri@korvi.test').addresses;
  const noon = (day: number) => world.clock.at('MY', day, 12);
  const period = { startDate: noon(40), endDate: noon(42) };
  const whoseTime = page.getByText(/^Times in Malaysia/).last();
  await startWithLink(page, { page: 'listing', id: carNamed(world, 'Avanza').uuid, ...period });
  await expect(whoseTime).toBeVisible();
  await press(page, 'NEXT');
  await page.getByRole('checkbox', { name: /^Delivery/ }).click();
  await press(page, /^Pick-up\/Drop-off address/);
  await page
    .getByRole('radio', { name: /^Rumah/ })
    .first()
    .click();
  await press(page, 'PROCEED');
  await press(page, 'NEXT');
  await expect(whoseTime).toBeVisible();
  await expect(page.getByRole('radio', { name: /^Wallet/ })).toBeHidden();
  await press(page, 'PAY');
  // The first address is the one picked above, and the booking must carry it, with the amount in
  // rupiah.
  const [deliveryAddress] = aina.addresses;
  await expect
    .poll(() => bookings(world).at(-1))
    .toMatchObject({ guest: aina, deliveryAddress, netAmount: 820_000 });
});

test('a guest who comes back to the checkout after the pick-up does not pay for days that are gone', async ({
  page,
  world,
}) => {
  // Must come before the first page load, so that the app starts with a clock the test can move.
  await page.clock.install();
  await checkOut(page, world);
  // The pick-up is at 23:00 on day 10, so eleven days later it has passed at any hour of the day,
  // while the return on day 12 is still ahead.
  const elevenDays = 11 * 86_400_000;
  world.clock.advance(elevenDays);
  // The browser moves by the same amount as the server; otherwise the two would disagree about
  // what has passed.
  await page.clock.fastForward(elevenDays);
  await press(page, 'PAY');
  await expect(page.getByText('This pick-up time has passed', { exact: false }).first()).toBeVisible();
  expect(world.sent(REQUEST)).toHaveLength(0);
  for (const _ of ['to the first step', 'to the car']) await press(page, 'Back');
  // The car asks for dates again, so the outdated period is no longer kept.
  await expect(button(page, 'select dates')).toBeVisible();
});

test('a link fills in its promo code, and a code that could not be sent stays typed', async ({
  page,
  world,
}) => {
  const link = { page: 'promo', title: 'To the hills', description: 'RM30 off' };
  await startWithLink(page, { ...link, code: 'GENTING' });
  // The link has only filled in the code; it is sent, and fails, when ADD PROMO is pressed.
  world.next(REDEEM).fail(500);
  await press(page, 'ADD PROMO');
  await expect(page.getByRole('button', { name: /something went wrong/i })).toBeVisible();
  await expect(field(page, 'Search or add promo code')).toHaveValue('GENTING');
  await press(page, 'Add this promo code');
  await expect(page.getByText('Up to the highlands').first()).toBeInViewport();
  // The field is cleared only after success; after the failure above it kept the code.
  await expect(field(page, 'Search or add promo code')).toHaveValue('');

  // Another one, while the page is open.
  await followLink(page, { ...link, title: 'Durian', code: 'DURIAN' });
  await press(page, 'DISMISS');
  await expect(field(page, 'Search or add promo code')).toHaveValue('DURIAN');
  // One failed and one repeated attempt for GENTING. DURIAN was filled in but not sent.
  expect(world.sent(REDEEM)).toHaveLength(2);
});

test('all public promos load while somebody scrolls, and a double tap redeems one once', async ({
  page,
  world,
}) => {
  await startWithLink(page, { page: 'promo' });
  await tab(page, 'Redeemable Promos').click();
  // The end of the list is reached while its next page is on its way.
  world.next('GET /promo/promos').delay(1000);
  // Repeats the whole block until the promo is in view. The pointer has to be over the list for
  // the wheel to scroll it, and the short timeout makes a try give up quickly and scroll on.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 900);
    await expect(button(page, 'Redeem IPOHWHITE')).toBeInViewport({ timeout: 200 });
  }).toPass();
  // Each page is asked for once and in order, even though scrolling goes on while one is delayed.
  expect(world.sent('GET /promo/promos').map(({ query }) => query.page)).toEqual(['1', '2', '3']);

  // Keeps the request open for 300 ms, so the second tap comes while the first is unanswered.
  world.next(REDEEM).delay(300);
  await press(page, 'Redeem IPOHWHITE', 2);
  await expect(page.getByRole('button', { name: /promo is redeemed/i })).toBeVisible();
  expect(world.sent(REDEEM)).toHaveLength(1);
  await isOnTab(page, 'My Promos', { timeout: 10_000 });
  await expect(page.getByText('White coffee').first()).toBeInViewport();
});
