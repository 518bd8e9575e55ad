/*
 * Books, pays, follows and cancels a hired driver through the pages, and compares the outcome with
 * the trips the simulated server holds. Most tests pass through the same two stages: one picks a
 * drop-off and stops before confirming, the other confirms, picks the car and ticks the checkbox,
 * but leaves PAY to the test. The gap between the stages is where a test can make the next price
 * fail. Counts are taken relative to a number read beforehand, because the server may already hold
 * trips.
 */
import type { Page } from '@playwright/test';
import { HOUR } from 'backend/base/clock';
import { driverTrips } from 'backend/chauffeur/trips';
import { methodsOf } from 'backend/payments/methods';
import { places } from 'backend/place/places';
import {
  expect,
  field,
  heading,
  leaveAndReturn,
  loseAnswers,
  openTab,
  press,
  startWithLink,
  test,
} from './fixtures';

// The granted position lets the pick-up fill itself with the current location, so only a drop-off
// is typed. The browser runs on New York time, half a day away from Malaysia, so code that took
// the browser's zone for that of the trip would be far off.
test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 3.13, longitude: 101.68 },
  timezoneId: 'America/New_York',
});

async function findPlace(page: Page, end: 'Pick up' | 'Drop off', name: string) {
  // The name also becomes a pattern for the suggestion to press, so it must not contain characters
  // that are special in a regular expression.
  await field(page, `Enter ${end} Location`).fill(name);
  await press(page, new RegExp(`^${name}`));
}

/** From the home of the drivers to the checkout, for Aina's own car. */
async function chooseTrip(page: Page) {
  await startWithLink(page, { page: 'wheel_mate' });
  await press(page, 'BOOK WHEELMATE NOW');
  await expect(page.getByText('1 hours (RM22.75)')).toBeVisible();
  await press(page, 'NEXT');
  // Waits until the pick-up is filled in before moving on to the other end.
  await expect(page.getByText('Current Location')).toBeVisible();
  await press(page, 'Enter Drop off location');
  await findPlace(page, 'Drop off', 'Damansara');
}

async function goToCheckout(page: Page) {
  await press(page, 'CONFIRM LOCATION');
  await page.getByRole('radio', { name: /WYN 4821/ }).click();
  await press(page, 'SUBMIT');
  // Works only while the page has a single checkbox, as a click on several matches throws.
  await page.getByRole('checkbox').click();
}

test('a driver is booked once, though the answer gets lost, and comes with a promo', async ({
  page,
  world,
  signIn,
}) => {
  await signIn('aina@korvi.test');
  const aina = world.member('aina@korvi.test');
  // No payment method is picked before PAY, so the test first makes sure that Aina has a wallet.
  expect(methodsOf(world, aina).some(({ type }) => type === 'wallet')).toBe(true);
  const before = driverTrips(world).length;
  await chooseTrip(page);
  await goToCheckout(page);
  await press(page, 'Select promo code');
  await page.getByRole('radio', { name: /DRIVEME20/ }).click();
  await press(page, /^apply/i);
  // The promo takes off RM20: 22.75 - 20 = 2.75, the amount the stored trip must show as well.
  await expect(page.getByText('RM2.75')).toBeVisible();
  // The pattern ends at booking, so the price request under booking/getPrice keeps its answer.
  await loseAnswers(page, /vosk\/booking$/, 1);
  await press(page, 'PAY');
  await expect(heading(page, /received your request/)).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText('Upcoming').first()).toBeVisible({ timeout: 10_000 });
  // A retry that booked again would make this before + 2.
  expect(driverTrips(world)).toHaveLength(before + 1);
  const dropoffAddress = { name: 'Damansara' };
  expect(driverTrips(world).at(-1)).toMatchObject({ status: 'accepted', netAmount: 2.75, dropoffAddress });
});

test('no trip leads from one area to another, whichever way its ends are chosen', async ({
  page,
  world,
  signIn,
}) => {
  const { geo } = places.find(({ name }) => name === 'Gurney Plaza') ?? {};
  // Added before signing in, so that the address is there when the app asks for the saved ones.
  world.member('aina@korvi.test').addresses.push({ id: 'penang', name: 'Penang', placeId: 'penang', geo });
  await signIn('aina@korvi.test');
  await chooseTrip(page);
  await expect(page.getByRole('button', { name: 'CONFIRM LOCATION' })).toBeVisible();
  // Sends the event straight to the element, without the usual checks that it is visible and
  // uncovered.
  await page.getByRole('button', { name: /^Jalan Damansara/ }).dispatchEvent('click');
  // Both fields are emptied, so that the form has nothing to compare the new place with.
  await field(page, 'Enter Pick up Location').fill('');
  await field(page, 'Enter Drop off Location').fill('');
  await press(page, /^Saved Places/);
  await page.getByRole('radio', { name: 'Penang' }).click();
  await press(page, 'SUBMIT');
  await expect(heading(page, 'Select address')).toHaveCount(0);
  await press(page, 'Back');
  await expect(page.getByText('Enter Pick up location')).toBeVisible();
  // The button was there while both ends were valid; its absence shows that the Penang pair cannot
  // be confirmed.
  await expect(page.getByRole('button', { name: 'CONFIRM LOCATION' })).toHaveCount(0);
});

