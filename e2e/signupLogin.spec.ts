/*
 * Goes through the ways into an account in a real browser: password, reset by mail, social log-in
 * and one-time links. Each test acts through the page, while `world` lets it read the last message
 * sent, queue a failure or delay for the next request to a route, and count the requests that
 * came. A queued answer has to be set before the press that sends its request. Tests that wait out
 * a message turn the page's clock, which `openLanding` puts in place.
 */
import type { Page } from '@playwright/test';
import { signIns } from 'backend/person/signIns';
import { sendLink } from 'backend/signup/links';
import {
  button,
  expect,
  field,
  heading,
  isOnTab,
  linkFor,
  logIn,
  loseAnswers,
  openTab,
  press,
  startWithLink,
  tab,
  test,
} from './fixtures';

/**
 * Method and path together name a route, both for `world.next` and for `world.sent`.
 */
const LOGIN = 'POST /core/v1/auth/login';
const SOCIAL_LOGIN = 'POST /core/v1/auth/social-login';
const REFRESH_PROMOS = 'POST /promo/user-promos/refresh';

/** The page's clock runs as usual, and a test can turn it forward. */
async function openLanding(page: Page) {
  // The clock has to be in place before the page loads, so that `runFor` also moves the timers
  // which the app sets while it starts.
  await page.clock.install();
  await page.goto('/');
  await openTab(page, 'ACCOUNT');
}

/**
 * Returns the assertion's promise, so callers must await it: else a test could end before the
 * check has run.
 */
const isMember = (page: Page) => expect(button(page, /Book a car/)).toBeVisible();

test('a forgotten password can be replaced through the mail', async ({ page, world }) => {
  await openLanding(page);
  await press(page, 'login');
  await press(page, 'Forgot your password?');
  await expect(heading(page, 'Forgot Password')).toBeVisible();
  await field(page, 'Email').fill('nobody@korvi.test');
  await press(page, 'RESET PASSWORD');
  await expect(page.getByText(/^User not found/)).toBeVisible();
  // Blanks around the address must not matter: the message is looked up below without them.
  await field(page, 'Email').fill(' aina@korvi.test ');
  await press(page, 'RESET PASSWORD');
  await expect(page.getByText('Please check your email or sms')).toBeVisible();

  // Without a message the `?? {}` keeps this line from throwing; the link then carries the text
  // "undefined" and the reset below fails.
  const { token, uid } = world.lastMessage('aina@korvi.test') ?? {};
  await page.goto(`/?page=password_reset&token=${token}&uid=${uid}`);
  // Only one of the two entries has blanks around it, and they must still count as the same
  // password. The log-in below adds blanks and a capital letter once more.
  await field(page, 'Password').fill(' Drive2Day! ');
  await field(page, 'Confirm password').fill('Drive2Day!');
  await press(page, 'RESET');
  await expect(page.getByText('Password has been reset successfully')).toBeVisible();
  await isOnTab(page, 'ACCOUNT');
  // A second tab list would mean that the tabs had been opened again on top of the first ones.
  await expect(page.getByRole('tablist')).toHaveCount(1);

  await press(page, 'login');
  await logIn(page, 'Aina@korvi.test ', ' Drive2Day! ');
  await isMember(page);

  // With local storage empty, the used link is opened without what the log-in above has stored
  // there.
  await page.evaluate(() => localStorage.clear());
  await page.goto(`/?page=password_reset&token=${token}&uid=${uid}`);
  await field(page, 'Password').fill('Drive2Day!');
  await field(page, 'Confirm password').fill('Drive2Day!');
  await press(page, 'RESET');
  await expect(page.getByText('Looks like you have already used this link before!')).toBeVisible();
});

test('a refused log-in says why for a while, and the next attempt counts', async ({ page, world }) => {
  await openLanding(page);
  await press(page, 'login');
  await logIn(page, 'aina@korvi.test', 'wrong');
  const refusal = page.getByText('The email address or password is incorrect');
  await expect(refusal).toBeVisible();
  await expect(field(page, 'Email')).toHaveValue('');
  await page.clock.runFor(5000);
  await expect(refusal).toBeHidden();

  world.next(LOGIN).fail(503);
  await logIn(page, 'aina@korvi.test');
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  // A refusal empties the field, but a request that failed keeps the address for another try.
  await expect(field(page, 'Email')).toHaveValue('aina@korvi.test');

  await logIn(page, 'aina@korvi.test', 'wrong');
  await expect(refusal).toBeVisible();
  // The refusal is 3 s old when the next attempt starts, and 3 s more pass while that answer is
  // held back. This makes 6 s, beyond the 5 s after which the message is gone, and its end must
  // not disturb the attempt under way.
  await page.clock.runFor(3000);
  world.next(LOGIN).delay(1000);
  await logIn(page, 'aina@korvi.test');
  // Four requests: wrong password, 503, wrong password again, and the one now waiting. The clock
  // may move on only once the fourth has been sent.
  await expect.poll(() => world.sent(LOGIN)).toHaveLength(4);
  await page.clock.runFor(3000);
  await isMember(page);
});

