/*
 * Walks newcomers through the sign-up: address and password, then names and phone number, then the
 * code sent to that number, which registers the account. Along the way, answers are refused, held,
 * dropped or lost, and people turn back, reload or start over as somebody else. Each test checks
 * the screen and, where it matters, the bodies of the requests that the world recorded. Queued
 * answers apply to the next matching request, so they are set before the step that sends it.
 */
import type { Page } from '@playwright/test';
import { carNamed } from 'backend/car/seed';
import type { TestWorld } from 'backend/server/world';
import {
  button,
  expect,
  field,
  followLink,
  heading,
  loseAnswers,
  press,
  startWithLink,
  test,
} from './fixtures';
import { ANA, giveAccount, giveCode, givePerson, nextCode, openSignUp } from './newcomer';

const VALIDATE_EMAIL = 'POST /core/v1/auth/validate-email';
const REGISTER = 'POST /core/v1/auth/register';
const CODE = 'POST /core/v1/otp';
const LOGIN = 'POST /core/v1/auth/login';

/**
 * Falls back to an empty string for a member without a referral code.
 */
const codeOf = (world: TestWorld, name: string) =>
  world.member(`${name}@korvi.test`).user.referral?.code ?? '';

/**
 * Turns a code from 1000 to 9999 into another one in that range, wrapping at the end: 1234 by 2
 * gives 1236, and 9999 by 1 gives 1000. The result differs unless the step is a multiple of 9000.
 */
const otherCode = (code: string, by: number) => String(1000 + ((Number(code) - 1000 + by) % 9000));

test('a newcomer with a deal gets an account and goes on to verification, and then to the car that they came for', async ({
  page,
  world,
}) => {
  const { uuid: id } = carNamed(world, 'Myvi');
  const referralCode = codeOf(world, 'aina');
  // Car, deal and referral code arrive together before there is an account. The deal and the code
  // must last until the registration, the car until verification is skipped.
  await startWithLink(page, { page: 'listing', id, dealUUID: 'first-trip', referralCode });
  await expect(page.getByText('Interested in this car?')).toBeVisible();
  await press(page, 'LOGIN / SIGN UP');
  await press(page, 'Sign up');
  await expect(page.getByText('Sign up promo')).toBeVisible();
  await expect(field(page, 'Referral code (optional)')).toHaveValue(referralCode);
  await giveAccount(page);
  await givePerson(page);
  await giveCode(page, await nextCode(world, '+60123456789'));
  await expect(heading(page, 'Verify your identity')).toBeVisible();

  const sent = world.sent(REGISTER).map(({ body }) => body);
  expect(sent).toEqual([
    expect.objectContaining({ dealUUID: 'first-trip', referralCode, dob: '1990-12-31' }),
  ]);
  await press(page, 'Skip');
  await expect(heading(page, 'Perodua Myvi 2022')).toBeVisible();
});

test('the code of a friend counts when their link is opened during the sign-up', async ({ page, world }) => {
  await openSignUp(page);
  await followLink(page, { referralCode: 'FRIEND' });
  await expect(field(page, 'Referral code (optional)')).toHaveValue('FRIEND');
  await giveAccount(page);
  await expect(heading(page, 'Tell us about you')).toBeVisible();
  const referralCode = codeOf(world, 'farid');
  // The second link comes when the form with the code field has already been sent, and its code
  // must still replace the first one.
  await followLink(page, { referralCode });
  await givePerson(page);
  await giveCode(page, await nextCode(world, '+60123456789'));
  await expect(heading(page, 'Verify your identity')).toBeVisible();
  expect(world.sent(REGISTER)[0]?.body).toMatchObject({ referralCode });
});

test('the account is made of what was typed, and signed in at once', async ({ page, world }) => {
  world.next('GET /core/v1/place/user-location').answer({ countryCode: 'ID' }).always();
  await openSignUp(page);
  await giveAccount(page);
  // The number is typed with the leading zero used inside the country. The zero is dropped and +62
  // put in front: 08123456789 becomes +628123456789.
  await givePerson(page, { ...ANA, lastName: '', phone: '08123456789' });
  const code = await nextCode(world, '+628123456789');
  await page.getByText('Resend code').dblclick();
  const newest = await nextCode(world, '+628123456789', code);
  await expect(page.getByText('A new code has been generated')).toBeVisible();
  // One code from the start and one from the double click, whose second click must not ask again.
  expect(world.sent(CODE)).toHaveLength(2);
  await giveCode(page, newest);
  await expect(heading(page, 'Verify your identity')).toBeVisible();

  // The rest must be empty, so a single registration was sent.
  const [registration, ...others] = world.sent(REGISTER);
  expect(others).toEqual([]);
  expect(registration?.body).toMatchObject({
    email: 'ana@example.com',
    phoneNumber: '8123456789',
    phoneCountryCode: '+62',
    fullMobileNumber: '+628123456789',
    code: newest,
    otp: newest,
    hash: expect.any(String),
  });
  expect(registration?.body).not.toHaveProperty('referralCode');
  const [login] = world.sent(LOGIN);
  expect(login?.body).toMatchObject({
    email: 'ana@example.com',
    password: 'Abcdef1!',
    grant_type: 'password',
  });
  expect(login?.body).not.toHaveProperty('device');
});

