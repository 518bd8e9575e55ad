/*
 * Takes one host through adding a payout account, with failures put in the way of both requests.
 * The test reads and edits the backend's account store directly, while the browser sees only
 * answers. The order matters: each planned failure is set just before the step that runs into it.
 */
import { payoutAccounts } from 'backend/host/payouts';
import { button, expect, field, press, startWithLink, test } from './fixtures';

const FARID = 'farid@korvi.test';
const ACCOUNT = 'GET /core/v1/payout/account';
const ADD = 'POST /core/v1/payout/account';

test('a host adds an account, although it is refused at first, and sees what came of each trip', async ({
  page,
  signIn,
  world,
}) => {
  const accounts = payoutAccounts(world);
  const me = world.member(FARID).user.uuid;
  // Without this, an account that is there already would make the later `has(me)` check fail
  // whatever the page does.
  accounts.delete(me);
  await signIn(FARID);
  world.next(ACCOUNT).fail(500);
  await startWithLink(page, { page: 'payments' });
  await press(page, 'Your Earnings');
  await expect(page.getByText('Error fetching data')).toBeVisible();
  await expect(page.getByText("You don't have any earnings yet")).toBeHidden();
  await press(page, 'Try again');
  await press(page, 'ADD PAYOUT ACCOUNT');

  await field(page, 'Account number').fill('164012345678');
  const send = async () => {
    await press(page, 'ADD ACCOUNT');
    await press(page, 'YES');
  };
  world.next(ADD).fail(500);
  await send();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // This refusal is no failed status but an answer that lists `errors`. The page must report it
  // too, and keep the number typed.
  world.next(ADD).answer({ errors: ['accountNumber'] });
  await send();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  expect(accounts.has(me)).toBe(false);
  await expect(field(page, 'Account number')).toHaveValue('164012345678');

  await send();
  await expect(page.getByText('Bank Details Added Successfully')).toBeVisible();
  await expect(page.getByText(/\d completed bookings/)).toBeVisible();
  await button(page, /Pending/).click();
  await expect(page.getByText('You earn')).toBeVisible();
  await expect(page.getByText('164012345678').last()).toBeVisible();
});
