/** @jest-environment node */

import type { User } from 'App/services/records';
import { DAY } from 'backend/base/clock';
import { carNamed } from 'backend/car/seed';
import { addPastTrip } from 'backend/rentals/seed';
import { bearer, CLIENT, headersOf, LOGIN, ownServer, send, signIn } from 'backend/server/testing';

/**
 * This is a function because the server starts in `beforeAll`, after this line has run. Call it
 * inside a test. The world is reset before each test, so no sign-in, code or changed password
 * carries over to the next.
 */
const server = ownServer();

// In the first two rows the e-mail address and password are right, and only the client's
// credentials are wrong or absent. The wrong password differs from the right one by a single
// capital, so case must count.
test.each([
  ['a wrong secret', { ...LOGIN, clientSecret: 'guess' }],
  ['no client', { email: LOGIN.email, password: LOGIN.password }],
  ['a wrong password', { ...LOGIN, password: 'korvi123!' }],
  ['nobody', { ...LOGIN, email: 'nobody@korvi.test' }],
])('signs nobody in with %s', async (_, login) => {
  const { status, body } = await send('POST /core/v1/auth/login', login);
  expect(status).toBe(401);
  expect(body.message).toEqual(expect.any(String));
});

test('member paths want a token that is known and not expired', async () => {
  const { accessToken } = await signIn();
  expect((await send('GET /core/v1/user', undefined, bearer(accessToken))).body.email).toBe(LOGIN.email);
  expect((await send('GET /core/v1/user')).status).toBe(401);
  expect((await send('GET /core/v1/user', undefined, bearer('guess'))).status).toBe(401);
  // Turns the world's clock instead of waiting. The reset before the next test turns it back.
  server().world.clock.advance(61 * DAY);
  expect((await send('GET /core/v1/user', undefined, bearer(accessToken))).status).toBe(401);
});

test('a refresh token works once, and for its member only', async () => {
  const { refreshToken } = await signIn();
  const refresh = (email: string) =>
    send('POST /core/v1/auth/refresh-token/', { ...CLIENT, email, refreshToken });
  // The wrong member comes first on purpose: this refusal must not spend the token, or the next
  // request would fail. The last request sends the same token again, after it has been spent.
  expect((await refresh('farid@korvi.test')).status).toBe(401);
  const { body } = await refresh(LOGIN.email);
  expect((await send('GET /core/v1/user', undefined, bearer(body.token.accessToken))).status).toBe(200);
  expect((await refresh(LOGIN.email)).status).toBe(401);
});

/**
 * Must equal the country code and the default number in `register` put together, as the code is
 * tied to the phone it was sent to.
 */
const PHONE = '+60111222333';

/**
 * The answer holds only the hash. The code itself is read from the outbox, as its owner would read
 * it on the phone.
 */
async function askForCode() {
  const { body } = await send('POST /core/v1/otp', { ...CLIENT, phoneNumber: PHONE });
  return { hash: body.hash, otp: server().world.lastMessage(PHONE)?.code };
}

/**
 * The e-mail address is fixed, so just one call in a test can succeed; a second would be refused
 * as already registered.
 */
const register = (code: object, phone = '111222333') =>
  send('POST /core/v1/auth/register', {
    ...CLIENT,
    ...code,
    email: 'new@korvi.test',
    password: 'Korvi123!',
    firstName: 'New',
    phoneCountryCode: '+60',
    phoneNumber: phone,
    nationality: 'MY',
  });

test('a code belongs to its hash and its phone, and a new one ends it', async () => {
  const first = await askForCode();
  const second = await askForCode();
  // Can't fail by chance: `sendCode` draws again until the code differs from the last one for that
  // phone.
  expect(second.otp).not.toBe(first.otp);
  // The first hash is gone, as only the newest code of a phone is kept. The three attempts after
  // it use the second hash with the old code, with another phone and with an unknown referral
  // code.
  expect((await register(first)).status).toBe(422);
  expect((await register({ ...second, otp: first.otp })).status).toBe(422);
  expect((await register(second, '999888777')).status).toBe(422);
  expect((await register({ ...second, referralCode: 'NOBODY' })).status).toBe(422);
  // Succeeds only if none of the refused attempts above has used up the second code.
  expect((await register(second)).body.user).toMatchObject({
    email: 'new@korvi.test',
    kycStatus: 'incomplete',
  });
  const { consents } = server().world.member('new@korvi.test');
  expect(consents.map(({ type }) => type)).toEqual(['tnc', 'privacy-policy']);
});

