/*
 * Checks in the browser how a session ends: by the member's own sign-out, and by a block while
 * they are signed in. Both tests drive the page and also look into the backend's world, where they
 * read requests and members directly. The first then lets a second member sign in on the same
 * page, to show that nothing of the first one is carried over.
 */
import type { Page } from '@playwright/test';
import { signIns } from 'backend/person/signIns';
import { expect, followLink, heading, linkFor, logIn, openTab, press, test } from './fixtures';

const AINA = 'aina@korvi.test';

const isGuest = (page: Page) => expect(page.getByText('guest mode')).toBeVisible();

/**
 * The spread copies the entries into a plain object, which can travel from the browser to the
 * test.
 */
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
  // Planted by hand, so that the sign-out has an unfinished payment to clear away.
  await page.evaluate(() => localStorage.setItem('@activePaymentIntent', '{"uuid":"unpaid"}'));
  expect(await stored(page)).toHaveProperty('@AUTH/TOKEN');

  // A function rather than a list, so that each poll counts the requests anew.
  const catalogue = () => world.sent('GET /core/v1/guest/explore');
  const earlier = catalogue().length;
  await press(page, 'SIGNOUT');
  // Cancelling must leave the member signed in and the button usable, so the second try goes
  // through to YES.
  await press(page, 'CANCEL');
  await press(page, 'SIGNOUT');
  await press(page, 'YES');
  await isGuest(page);
  // Waits for a request made after the sign-out. Otherwise the next line could look at an earlier
  // one that still carried Aina's token.
  await expect.poll(() => catalogue().length).toBeGreaterThan(earlier);
  expect(catalogue().at(-1)?.headers.authorization).toBeUndefined();
  await expect
    .poll(() => world.stream.map(({ data }) => data))
    .toContainEqual(expect.objectContaining({ type: 'logout' }));
  const keys = ['tokenObj', 'userObj', '@AUTH/TOKEN', '@USER/DATA', '@activePaymentIntent'];
  await expect
    .poll(async () => Object.keys(await stored(page)).filter((key) => keys.includes(key)))
    .toEqual([]);
  // Goes beyond the known keys: her name must not be left in any stored value, in whatever case.
  await expect.poll(async () => JSON.stringify(await stored(page))).not.toMatch(/aina|rahman/i);

  const siti = world.member('siti@korvi.test');
  await followLink(page, linkFor(world, 'siti@korvi.test'));
  await press(page, 'okay');
  await press(page, 'SKIP');
  const promos = () => world.sent('POST /promo/user-promos/refresh');
  const before = promos().length;
  await openTab(page, 'EXPLORE');
  await expect.poll(() => promos().length).toBeGreaterThan(before);
  // Takes the last of Siti's tokens, and the newest request must carry exactly this one.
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
  // Changed in the backend behind the page's back, so the app has to learn of it from a later
  // answer.
  world.member(AINA).user.status = 'blocked';
  await openTab(page, 'ACCOUNT');

  const alert = page.getByRole('alertdialog', { name: /You've been blocked!.*please contact \S+@\S+/ });
  await expect(alert).toBeVisible();
  // A click near the corner of the window, beside the dialog, must not dismiss it.
  await page.mouse.click(5, 5);
  await expect(alert).toBeVisible();
  await press(page, 'OK');
  await isGuest(page);
  await expect(alert).toBeHidden();
  expect(await stored(page)).not.toHaveProperty('tokenObj');
});
