import type { Page } from '@playwright/test';
import { sendLink } from '../backend/server/links';
import { expect, test } from './fixtures';

const AINA = 'aina@korvi.test';
const FARID = 'farid@korvi.test';
const PATCH_RESERVATION = 'PATCH /core/v1/reservation';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
const openTab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).click();
const field = (page: Page, label: string) => page.getByLabel(label, { exact: true }).last();
const isGuest = (page: Page) => expect(page.getByText('guest mode')).toBeVisible();

const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }) as Record<string, string>);

test('a sign-out leaves nothing of the member to the next one', async ({ page, world }) => {
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  await press(page, 'login');
  await field(page, 'Email').fill(AINA);
  await field(page, 'Password').fill('Korvi123!');
  await press(page, 'login');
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
  sendLink(world, 'magic-link', siti);
  const { token, uid } = world.lastMessage('siti@korvi.test') ?? {};
  await page.evaluate(
    (params) =>
      (globalThis as { __fire?: (event: string, data: object) => void }).__fire?.('link', { params }),
    { page: 'dodi', token, uid },
  );
  await press(page, /^okay$/i);
  await press(page, 'SKIP');
  const promos = () => world.sent('POST /promo/user-promos/refresh');
  const before = promos().length;
  await openTab(page, 'EXPLORE');
  await expect.poll(() => promos().length).toBeGreaterThan(before);
  const ofSiti = world.tokens.findLast(({ member }) => member === siti)?.accessToken;
  expect(promos().at(-1)?.headers.authorization).toBe(`Bearer ${ofSiti}`);
  await expect(page.getByRole('heading', { name: 'Your favorites' })).toBeHidden();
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

test('a host accepts a request, and both tabs count it', async ({ page, signIn, world }) => {
  await signIn(FARID);
  world.next('GET /core/v1/listings').fail(503);
  await page.goto('/');
  await openTab(page, 'HOST');
  await press(page, 'Try again');
  await expect(page.getByRole('tab', { name: 'New (1)' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Upcoming (2)' })).toBeVisible();

  world.next(PATCH_RESERVATION).fail(500);
  await press(page, 'ACCEPT');
  await press(page, 'CONFIRM');
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  await press(page, 'ACCEPT');
  await press(page, 'CONFIRM');
  await expect(page.getByText('No new booking request')).toBeVisible();
  await openTab(page, 'Upcoming (3)');
  await expect(page.getByRole('button', { name: /^Accepted Kavitha Nair/ })).toBeVisible();
  const [, accepted] = world.sent(PATCH_RESERVATION);
  expect(accepted?.body).toEqual({ id: expect.any(Number), status: 'accepted', reason: null });
});

test('a host declines with a reason only', async ({ page, signIn, world }) => {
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
  await expect(page.getByRole('tab', { name: 'New (0)' })).toBeVisible();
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
  await expect(page.getByRole('tab', { name: 'HOST' })).toHaveAttribute('aria-selected', 'true');
});
