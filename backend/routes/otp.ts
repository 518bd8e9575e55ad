/*
 * Checks phone numbers by code and resets forgotten passwords by link, for callers who are not
 * signed in. getOtp returns a hash that validateOtp wants back together with the code.
 * passwordReset sends a link, and its token and uid come back to passwordResetConfirm with the new
 * password.
 */
import { checkCode, sendCode } from '../codes';
import { findByEmail, findByPhone } from '../member';
import { openLink, sendLink } from '../server/links';
import { refuse } from '../server/refusal';
import { client, found, type Route, text } from '../server/route';
import { endSignIns } from '../tokens';

export const otpRoutes: Route[] = [
  client('getOtp', 'POST', '/core/v1/otp', ({ world, body }) => ({
    hash: sendCode(world, text(body, 'phoneNumber')),
  })),
  client('validateOtp', 'POST', '/core/v1/otp/validate', ({ world, body }) => {
    checkCode(world, body.hash, body.otp);
  }),
  client('validatePhone', 'POST', '/core/v1/otp/validate-phone', ({ world, body }) => {
    if (findByPhone(world, text(body, 'phoneNumber'))) {
      throw refuse(422, 'This phone number is already registered');
    }
  }),
  client('passwordReset', 'POST', '/core/v1/password/reset', ({ world, body }) => {
    const { email, phoneCountryCode, phoneNumber } = body;
    // An email wins if both are given. Otherwise the parts are joined, so '+60' and '123' look for
    // '+60123', and a missing part counts as empty.
    const member = email
      ? findByEmail(world, String(email))
      : findByPhone(world, `${phoneCountryCode ?? ''}${phoneNumber ?? ''}`);
    sendLink(world, 'reset-link', found(member, 'User'));
  }),
  client('passwordResetConfirm', 'POST', '/core/v1/password/reset/confirm', ({ world, body }) => {
    const password = text(body, 'password');
    // Compared before openLink is called, so a mistyped confirmation does not touch the link.
    if (password !== body.confirmPassword)
      throw refuse(422, 'The passwords differ', { errors: ['password'] });
    const member = openLink(world, 'reset-link', body.token, body.uid);
    if (!member)
      throw refuse(422, 'This link has expired or was already used', { errors: ['token_expired'] });
    member.password = password;
    // Whoever knew the former one may still be signed in with it.
    endSignIns(world, member);
  }),
];