test('a refusal speaks the language that was chosen in the app', async ({ page }) => {
  await openLanding(page);
  await press(page, 'Language: English');
  await page.getByRole('radio', { name: 'Bahasa Indonesia' }).click();
  await press(page, 'masuk');
  await field(page, 'Email').fill('aina@korvi.test');
  // The labels change with the language too, so the field and the button are found by their
  // Indonesian names.
  await field(page, 'Kata sandi').fill('wrong');
  await press(page, 'masuk');
  await expect(page.getByText('Alamat email atau kata sandi salah')).toBeVisible();
});

test('an earlier sign-in neither opens the app nor blocks the way in', async ({ page, world, signIn }) => {
  // Set before `signIn`, so that it is in force when the sign-in is made. The refresh tokens are
  // changed after it, when the new one is among them.
  signIns(world).days = 5;
  await signIn('aina@korvi.test');
  for (const token of signIns(world).tokens) token.refreshToken = '';
  await openLanding(page);
  await press(page, 'login');
  await expect(heading(page, 'Login')).toBeVisible();

  world.next(LOGIN).delay(20_000);
  await logIn(page, 'aina@korvi.test');
  // Without this wait the page could be left before the request goes out, and nothing would be cut
  // off. The answer takes 20 s, so the attempt is still open when the page loads again.
  await expect.poll(() => world.sent(LOGIN)).toHaveLength(1);
  await openLanding(page);
  await press(page, 'login');
  await expect(heading(page, 'Login')).toBeVisible();
});

test('only somebody whom the back end does not know is asked to sign up', async ({ page, world }) => {
  await openLanding(page);
  // A request without an answer says nothing about whether the person is known, so it must end in
  // an error and not in the sign-up form.
  world.next(SOCIAL_LOGIN).drop();
  await press(page, 'Facebook');
  await press(page, 'Continue as someone new');
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();

  await press(page, 'Facebook');
  await press(page, 'Continue as someone new');
  await expect(heading(page, 'Tell us about you')).toBeVisible();
  await expect(field(page, 'Email')).toHaveValue('budi.santoso@example.com');

  await press(page, 'Back');
  // This address differs from the one shown before, so the field proves that the form takes it
  // from the latest refusal and keeps nothing of the earlier try.
  world.next(SOCIAL_LOGIN).fail(403, { meta: { email: 'budi@example.com' } });
  await press(page, 'Facebook');
  await press(page, 'Continue as someone new');
  await expect(field(page, 'Email')).toHaveValue('budi@example.com');

  await press(page, 'Back');
  await press(page, 'login');
  await logIn(page, 'aina@korvi.test', 'wrong');
  await expect(page.getByText('The email address or password is incorrect')).toBeVisible();
  await press(page, 'Back');
  // Turns the clock past the end of the refusal's message, so that a timer left by the closed page
  // would run before the next log-in.
  await page.clock.runFor(6000);
  await press(page, 'Facebook');
  await press(page, 'Continue as a member');
  await isMember(page);
});

test("a partner's link works once, and for its own member", async ({ page, world }) => {
  const siti = world.member('siti@korvi.test');
  const link = linkFor(world, 'siti@korvi.test');
  // The dropped request must leave the link unused, since 'Try again' gets in with the same one.
  world.next('POST /core/v1/auth/magic-link-login').drop();
  await startWithLink(page, link);
  await press(page, 'Try again');
  await press(page, 'OKAY');
  await press(page, 'SKIP');
  await openTab(page, 'EXPLORE');
  // Takes the member's latest token, to show below that the app acts for the owner of the link and
  // not just for somebody.
  const ofSiti = signIns(world).tokens.findLast(({ member }) => member === siti)?.accessToken;
  await expect.poll(() => world.sent(REFRESH_PROMOS)[0]?.headers.authorization).toBe(`Bearer ${ofSiti}`);

  await page.evaluate(() => localStorage.clear());
  await startWithLink(page, link);
  await expect(heading(page, 'Sorry, your booking request via DoDI has expired.')).toBeVisible();
  await press(page, 'continue');
  await expect(tab(page, 'ACCOUNT')).toBeVisible();

  await startWithLink(page, { ...link, page: 'insurance' });
  await press(page, 'OKAY');
  await expect(heading(page, 'Forgot Password')).toBeVisible();
  await press(page, 'Back');
  await expect(tab(page, 'ACCOUNT')).toBeVisible();
});

test('nobody is told that their link has expired when only its answer was lost', async ({ page, world }) => {
  // The back end does handle this request and uses up the link; that is why the second try is
  // answered with 401.
  await loseAnswers(page, /magic-link-login$/, 1);
  await startWithLink(page, linkFor(world, 'siti@korvi.test'));
  // Listening starts before the press, as an answer that came in between would be missed.
  const refused = page.waitForResponse((answer) => answer.status() === 401);
  await press(page, 'Try again');
  await refused;
  await expect(button(page, 'Try again')).toBeVisible();

  sendLink(world, 'reset-link', world.member('aina@korvi.test'));
  const { token = '', uid = '' } = world.lastMessage('aina@korvi.test') ?? {};
  await loseAnswers(page, /reset\/confirm$/, 1);
  await startWithLink(page, { page: 'password_reset', token, uid });
  await field(page, 'Password').fill('Drive2Day!');
  await field(page, 'Confirm password').fill('Drive2Day!');
  await press(page, 'RESET');
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  // The first press did change the password and only its answer was lost, so this one meets a used
  // link. The message has to allow for that.
  await press(page, 'RESET');
  await expect(page.getByText(/perhaps by you just now/)).toBeVisible();
});
