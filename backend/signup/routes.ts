/*
 * Lets people into their accounts: by password, social account, mailed link or refresh token, or
 * by signing up. Each of these ways ends in `loginResult`, and a failed check is thrown as a
 * refusal. A sign-up with a phone takes two requests: the first sends a code and returns a hash,
 * and the second brings both back with the person's details. A forgotten password is replaced by
 * way of a mailed link, which opens once.
 */
import { found, refuse, text } from 'backend/base/refusal';
import { type Call, client, type Route } from 'backend/base/route';
import { addMember, checkPhone, findByEmail, findByPhone, members } from 'backend/person/members';
import { endSignIns, loginResult, signIns } from 'backend/person/signIns';
import { checkCode, sendCode, takeCode } from './codes';
import { openLink, sendLink } from './links';
import { findSocialAccount, linkSocialAccount } from './socialAccounts';

function login({ world, body, country }: Call) {
  const member = findByEmail(world, text(body, 'email'));
  // Members who signed up through a social account have null for a password. Without the check for
  // it, a request that sends null would match them.
  if (!member || member.password === null || member.password !== body.password) {
    throw refuse(401, 'The email address or password is incorrect');
  }
  return loginResult(world, member, country);
}

function socialLogin({ world, body, country }: Call) {
  const account = findSocialAccount(world, text(body, 'provider'), text(body, 'accessToken'));
  if (!account) throw refuse(401, 'The sign-in is not valid any more');
  if (account.member) return loginResult(world, account.member, country);
  const { email, givenName, familyName } = account;
  throw refuse(404, 'No account yet', {
    meta: { email, userData: { additionalData: { fullName: { givenName, familyName } } } },
  });
}

const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** Customers of XL type this one, which their sign-up suggests, in place of a friend's. */
const PARTNER_CODE = 'KORVIXL';

function register({ world, body, country }: Call) {
  const email = text(body, 'email').trim();
  const phoneCountryCode = text(body, 'phoneCountryCode');
  const phoneNumber = text(body, 'phoneNumber');
  checkPhone(`${phoneCountryCode}${phoneNumber}`);
  if (findByEmail(world, email)) throw refuse(422, 'This email is already registered', { errors: ['email'] });
  if (findByPhone(world, `${phoneCountryCode}${phoneNumber}`)) {
    throw refuse(422, 'This phone number is already registered', { errors: ['phoneNumber'] });
  }
  const social = body.provider
    ? findSocialAccount(world, text(body, 'provider'), text(body, 'accessToken'))
    : undefined;
  if (body.provider && !social) throw refuse(401, 'The sign-in is not valid any more');
  const password = social ? null : text(body, 'password');
  // Friends type the code by hand, too.
  const referralCode = trimmed(body.referralCode).toUpperCase();
  // " korvixl " has become "KORVIXL" by now, which passes although no member owns it; `invitedBy`
  // then stays undefined. A blank code is no error either, but any other code must be some
  // member's.
  const invitedBy = members(world).find(({ user }) => user.referral?.code === referralCode);
  if (referralCode && referralCode !== PARTNER_CODE && !invitedBy)
    throw refuse(422, 'There is no such referral code. Please check it on the first page.', {
      errors: ['referralCode'],
    });
  // Comes after the checks above because it deletes the code. Whoever mistyped the referral code
  // can correct it and send the same hash and code again.
  takeCode(world, body.hash, body.otp, `${phoneCountryCode}${phoneNumber}`);

  const member = addMember(world, {
    password,
    invitedBy,
    // Only the form for an e-mail address has a box to agree to the terms, and it can't be sent without.
    ...(social && { consents: [] }),
    user: {
      email,
      firstName: text(body, 'firstName').trim(),
      lastName: trimmed(body.lastName) || undefined,
      dob: trimmed(body.dob) || undefined,
      country: trimmed(body.nationality) || undefined,
      phoneCountryCode,
      phoneNumber,
    },
  });
  // From now on `socialLogin` finds a member on this account and no longer answers 404.
  if (social) linkSocialAccount(social, member);
  return loginResult(world, member, country);
}

function refreshToken({ world, body, country }: Call) {
  // Passes over sign-ins whose refresh token is spent: by comparison alone, a request with an
  // equally blank token could match one.
  const token = signIns(world).tokens.find(
    (known) => known.refreshToken && known.refreshToken === body.refreshToken,
  );
  // A wrong e-mail address is refused before the token is spent, so the rightful member can still
  // use it.
  if (!token || token.member !== findByEmail(world, text(body, 'email'))) {
    throw refuse(401, 'Sign in again');
  }
  token.refreshToken = '';
  return loginResult(world, token.member, country);
}

export const signupRoutes: Route[] = [
  client('login', 'POST', '/core/v1/auth/login', login),
  client('socialLogin', 'POST', '/core/v1/auth/social-login', socialLogin),
  client('register', 'POST', '/core/v1/auth/register', register),
  client('renewal', 'POST', '/core/v1/auth/refresh-token', refreshToken),
  client('magicLinkLogin', 'POST', '/core/v1/auth/magic-link-login', ({ world, body, country }) => {
    const member = openLink(world, 'magic-link', body.token, body.uid);
    if (!member)
      throw refuse(401, 'This link has expired or was already used', { errors: ['token_expired'] });
    return loginResult(world, member, country);
  }),
  client('validateEmail', 'POST', '/core/v1/auth/validate-email', ({ world, body }) => {
    if (findByEmail(world, text(body, 'email'))) throw refuse(422, 'This email is already registered');
  }),

  client('getOtp', 'POST', '/core/v1/otp', ({ world, body }) => ({
    hash: sendCode(world, text(body, 'phoneNumber')),
  })),
  client('validateOtp', 'POST', '/core/v1/otp/validate', ({ world, body }) => {
    // Only looks at the code and leaves it in place, since `register` has to take the same one
    // later.
    checkCode(world, body.hash, body.otp);
  }),
  client('validatePhone', 'POST', '/core/v1/otp/validate-phone', ({ world, body }) => {
    if (findByPhone(world, text(body, 'phoneNumber'))) {
      throw refuse(422, 'This phone number is already registered');
    }
  }),
  client('passwordReset', 'POST', '/core/v1/password/reset', ({ world, body }) => {
    const { email, phoneCountryCode, phoneNumber } = body;
    // An e-mail address wins over a phone number. The number is joined as in `register`, "+60" and
    // "111222333" giving "+60111222333", and a missing part adds nothing. Either way the link goes
    // to the member's e-mail address.
    const member = email
      ? findByEmail(world, String(email))
      : findByPhone(world, `${phoneCountryCode ?? ''}${phoneNumber ?? ''}`);
    sendLink(world, 'reset-link', found(member, 'User'));
  }),
  client('passwordResetConfirm', 'POST', '/core/v1/password/reset/confirm', ({ world, body }) => {
    const password = text(body, 'password');
    // Must come before `openLink`, which uses the link up: after a typing mistake the same link
    // still works.
    if (password !== body.confirmPassword)
      throw refuse(422, 'The passwords differ', { errors: ['password'] });
    const member = openLink(world, 'reset-link', body.token, body.uid);
    if (!member)
      throw refuse(422, 'This link has expired or was already used', { errors: ['token_expired'] });
    // Also gives a first password to a member who had none, who can then log in by e-mail address
    // as well.
    member.password = password;
    // Whoever knew the old password may still be signed in.
    endSignIns(world, member);
  }),
];