test('each wrong code is refused, and the clock runs on until a new code is asked for', async ({
  page,
  world,
}) => {
  await page.clock.install();
  await openSignUp(page);
  await giveAccount(page);
  await givePerson(page);
  const clock = page.getByRole('timer');
  const code = await nextCode(world, '+60123456789');
  // The two refusals are used up in order, one for each wrong code, so each message shows which
  // attempt it belongs to.
  world.next(REGISTER).fail(422, { message: 'First refusal' });
  world.next(REGISTER).fail(422, { message: 'Second refusal' });
  await giveCode(page, otherCode(code, 1));
  await expect(page.getByText('First refusal')).toBeVisible();
  expect(world.sent(REGISTER)).toHaveLength(1);
  // Due timers fire at most once in such a jump, so a countdown that merely counted ticks would
  // hardly move; it has to go by the time.
  await page.clock.fastForward(30_000);
  // From 1:40, 30 seconds and the moments in between leave 1:00 to 1:09. A clock set back by the
  // refusal would show over 1:30.
  await expect(clock).toHaveText(/^1:0\d$/);
  await giveCode(page, otherCode(code, 2));
  await expect(page.getByText('Second refusal')).toBeVisible();
  await expect(clock).toHaveText(/^1:0\d$/);

  // Together with the 30 seconds before, this makes the full 100.
  await page.clock.fastForward(70_000);
  await expect(page.getByText('Verification Code expired. Please request for a new one.')).toBeVisible();
  await expect(clock).toHaveText('0:00');
  await press(page, 'Resend code');
  await expect(clock).toHaveText(/^1:(40|3\d)$/);
  await nextCode(world, '+60123456789', code);
  await expect(page.getByText('A new code has been generated')).toBeVisible();
  // The first code was right once, but the new one has replaced it.
  await giveCode(page, code);
  await expect(page.getByText('The code is incorrect')).toBeVisible();
});

test('a sign-up with Facebook takes nothing from the e-mail sign-up given up before', async ({
  page,
  world,
}) => {
  await openSignUp(page);
  await giveAccount(page);
  await expect(heading(page, 'Tell us about you')).toBeVisible();
  // The first step back leads to the form for address and password, the second out of it, with
  // both already typed in.
  await page.goBack();
  await page.goBack();
  await press(page, 'Facebook');
  await press(page, 'Continue as someone new');
  await expect(field(page, 'Email')).toHaveValue('budi.santoso@example.com');
  await givePerson(page);
  await giveCode(page, await nextCode(world, '+60123456789'));
  await expect(heading(page, 'Verify your identity')).toBeVisible();

  const [registration] = world.sent(REGISTER);
  expect(registration?.body).toMatchObject({ provider: 'facebook', accessToken: 'facebook-new' });
  // The password typed earlier must not travel along. This account is signed in without a log-in
  // request.
  expect(registration?.body).not.toHaveProperty('password');
  expect(world.sent(LOGIN)).toEqual([]);
});

test('a code that could not be sent is asked for again, and one that was faster than the answer is kept', async ({
  page,
  world,
}) => {
  world.next(CODE).fail(429, { message: 'Too many codes. Wait 10 minutes.' });
  await openSignUp(page);
  await giveAccount(page);
  await givePerson(page);
  await expect(page.getByText('Too many codes. Wait 10 minutes.')).toBeVisible();
  // No code was sent, so four digits must stay in the field without starting a registration.
  await giveCode(page, '1234');
  await expect(field(page, 'OTP')).toHaveValue('1234');
  expect(world.sent(REGISTER)).toEqual([]);
  const answer = world.next(CODE).hold();
  await press(page, 'Resend code');
  // The code is already in the world while the answer to its request is still held. It is typed in
  // before the app knows that it was sent, and the late answer must not wipe it.
  await giveCode(page, await nextCode(world, '+60123456789'));
  answer();
  await expect(heading(page, 'Verify your identity')).toBeVisible();
});

test('an account whose registration got no answer opens to the person who made it', async ({
  page,
  world,
}) => {
  await openSignUp(page);
  await giveAccount(page);
  await givePerson(page);
  const code = await nextCode(world, '+60123456789');
  await loseAnswers(page, /auth\/register$/, 1);
  // The log-in is cut off as well, so the app can learn from neither request that the account was
  // made.
  world.next(LOGIN).drop();
  await giveCode(page, code);
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  // The account exists although the page reports a network error.
  expect(world.member('ana@example.com').password).toBe('Abcdef1!');

  // Sending the number again must lead into that account, not end in a complaint that its address
  // or number is taken.
  await press(page, 'Not your number?');
  await press(page, 'Submit');
  await expect(heading(page, 'Verify your identity')).toBeVisible();
});

