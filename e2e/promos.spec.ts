/*
 * Covers two ways to a promo: a code that a link brings into the search field, and a button in the
 * list of public promos. Both tests count the requests that reach the backend, since a repeated or
 * missing one might not show on the page.
 */
import { button, expect, field, followLink, isOnTab, press, startWithLink, tab, test } from './fixtures';

const REDEEM = 'POST /promo/user-promos';

test('a promo comes by a link, and a code that could not be sent stays typed', async ({
  page,
  world,
  signIn,
}) => {
  await signIn('aina@korvi.test');
  const link = { page: 'promo', title: 'To the hills', description: 'RM30 off' };
  await startWithLink(page, { ...link, code: 'GENTING' });
  world.next(REDEEM).fail(500);
  await press(page, 'ADD PROMO');
  await expect(page.getByRole('button', { name: /network error/i })).toBeVisible();
  await expect(field(page, 'Search or add promo code')).toHaveValue('GENTING');
  await press(page, 'Add this promo code');
  await expect(page.getByText('Up to the highlands').first()).toBeInViewport();
  await expect(field(page, 'Search or add promo code')).toHaveValue('');

  // Another one, while the page is open.
  await followLink(page, { ...link, title: 'Durian', code: 'DURIAN' });
  await press(page, 'DISMISS');
  await expect(field(page, 'Search or add promo code')).toHaveValue('DURIAN');
  // One request failed and one went through, both for GENTING. The second link fills the field,
  // but DURIAN is not sent.
  expect(world.sent(REDEEM)).toHaveLength(2);
});

test('all public promos come as somebody scrolls, and each is redeemed once', async ({
  page,
  world,
  signIn,
}) => {
  await signIn('aina@korvi.test');
  await startWithLink(page, { page: 'promo' });
  await tab(page, 'Redeemable Promos').click();
  // The end of the list is reached while its next page is on its way.
  world.next('GET /promo/promos').delay(1000);
  // One turn of the wheel can stop at the end of what is loaded so far, so each try scrolls again
  // and looks for only 200 ms.
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 900);
    await expect(button(page, 'Redeem IPOHWHITE')).toBeInViewport({ timeout: 200 });
  }).toPass();
  expect(world.sent('GET /promo/promos').map(({ query }) => query.page)).toEqual(['1', '2', '3']);

  // The delay keeps the first request open while the second press comes in; just one may be sent.
  world.next(REDEEM).delay(300);
  await press(page, 'Redeem IPOHWHITE', 2);
  await expect(page.getByRole('button', { name: /promo is redeemed/i })).toBeVisible();
  expect(world.sent(REDEEM)).toHaveLength(1);
  await isOnTab(page, 'My Promos', { timeout: 10_000 });
  await expect(page.getByText('White coffee').first()).toBeInViewport();
});
