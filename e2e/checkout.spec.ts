import type { Page } from '@playwright/test';
import { bookings } from 'backend/booking/bookings';
import { carNamed } from 'backend/car/seed';
import type { TestWorld } from 'backend/server/world';
import { balanceOf } from 'backend/wallet/wallet';
import { button, expect, loseAnswers, press, startWithLink, test } from './fixtures';

const AINA = 'aina@korvi.test';
const REQUEST = 'POST /core/v1/booking/request';
const SUCCESS = 'Booking Successful';

/** By night, when no car is brought or fetched, to the second step of the checkout. */
async function checkOut(page: Page, world: TestWorld) {
  const night = (day: number) => world.clock.at('MY', day, 23);
  const period = { startDate: night(10), endDate: night(12) };
  await startWithLink(page, { page: 'listing', id: carNamed(world, 'Myvi').uuid, ...period });
  await press(page, 'NEXT');
  await expect(page.getByText('Step 1/2')).toBeVisible();
  await press(page, 'NEXT');
  await expect(page.getByText('Step 2/2')).toBeVisible();
}

/** What Aina has been charged, and how often she has booked. */
function books(world: TestWorld) {
  const balance = balanceOf(world, world.member(AINA)).myr;
  const count = () => bookings(world).filter(({ guest }) => guest === world.member(AINA)).length;
  const before = count();
  return () => ({
    charged: balance - balanceOf(world, world.member(AINA)).myr,
    booked: count() - before,
  });
}

test.beforeEach(({ signIn }) => signIn(AINA));

test('books and charges once, although the answer is lost and the button pressed again', async ({
  page,
  world,
}) => {
  const sums = books(world);
  await checkOut(page, world);
  await loseAnswers(page, '**/booking/request');
  await press(page, 'PAY', 2);
  await expect(page.getByText(SUCCESS)).toBeVisible({ timeout: 20_000 });
  expect(sums()).toEqual({ charged: 250, booked: 1 });
  expect(world.sent(REQUEST)).toHaveLength(1);
  const reports = () => world.stream.filter(({ topic }) => topic === 'add_payment_info').length;
  await expect.poll(reports).toBe(1);
});

test('tells a guest who has loaded the page anew what became of their booking', async ({ page, world }) => {
  const sums = books(world);
  await checkOut(page, world);
  await press(page, 'PAY');
  await expect.poll(() => world.sent(REQUEST).length).toBe(1);
  await page.goto('/');
  await expect(page.getByText(SUCCESS)).toBeVisible({ timeout: 20_000 });
  expect(sums()).toEqual({ charged: 250, booked: 1 });
  await page.reload();
  await expect(button(page, /^Perodua Myvi/)).toBeVisible();
  await expect(page.getByText(SUCCESS)).toBeHidden();
});

test('shows the price of a promo before it is paid', async ({ page, world }) => {
  const sums = books(world);
  await checkOut(page, world);
  await press(page, 'Select promo code');
  await page.getByRole('radio', { name: /^Weekend getaway/ }).click();
  world.next('POST /core/v1/booking/check-availability').fail(500);
  await press(page, 'APPLY PROMO');
  await expect(page.getByText('We could not update this price.').last()).toBeVisible();
  await press(page, 'PAY');
  await expect(page.getByText('The total is now RM228', { exact: false })).toBeVisible();
  expect(world.sent(REQUEST)).toHaveLength(0);
  await press(page, 'PAY');
  await expect(page.getByText(SUCCESS)).toBeVisible({ timeout: 20_000 });
  expect(sums()).toEqual({ charged: 228, booked: 1 });
});
