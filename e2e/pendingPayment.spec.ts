/*
 * Checks that a payment left open in an e-wallet is found again and followed to its end. The
 * bookings are made straight at the backend, then the payment is put into the browser's storage,
 * from where the app picks it up when it loads. From then on the tests move the page's clock by
 * hand and count requests, so waits of a minute cost no real time.
 */
import type { Booking } from 'App/services/records';
import type { Page } from '@playwright/test';
import { carNamed } from 'backend/car/seed';
import { payments, settle } from 'backend/payment/payments';
import type { TestWorld } from 'backend/server/world';
import { button, expect, isOnTab, openTab, press, test } from './fixtures';

const AINA = 'aina@korvi.test';
const KEY = '@activePaymentIntent';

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
  return (await ask(`GET /core/v1/booking/${id}`)) as Booking;
}

/** The app as it opens for a member who has such a booking, with a clock of its own. */
async function openApp(page: Page, payment: Booking['paymentIntent']): Promise<void> {
  // The clock must be in place before the app loads and sets its timers. The first visit gives the
  // page an origin that owns `localStorage`; the reload then lets the app start with the record
  // there.
  await page.clock.install();
  await page.goto('/');
  await page.evaluate(
    ([key = '', text = '']) => localStorage.setItem(key, text),
    [KEY, JSON.stringify(payment)],
  );
  await page.reload();
  await openTab(page, 'EXPLORE');
}

test('leads back to an open payment until it is paid, and tells of it once', async ({
  page,
  signIn,
  world,
}) => {
  const { id, paymentIntent } = await bookByWallet(world);
  const asked = () => world.sent(`GET /core/v1/booking/${id}`).length;
  const reports = () => world.stream.filter(({ topic }) => topic === 'add_payment_info').length;
  await signIn(AINA);
  await openApp(page, paymentIntent);
  const complete = button(page, 'COMPLETE PAYMENT');
  await expect(complete).toBeVisible();

  for (const name of ['ACCOUNT', 'EXPLORE', 'ACCOUNT', 'EXPLORE']) await openTab(page, name);
  await expect(complete).toBeVisible();
  const before = asked();
  // A failed lookup must leave the button standing: it does not mean that the payment is over.
  world.next('GET /core/v1/booking/:id').fail(500);
  await page.clock.runFor(30_000);
  await expect.poll(asked).toBe(before + 1);
  await expect(complete).toBeVisible();

  for (const payment of payments(world).values()) settle(payment);
  await page.clock.runFor(30_000);
  await expect(complete).toBeHidden();
  await page.clock.runFor(2000);
  await expect.poll(reports).toBe(1);
  await page.clock.runFor(60_000);
  // Two lookups in all since `before`: the one that failed and the one that found the payment
  // settled. Another minute adds neither a lookup nor a report.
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
  for (const count of [1, 2, 3]) {
    // The button is missing before checks 1 and 2 and there before check 3, that is, once two
    // lookups have found nothing paid.
    await expect(check).toHaveCount(count > 2 ? 1 : 0);
    await page.clock.runFor(3500);
    await expect.poll(asked).toBe(count);
  }
  await page.clock.runFor(60_000);
  // After the third lookup the app stops asking by itself, so the next one needs the button.
  expect(asked()).toBe(3);

  for (const payment of payments(world).values()) settle(payment);
  await check.click();
  await page.clock.runFor(3500);
  await expect(page.getByText('Booking Successful')).toBeVisible();
  await isOnTab(page, /Bookings/i);
  await page.goBack();
  await isOnTab(page, /Explore/i);
});
