/*
 * Checks how the app starts and how it moves between its tabs and screens. A tab counts as shown
 * when it is the selected one. Links come in two ways: as parameters of the address that starts
 * the app, or through `followLink`, which fires an event in the running page. The last tests slow
 * down the translations and compare the senders of all requests with the tokens that were given
 * out.
 */
import type { Page } from '@playwright/test';
import { sendLink } from '../backend/server/links';
import { expect, test } from './fixtures';

const AINA = 'aina@korvi.test';

/**
 * Finds the tab only while it is selected, whereas `openTab` finds it in either state.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, selected: true });
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** A link that reaches the app while it is open. */
const followLink = (page: Page, params: Record<string, string>) =>
  page.evaluate((link) => {
    // This function runs inside the page and can't see the test's variables, so the parameters are
    // handed over as an argument.
    (window as unknown as { __fire: (event: string, data: unknown) => void }).__fire('link', {
      params: link,
    });
  }, params);

test('visitors see their first tab, and nothing goes wrong on the way', async ({ page }) => {
  const faults: string[] = [];
  // Both listeners are set before the first `goto`, or faults during the start would be missed.
  page.on('console', (message) => message.type() === 'error' && faults.push(message.text()));
  page.on('pageerror', (error) => faults.push(error.message));
  await page.goto('/');
  await expect(tab(page, 'Explore')).toBeVisible();
  await expect(page).toHaveTitle('Explore · Korvi');
  // Faults of late requests would otherwise come after the list was compared.
  await page.waitForLoadState('networkidle');
  expect(faults).toEqual([]);
});

test('a link that starts the app opens its page, once', async ({ page, signIn }) => {
  await signIn(AINA);
  await page.goto('/?page=rent&id=42');
  await expect(tab(page, 'Bookings')).toBeVisible();
  // The parameters are gone from the address, so the reload starts on the first tab instead of
  // following the link again.
  await expect(page).toHaveURL('/');
  await page.reload();
  await expect(tab(page, 'Explore')).toBeVisible();
});

test('a link opens a tab over the first screen of a new member', async ({ page, world }) => {
  sendLink(world, 'magic-link', world.member('nurul@korvi.test'));
  const { token, uid } = world.lastMessage('nurul@korvi.test') ?? {};
  await page.goto(`/?page=dodi&token=${token}&uid=${uid}`);
  await page.getByRole('button', { name: 'Okay' }).click();
  await expect(page.getByRole('button', { name: 'Verify now' })).toBeVisible();
  await followLink(page, { page: 'cars' });
  await expect(tab(page, 'Host')).toBeVisible();
});

test('unknown pages lead members home and visitors nowhere', async ({ page, signIn }) => {
  await page.goto('/');
  await openTab(page, 'Account');
  await followLink(page, { page: 'home' });
  await expect(tab(page, 'Account')).toBeVisible();

  await signIn(AINA);
  await page.goto('/');
  await openTab(page, 'Account');
  // Plain objects inherit a `constructor`, so a careless look-up by name would find something. It
  // must count as unknown all the same.
  await followLink(page, { page: 'constructor' });
  await expect(tab(page, 'Explore')).toBeVisible();
});

test("the browser's buttons move through the screens", async ({ page }) => {
  await page.goto('/');
  await openTab(page, 'Account');
  await page.getByRole('button', { name: 'Sign up' }).click();
  const signUp = page.getByRole('heading', { name: 'Sign up', exact: true });
  await expect(signUp).toBeVisible();
  await page.goBack();
  await expect(tab(page, 'Account')).toBeVisible();
  await page.goForward();
  await expect(signUp).toBeVisible();
  // Jumps two steps at once, from the sign-up page past Account to Explore, and then the same way
  // forward.
  await page.evaluate(() => window.history.go(-2));
  await expect(tab(page, 'Explore')).toBeVisible();
  await page.evaluate(() => window.history.go(2));
  await expect(signUp).toBeVisible();
  await expect(page).toHaveURL('/');

  await page.reload();
  await expect(tab(page, 'Explore')).toBeVisible();
  await openTab(page, 'Host');
  await page.goBack();
  await expect(tab(page, 'Explore')).toBeVisible();
});

test('a silent translation service holds the start for five seconds at most', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(AINA);
  await page.goto('/');
  await expect(tab(page, 'Explore')).toBeVisible();
  // The answer takes 30 s, but the tab has to show within 8 s: 5 s of waiting at most, and 3 s for
  // the rest of the start.
  world.next('GET /translations/app').delay(30_000);
  await page.reload();
  await expect(tab(page, 'Explore')).toBeVisible({ timeout: 8000 });
});

for (const email of [AINA, 'farid@korvi.test']) {
  test(`the server hears from ${email} only`, async ({ page, signIn, world }) => {
    await signIn(email);
    await page.goto('/');
    await expect(tab(page, 'Explore')).toBeVisible();
    await page.waitForLoadState('networkidle');
    // Requests without the header are left out and repeated senders count once. A token that was
    // given out but never used would fail the comparison, just as a foreign one would.
    const known = world.tokens.map(({ accessToken }) => `Bearer ${accessToken}`);
    const senders = new Set(world.received.map(({ headers }) => headers.authorization));
    expect([...senders].filter(Boolean)).toEqual(known);
  });
}
