import type { Page } from '@playwright/test';
import { addBooking, bookings } from 'backend/booking/bookings';
import { listedCars } from 'backend/car/cars';
import { signIns } from 'backend/person/signIns';
import type { TestWorld } from 'backend/server/world';
import {
  button,
  expect,
  field,
  followLink,
  heading,
  isOnTab,
  linkFor,
  logIn,
  openTab,
  press,
  tab,
  test,
} from './fixtures';

const AINA = 'aina@korvi.test';
const FARID = 'farid@korvi.test';
const PATCH_RESERVATION = 'PATCH /core/v1/reservation';

const isGuest = (page: Page) => expect(page.getByText('guest mode')).toBeVisible();

const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }) as Record<string, string>);

test('a sign-out leaves nothing of the member to the next one', async ({ page, world }) => {
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  await press(page, 'login');
  await logIn(page, AINA);
  await openTab(page, 'HOST');
  await expect(page.getByText('Did you know?')).toBeVisible();
  await openTab(page, 'ACCOUNT');
  await expect(page.getByText('Aina Rahman')).toBeVisible();
  await page.evaluate(() => localStorage.setItem('@activePaymentIntent', '{"uuid":"unpaid"}'));
  expect(await stored(page)).toHaveProperty('@AUTH/TOKEN');

  const catalogue = () => world.sent('GET /core/v1/guest/explore');
  const earlier = catalogue().length;
  await press(page, 'SIGNOUT');
  await press(page, 'CANCEL');
  await press(page, 'SIGNOUT');
  await press(page, 'YES');
  await isGuest(page);
  await expect.poll(() => catalogue().length).toBeGreaterThan(earlier);
  expect(catalogue().at(-1)?.headers.authorization).toBeUndefined();
  await expect
    .poll(() => world.stream.map(({ data }) => data))
    .toContainEqual(expect.objectContaining({ type: 'logout' }));
  const keys = ['tokenObj', 'userObj', '@AUTH/TOKEN', '@USER/DATA', '@activePaymentIntent'];
  await expect
    .poll(async () => Object.keys(await stored(page)).filter((key) => keys.includes(key)))
    .toEqual([]);
  await expect.poll(async () => JSON.stringify(await stored(page))).not.toMatch(/aina|rahman/i);

  const siti = world.member('siti@korvi.test');
  await followLink(page, linkFor(world, 'siti@korvi.test'));
  await press(page, 'okay');
  await press(page, 'SKIP');
  const promos = () => world.sent('POST /promo/user-promos/refresh');
  const before = promos().length;
  await openTab(page, 'EXPLORE');
  await expect.poll(() => promos().length).toBeGreaterThan(before);
  const ofSiti = signIns(world).tokens.findLast(({ member }) => member === siti)?.accessToken;
  expect(promos().at(-1)?.headers.authorization).toBe(`Bearer ${ofSiti}`);
  await expect(heading(page, 'Your favorites')).toBeHidden();
  await openTab(page, 'ACCOUNT');
  await expect(page.getByText('Siti Aminah')).toBeVisible();
  await expect(page.getByText('Your account is at risk')).toBeVisible();
  await expect(page.getByText(/Aina/)).toHaveCount(0);
});

test('a member who is blocked meanwhile is told so and signed out', async ({ page, signIn, world }) => {
  await signIn(AINA);
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  await expect(page.getByText('Aina Rahman')).toBeVisible();
  await openTab(page, 'EXPLORE');
  world.member(AINA).user.status = 'blocked';
  await openTab(page, 'ACCOUNT');

  const alert = page.getByRole('alertdialog', { name: /You've been blocked!.*please contact \S+@\S+/ });
  await expect(alert).toBeVisible();
  await page.mouse.click(5, 5);
  await expect(alert).toBeVisible();
  await press(page, 'OK');
  await isGuest(page);
  await expect(alert).toBeHidden();
  expect(await stored(page)).not.toHaveProperty('tokenObj');
});

/** Farid's only bookings: one that waits for his answer, and one that he has accepted. */
function seedBookings(world: TestWorld): void {
  const [car] = listedCars(world).filter(({ host }) => host === world.member(FARID));
  const guest = world.member('kavitha@korvi.test');
  if (!car) throw new Error('Farid has no listed car');
  bookings(world).length = 0;
  for (const [status, days] of [
    ['requested', 3],
    ['accepted', 8],
  ] as const) {
    const requestStartAt = world.clock.at('MY', days, 9);
    addBooking(world, {
      guest,
      car,
      status,
      requestStartAt,
      requestEndAt: world.clock.at('MY', days + 1, 9),
    });
  }
}

test('a host accepts a request, and both tabs count it', async ({ page, signIn, world }) => {
  seedBookings(world);
  await signIn(FARID);
  world.next('GET /core/v1/listings').fail(503);
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'Try again');
  await expect(tab(page, 'New (1)')).toBeVisible();
  await expect(tab(page, 'Upcoming (1)')).toBeVisible();

  world.next(PATCH_RESERVATION).fail(500);
  await press(page, 'ACCEPT');
  await press(page, 'CONFIRM');
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  await press(page, 'ACCEPT');
  await press(page, 'CONFIRM');
  await expect(page.getByText('No new booking request')).toBeVisible();
  await openTab(page, 'Upcoming (2)');
  await expect(button(page, /^Accepted Kavitha Nair/)).toBeVisible();
  const [, accepted] = world.sent(PATCH_RESERVATION);
  expect(accepted?.body).toEqual({ id: expect.any(Number), status: 'accepted', reason: null });
});

test('a host declines with a reason only', async ({ page, signIn, world }) => {
  seedBookings(world);
  await signIn(FARID);
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'DECLINE');
  await press(page, 'reject');
  await press(page, 'CANCEL');
  await page.getByRole('radio', { name: 'Others' }).click();
  await press(page, 'reject');
  await expect(page.getByText('Please state your reason')).toBeVisible();
  await field(page, 'State your reason').fill('My brother needs it');
  await press(page, 'reject');
  await expect(tab(page, 'New (0)')).toBeVisible();
  expect(world.sent(PATCH_RESERVATION).map(({ body }) => body)).toEqual([
    { id: expect.any(Number), status: 'rejected', reason: 'My brother needs it' },
  ]);
});

test('who has no car yet comes back to the host tab from verification', async ({ page, signIn }) => {
  await signIn('nurul@korvi.test');
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'COMPLETE PROFILE TO ADD CAR');
  await press(page, 'SKIP');
  await expect(page.getByText('Did you know?')).toBeVisible();
  await isOnTab(page, 'HOST');
});