test('whoever invites a friend sees them sign up, end their first trip and share their car', async () => {
  const { world } = server();
  const aina = world.member(LOGIN.email);
  // Asks as Aina through the same request that the app sends, so the numbers are worked out afresh
  // at each call.
  const counts = async () => {
    const { referral } = (await world.as(aina)('GET /core/v1/user')) as User;
    return [referral?.signupCount, referral?.bookingCount, referral?.listingCount];
  };
  // The referral code goes in lower case, and is found only because `register` puts it in
  // capitals.
  await register({ ...(await askForCode()), referralCode: aina.user.referral?.code.toLowerCase() });
  expect(await counts()).toEqual([1, 0, 0]);
  const [guest, car] = [world.member('new@korvi.test'), carNamed(world, 'Myvi')];
  // Adds two trips, [9, 8] and [5, 4], yet the count below is 1: it tells how many friends have
  // travelled, not how often.
  for (const days of [9, 5]) addPastTrip(world, guest, car, [days, days - 1]);
  expect(await counts()).toEqual([1, 1, 0]);
  car.host = guest;
  expect(await counts()).toEqual([1, 1, 1]);
});

// Grouping by hyphen and space passes. Grouping by commas is refused, and so is a number with
// other text behind it.
test.each([
  ['12-345 6789', 200],
  ['12&text=I%20owe%20you', 422],
  ['123,456,789', 422],
])('a member’s number can be %s: %i', async (phoneNumber, expected) => {
  const { accessToken } = await signIn();
  expect((await send('PATCH /core/v1/user', { phoneNumber }, bearer(accessToken))).status).toBe(expected);
});

test('a reset link sets one password, and ends the sign-ins made with the former one', async () => {
  const { accessToken } = await signIn();
  await send('POST /core/v1/password/reset', { ...CLIENT, email: LOGIN.email });
  const { token, uid } = server().world.lastMessage(LOGIN.email) ?? {};
  const confirm = (password: string) =>
    send('POST /core/v1/password/reset/confirm', {
      ...CLIENT,
      token,
      uid,
      password,
      confirmPassword: password,
    });
  // The handler returns nothing, hence 204. It has also deleted the link, so the second call below
  // is refused although its new password would do.
  expect((await confirm('Changed1!')).status).toBe(204);
  expect((await send('GET /core/v1/user', undefined, bearer(accessToken))).status).toBe(401);
  expect(await confirm('Again123!')).toMatchObject({ status: 422, body: { errors: ['token_expired'] } });
  expect(await signIn({ ...LOGIN, password: 'Changed1!' })).toHaveProperty('accessToken');
});

test('a new password signs the member out everywhere but where they have set it', async () => {
  // Two separate sign-ins of one member, and one of somebody else who must not be affected.
  const [here, there, ofAnother] = [
    await headersOf('aina'),
    await headersOf('aina'),
    await headersOf('farid'),
  ];
  const change = (currentPassword: string) =>
    send('PUT /core/v1/user/password', { currentPassword, password: 'Changed1!' }, here);
  // `Promise.all` keeps the order of the list, so the statuses below stand for here, there and the
  // other member.
  const standing = () =>
    Promise.all([here, there, ofAnother].map((who) => send('GET /core/v1/user', undefined, who)));

  // A wrong current password must leave every sign-in standing, even the other one of the same
  // member.
  expect((await change('wrong')).status).toBe(422);
  expect(await standing()).toMatchObject([{ status: 200 }, { status: 200 }, { status: 200 }]);
  await change(LOGIN.password);
  expect(await standing()).toMatchObject([{ status: 200 }, { status: 401 }, { status: 200 }]);
});
