/*
 * Follows money through the app: an open e-wallet payment, the return from the wallet, and a
 * host's payout account. The payment tests book through the backend, put the payment into the
 * browser's storage with `openApp`, and then turn the page's clock to set off the app's inquiries.
 * Results are read from the page and from the requests that `world` has recorded.
 */
import type { Booking } from 'App/services/records';
import type { Page } from '@playwright/test';
import { carNamed } from 'backend/car/seed';
import { payments, settle } from 'backend/payments/payments';
import { payoutAccounts } from 'backend/payments/payouts';
import type { TestWorld } from 'backend/server/world';
import { button, expect, field, isOnTab, openTab, press, startWithLink, test } from './fixtures';

const AINA = 'aina@korvi.test';
const FARID = 'farid@korvi.test';
/**
 * The app keeps the open payment in localStorage under this key. Tests write it to start with a
 * payment, and one reads it to see that it is gone.
 */
const KEY = '@activePaymentIntent';
const ACCOUNT = 'GET /core/v1/payout/account';
const ADD_ACCOUNT = 'POST /core/v1/payout/account';

/** A booking that waits for its payment in an e-wallet, as the app asks for one. */
async function bookByWallet(world: TestWorld): Promise<Booking> {
  const ask = world.as(world.member(AINA));
  const order = {
    listingUUID: carNamed(world, 'Myvi').uuid,
    requestStartAt: world.clock.at('MY', 10, 10),
    requestEndAt: world.clock.at('MY', 12, 10),
    paymentType: 'dodi',
  };
  const { id } = (await ask('POST /core/v1/booking/request', order)) as Booking;
  // The first answer is used just for its id; the booking is then fetched for the `paymentIntent`
  // that the app needs.
  return (await ask(`GET /core/v1/booking/${id}`)) as Booking;
}

/** Opens the app with a payment that was begun earlier. The test turns the page's clock. */
async function openApp(page: Page, payment: Booking['paymentIntent']): Promise<void> {
  // Installed before the first load, so that the app's timers run on the clock that the test
  // turns.
  await page.clock.install();
  await page.goto('/');
  // localStorage belongs to an origin, so the page has to be open before the payment can be
  // written. The reload then makes the app start with it.
  await page.evaluate(
    ([key = '', text = '']) => localStorage.setItem(key, text),
    [KEY, JSON.stringify(payment)],
  );
  await page.reload();
  await openTab(page, 'EXPLORE');
}

test('an open payment is offered until it is paid, and reported once', async ({ page, signIn, world }) => {
  const { id, paymentIntent } = await bookByWallet(world);
  const asked = () => world.sent(`GET /core/v1/booking/${id}`).length;
  const reports = () => world.stream.filter(({ topic }) => topic === 'add_payment_info').length;
  await signIn(AINA);
  await openApp(page, paymentIntent);
  const complete = button(page, 'COMPLETE PAYMENT');
  await expect(complete).toBeVisible();

  // Coming back to the tab must not start further timers. If it did, the 30 seconds below would
  // bring more than the one inquiry.
  for (const name of ['ACCOUNT', 'EXPLORE', 'ACCOUNT', 'EXPLORE']) await openTab(page, name);
  await expect(complete).toBeVisible();
  const before = asked();
  // A failed inquiry says nothing about the payment, so the offer has to stay and the next round
  // must ask again.
  world.next('GET /core/v1/booking/:id').fail(500);
  await page.clock.runFor(30_000);
  await expect.poll(asked).toBe(before + 1);
  await expect(complete).toBeVisible();

  for (const payment of payments(world).values()) settle(payment);
  await page.clock.runFor(30_000);
  await expect(complete).toBeHidden();
  await page.clock.runFor(2000);
  await expect.poll(reports).toBe(1);
  // Another minute would have room for two inquiries of 30 seconds. The count stays at `before +
  // 2`, one failed and one paid, with a single report.
  await page.clock.runFor(60_000);
  await expect.poll(() => [asked(), reports()]).toEqual([before + 2, 1]);
  expect(await page.evaluate((key) => localStorage.getItem(key), KEY)).toBeNull();
});

test('a guest who comes back from the wallet hears whether the booking is paid', async ({
  page,
  signIn,
  world,
}) => {
  const { id, paymentIntent } = await bookByWallet(world);
  const asked = () => world.sent(`GET /core/v1/booking/${id}/status`).length;
  await signIn(AINA);
  await openApp(page, paymentIntent);
  await press(page, 'COMPLETE PAYMENT');
  await page.frameLocator('iframe').getByRole('button', { name: 'Leave without paying' }).click();
  await expect(page.getByText('Payment processing...')).toBeVisible();

  const check = button(page, 'CHECK PAYMENT STATUS');
  // Each round turns the clock by 3.5 seconds and expects one more inquiry. The button is absent
  // in rounds 1 and 2 and there at the start of round 3, so it appears after the second inquiry.
  for (const count of [1, 2, 3]) {
    await expect(check).toHaveCount(count > 2 ? 1 : 0);
    await page.clock.runFor(3500);
    await expect.poll(asked).toBe(count);
  }
  // After the third inquiry the app stops by itself; from then on it asks when the guest presses
  // the button.
  await page.clock.runFor(60_000);
  expect(asked()).toBe(3);

  for (const payment of payments(world).values()) settle(payment);
  await check.click();
  await page.clock.runFor(3500);
  await expect(page.getByText('Booking Successful')).toBeVisible();
  await isOnTab(page, /Bookings/i);
  await page.goBack();
  await isOnTab(page, /Explore/i);
});

test('a host adds an account, although it is refused at first, and sees what came of each trip', async ({
  page,
  signIn,
  world,
}) => {
  const accounts = payoutAccounts(world);
  const me = world.member(FARID).user.uuid;
  // Farid begins without an account, whatever the seed gave him.
  accounts.delete(me);
  await signIn(FARID);
  world.next(ACCOUNT).fail(500);
  await startWithLink(page, { page: 'payments' });
  await press(page, 'Your Earnings');
  await expect(page.getByText('Error fetching data')).toBeVisible();
  // A failed load must not look like a host who has earned nothing.
  await expect(page.getByText("You don't have any earnings yet")).toBeHidden();
  await press(page, 'Try again');
  await press(page, 'ADD PAYOUT ACCOUNT');

  await field(page, 'Account number').fill('164012345678');
  const send = async () => {
    await press(page, 'ADD ACCOUNT');
    await press(page, 'YES');
  };
  world.next(ADD_ACCOUNT).fail(500);
  await send();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // This refusal comes in the body of an answer, not as a failed request, and the app must treat
  // it as an error all the same.
  world.next(ADD_ACCOUNT).answer({ errors: ['accountNumber'] });
  await send();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // Neither attempt may have stored an account, and the number stays in the field for the next
  // one.
  expect(accounts.has(me)).toBe(false);
  await expect(field(page, 'Account number')).toHaveValue('164012345678');

  await send();
  await expect(page.getByText('Bank Details Added Successfully')).toBeVisible();
  await expect(page.getByText(/\d completed bookings/)).toBeVisible();
  await button(page, /Pending/).click();
  await expect(page.getByText('You earn')).toBeVisible();
  await expect(page.getByText('164012345678').last()).toBeVisible();
});