test('an attempt that was given up neither moves the next person nor leaves them its password', async ({
  page,
  world,
}) => {
  await openSignUp(page);
  // Begun before anything is sent, so that the test can later tell when the held answer has
  // reached the page.
  const checked = page.waitForResponse(/validate-email$/);
  const answer = world.next(VALIDATE_EMAIL).hold();
  await giveAccount(page, 'first@example.com');
  await expect.poll(() => world.sent(VALIDATE_EMAIL)).toHaveLength(1);
  // The address cannot be changed while it is being checked.
  await expect(field(page, 'Email')).not.toBeEditable();
  await press(page, 'Back');

  await press(page, 'Sign up');
  await field(page, 'Email').fill('second@example.com');
  answer();
  await checked;
  await expect(field(page, 'Email')).toHaveValue('second@example.com');
  // A different password from the first attempt, so the check at the end can tell whose was
  // stored.
  await giveAccount(page, 'second@example.com', 'Zyxwvu9#');
  await givePerson(page);
  await giveCode(page, await nextCode(world, '+60123456789'));
  await expect(heading(page, 'Verify your identity')).toBeVisible();
  expect(world.member('second@example.com').password).toBe('Zyxwvu9#');
});

/** Answers with the year that the wheel showed when CONFIRM was pressed. */
async function confirmWhileTurning(page: Page): Promise<string | null> {
  const year = page.getByRole('slider', { name: 'Year' });
  await year.press('ArrowUp');
  return year.evaluate(async (wheel) => {
    const list = wheel.firstElementChild as HTMLElement;
    const before = wheel.getAttribute('aria-valuetext');
    // Makes the scrolling below look like the work of a person's wheel.
    list.dispatchEvent(new WheelEvent('wheel', { bubbles: true }));
    list.scrollTop -= 400;
    // Waits frame by frame until the wheel shows another year. The extra pixel in each frame keeps
    // the list moving, so it cannot come to rest first.
    while (wheel.getAttribute('aria-valuetext') === before) {
      await new Promise(requestAnimationFrame);
      list.scrollTop -= 1;
    }
    const confirm = [...document.querySelectorAll('button')].find((one) => one.textContent === 'CONFIRM');
    // Clicked from inside the page with no wait after the change was seen. A click sent from the
    // test would arrive later, when the wheel might have settled.
    confirm?.click();
    return wheel.getAttribute('aria-valuetext');
  });
}

test('a reload keeps the names and the number for whoever gives the same address', async ({ page }) => {
  await openSignUp(page);
  await giveAccount(page);
  const name = page.getByPlaceholder('First name');
  const phone = page.getByPlaceholder('12345678');
  await name.fill('Ana');
  await phone.fill('123456789');
  // Opens the sign-up anew. The address starts empty, and the names come back only after the same
  // one has been given.
  await openSignUp(page);
  await expect(field(page, 'Email')).toHaveValue('');
  await giveAccount(page);
  await expect(name).toHaveValue('Ana');
  await expect(phone).toHaveValue('123456789');
  // The app also remembers a date of birth and a nationality if nothing else was changed.
  await press(page, /^Date of birth/);
  const year = await confirmWhileTurning(page);
  await press(page, /^Nationality/);
  await press(page, 'Albania');
  await press(page, 'Back');
  await giveAccount(page);
  await expect(button(page, 'Nationality: Albania')).toBeVisible();
  // Only the year was turned, so month and day keep the 31 December that the wheel starts with.
  await expect(button(page, `Date of birth: ${year}-12-31`)).toBeVisible();
  await press(page, 'Back');
  // Another address means perhaps another person, who must not see the details kept for the first.
  await giveAccount(page, 'second@example.com');
  await expect(name).toHaveValue('');
  await expect(phone).toHaveValue('');
});

test('a lost connection does not make an address or a number taken', async ({ page, world }) => {
  world.next(VALIDATE_EMAIL).drop();
  await openSignUp(page);
  await giveAccount(page);
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  // What was typed survives the lost connection.
  await expect(field(page, 'Password')).toHaveValue('Abcdef1!');
  // An address that really is taken, to show that this message differs from the one for a lost
  // connection.
  await giveAccount(page, 'aina@korvi.test');
  await expect(page.getByText('This email is already in use. Please try with another email.')).toBeVisible();
  await giveAccount(page);
  world.next('POST /core/v1/otp/validate-phone').drop();
  await givePerson(page);
  await expect(page.getByText('Network error! Try Again!')).toBeVisible();
  // The drop applied to one request, so the same number now passes.
  await press(page, 'Submit');
  await expect(heading(page, 'Verification Code')).toBeVisible();
});
