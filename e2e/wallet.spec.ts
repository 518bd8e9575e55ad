/*
 * Tests topping up the wallet and filtering its history, mostly where something goes wrong on the
 * way. `world` holds the cards and counts the requests, so a test can tell a balance that merely
 * looks right from a charge that was made once. Answers are lost, held back or declined at a
 * chosen moment, and the page must then agree with what the back end has done.
 */
import { DECLINED_CARD, methodsOf } from 'backend/payments/methods';
import { button, expect, field, followLink, loseAnswers, openTab, press, test } from './fixtures';

const IZZAT = 'izzat@korvi.test';
const TOP_UP = 'POST /wallets/top-up';

test('a top-up is charged once though its answer gets lost, and a declined one changes no balance', async ({
  page,
  signIn,
  world,
}) => {
  // This is the back end's own record, so changing its last digits further down makes later
  // top-ups fail.
  const card = methodsOf(world, world.member(IZZAT)).find(({ isPrimary }) => isPrimary);
  // Leads through the whole form but doesn't wait for the outcome, which differs between the
  // calls.
  const topUp = async (amount: string) => {
    await press(page, /^TOP UP$/);
    await field(page, 'Enter your preferred amount').fill(amount);
    await press(page, 'Continue');
    await press(page, 'Confirm');
  };
  await signIn(IZZAT);
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  await press(page, 'wallet');
  await expect(page.getByText('RM 40.00')).toBeVisible();

  await loseAnswers(page, '**/wallets/top-up', 1);
  await topUp('60');
  await expect(page.getByText('You topped up: 60')).toBeVisible();
  await expect(page.getByText('RM 100.00')).toBeVisible();
  await expect(page.getByText('+60.00 RM')).toBeVisible();
  // The balance went from 40 to 100 with one request. A second charge would have made it 160.
  expect(world.sent(TOP_UP)).toHaveLength(1);

  // Changed only now, as the first top-up had to succeed with the same card.
  if (card?.metadata) card.metadata.last4 = DECLINED_CARD;
  await topUp('70');
  await expect(page.getByText('Card declined')).toBeVisible();
  await expect(button(page, 'Confirm')).toBeEnabled();
  await press(page, 'Close');
  await press(page, 'Back');
  // The declined 70 must not be added: the balance stays at 100 and doesn't become 170.
  await expect(page.getByText('RM 100.00')).toBeVisible();
  await press(page, /^Top up Failed/);
  await expect(page.getByText('Transaction Failed')).toBeVisible();
});

test('a top-up that went through while another page was open is not offered once more', async ({
  page,
  signIn,
  world,
}) => {
  await signIn(IZZAT);
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  await press(page, 'wallet');
  await press(page, /^TOP UP$/);
  await field(page, 'Enter your preferred amount').fill('60');
  await press(page, 'Continue');
  // Holds the answer back until the returned function is called, so that the member can open
  // another page in between.
  const answer = world.next(TOP_UP).hold();
  await press(page, 'Confirm');
  // The request has to be under way before the page is left, or there would be nothing to go
  // through meanwhile.
  await expect.poll(() => world.sent(TOP_UP).length).toBe(1);
  await followLink(page, { page: 'referral' });
  await expect(page.getByText('Shout out & Earn')).toBeVisible();
  answer();
  await expect(page.getByText('Your wallet was topped up')).toBeVisible();
  await press(page, 'Back');
  await expect(button(page, /^TOP UP$/)).toBeVisible();
  await expect(page.getByText('Your wallet was topped up')).toBeHidden();
  // 'Back' has to end at the wallet and not in the finished form, where the same amount could be
  // confirmed again.
  for (const name of ['Continue', 'Confirm']) await expect(button(page, name)).toBeHidden();
});

test('the history keeps its filter when the next one is closed without a choice', async ({
  page,
  signIn,
  world,
}) => {
  // A function, so that each call reads the requests sent up to then.
  const asked = () => world.sent('GET /wallets/transactions').map(({ query }) => query);
  await signIn('aina@korvi.test');
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
  await press(page, 'wallet');
  await press(page, 'Show All');
  await expect(page.getByText('+1000.00 RM')).toBeVisible();
  expect(asked().at(-1)).toEqual({ sort: 'createdAt:desc' });

  await press(page, 'Filter');
  await page.getByRole('radio', { name: 'Failed' }).click();
  await press(page, 'Show');
  await expect(page.getByText('+250.00 RM')).toBeHidden();
  await expect(page.getByText('100.00 RM', { exact: true }).last()).toBeVisible();
  expect(asked().at(-1)).toMatchObject({
    status: 'failed',
    toTimestamp: expect.stringMatching(/\+08:00$/),
  });
  // Counted before the filter opens again: a choice that is closed without 'Show' may neither send
  // a request nor change the filter.
  const before = asked().length;
  await press(page, 'Filter: 2 chosen');
  await page.getByRole('radio', { name: 'Payout' }).click();
  await press(page, 'Close');
  await expect(button(page, 'Filter: 2 chosen')).toBeVisible();
  expect(asked()).toHaveLength(before);
});
