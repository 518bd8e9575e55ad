/*
 * Checks how the data of a Facebook or Apple sign-in fills the sign-up form, what is sent to the
 * back end, and how the name from Apple is kept between attempts. The first tests are pure calls
 * on built data; the last two go through storage and depend on the order of storing, reading and
 * removing.
 */
import { storage } from 'App/platform/storage';
import {
  readAppleName,
  removeAppleName,
  type SocialData,
  signUpDataOf,
  socialRequest,
  storeAppleName,
} from './socialData';

/**
 * Two different given names, so that a result shows whether the name came from this sign-in or
 * from an earlier attempt.
 */
const ana = { givenName: 'Ana', familyName: 'Lim' };
const kept = { givenName: 'Anastasia', familyName: 'Lim' };
const from = (provider: SocialData['provider'], user: SocialData['user']): SocialData => ({
  type: 'social',
  provider,
  token: 'a-token',
  user,
});
/**
 * By default the name is an empty object, not a missing one: signUpDataOf must look for a given or
 * family name inside it, or it would overwrite the name that Apple told now.
 */
const refusal = (email?: string, fullName = {}) => ({
  meta: { email, userData: { additionalData: { fullName } } },
});

test.each<[string, SocialData, object, SocialData['user']]>([
  ['nothing more is known', from('facebook', { email: 'a@b.my' }), {}, { email: 'a@b.my' }],
  ['the back end has no address', from('facebook', { email: 'a@b.my' }), refusal(), { email: 'a@b.my' }],
  [
    'the back end has another address',
    from('facebook', { email: 'a@b.my' }),
    refusal('c@d.my', kept),
    { email: 'c@d.my' },
  ],
  [
    'Apple told the name at an earlier attempt',
    from('apple', { email: null, fullName: null }),
    refusal('c@d.my', kept),
    { email: 'c@d.my', fullName: kept },
  ],
  [
    'Apple told the name now',
    from('apple', { email: null, fullName: ana }),
    refusal('c@d.my'),
    { email: 'c@d.my', fullName: ana },
  ],
])('the sign-up form is filled in when %s', (_, data, body, user) => {
  expect(signUpDataOf(data, body)).toEqual({ ...data, user });
});

test("a person's name is sent only when Apple told it", () => {
  const request = { provider: 'apple', accessToken: 'a-token' };
  // Without a name or a device, the request must have neither member.
  expect(socialRequest(from('apple', { fullName: null }), null)).toEqual(request);
  expect(socialRequest(from('apple', { fullName: ana }), null)).toEqual({
    ...request,
    additionalData: { fullName: ana },
  });
});

test('the stored Apple name fills in the form of the same person only, until their account exists', async () => {
  const name = { givenName: 'Ana', familyName: null };
  await storeAppleName('user-1', name);
  expect(await readAppleName('user-2')).toBeNull();
  expect(await readAppleName('user-1')).toEqual(name);
  await removeAppleName();
  expect(await readAppleName('user-1')).toBeNull();
});

test('a damaged record of the Apple name counts as none', async () => {
  // This is the key that the name is stored under. The lone brace makes JSON.parse throw, and
  // readAppleName must turn that into null.
  await storage.set('fullName', '{');
  expect(await readAppleName('user-1')).toBeNull();
});