test('nobody pays for a driver without having seen the price', async ({ page, world, signIn }) => {
  await signIn('aina@korvi.test');
  const before = driverTrips(world).length;
  await chooseTrip(page);
  // Placed between the two stages: the first has already shown its price, so the failure hits the
  // one for the checkout.
  world.next('POST /vosk/booking/getPrice').fail(500);
  await goToCheckout(page);
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  await press(page, 'PAY');
  // The first PAY only brings up the price. Once it is on screen the trips are still unchanged,
  // and the second PAY books.
  await expect(page.getByText('RM22.75', { exact: true })).toHaveCount(2);
  expect(driverTrips(world)).toHaveLength(before);
  await press(page, 'PAY');
  await expect.poll(() => driverTrips(world).length).toBe(before + 1);
});

test('a driver who is paid by an e-wallet stands among the activities', async ({ page, world, signIn }) => {
  await signIn('aina@korvi.test');
  await chooseTrip(page);
  await goToCheckout(page);
  await page.getByRole('radio', { name: 'E-wallet' }).click();
  await press(page, 'NEXT');
  await page.getByRole('radio').last().click();
  await press(page, 'PAY');
  // The wallet's payment page is embedded in a frame, which locators on the page itself do not
  // reach into.
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(heading(page, /received your request/)).toBeVisible();
  await expect(page.getByText('Upcoming').first()).toBeVisible();
  expect(driverTrips(world).at(-1)?.status).toBe('accepted');
});

test('the driver is followed until the member moves the map', async ({ page, signIn }) => {
  await signIn('aina@korvi.test');
  await startWithLink(page, { page: 'wheel_mate' });
  await openTab(page, 'Activities');
  await press(page, /View details$/);
  await expect(page.getByText(/^ETA \d+ mins/)).toBeVisible({ timeout: 10_000 });
  // The map may be found as a region, as a canvas or as both, so one match is kept. The click on
  // it ends the following, which makes the button below appear.
  await page
    .getByRole('region')
    .or(page.locator('canvas'))
    .last()
    .click({ position: { x: 200, y: 100 } });
  await press(page, 'Follow the Wheelmate again');
  await expect(page.getByRole('button', { name: 'Follow the Wheelmate again' })).toHaveCount(0);
});

test('nobody is on the way any more once the trip has ended', async ({ page, signIn, world }) => {
  await signIn('aina@korvi.test');
  await startWithLink(page, { page: 'wheel_mate' });
  await openTab(page, 'Activities');
  await press(page, /View details$/);
  // Seen first, or its absence at the end would prove nothing.
  await expect(page.getByText(/^ETA \d+ mins/)).toBeVisible({ timeout: 10_000 });
  // The server's time passes the end of the trip before the page returns, so what it loads then is
  // already completed.
  world.clock.advance(2 * HOUR);
  await leaveAndReturn(page);
  await expect(page.getByText('Completed')).toBeVisible();
  await expect(page.getByText(/^ETA/)).toBeHidden();
});

test('the payment of a driver who was called off is no longer kept', async ({ page, signIn }) => {
  const unpaid = JSON.stringify({ paymentIntentDetail: { status: 'pending' } });
  await signIn('aina@korvi.test');
  await startWithLink(page, { page: 'wheel_mate' });
  // Storage belongs to the site, so the app must be open before the payment is planted. The
  // function runs in the browser and gets the text as an argument, since it cannot see the test's
  // variables.
  await page.evaluate((payment) => localStorage.setItem('@activePaymentIntent', payment), unpaid);
  await openTab(page, 'Activities');
  await press(page, /Honda City/);
  await press(page, 'Cancel Booking');
  await page.getByRole('radio').first().click();
  // The first press leads to the reasons, this one confirms the chosen reason.
  await press(page, 'Cancel Booking');
  await expect(page.getByText('Your request has been submitted')).toBeVisible();
  // A missing key reads as null, so this proves that the entry was removed and not just changed.
  expect(await page.evaluate(() => localStorage.getItem('@activePaymentIntent'))).toBeNull();
});
