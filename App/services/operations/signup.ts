/*
 * Registers members, signs them in and checks their email, phone and one-time codes. Four calls
 * yield a `LoginResult`, and these run inside `signInWith`; the rest return what `core` gives.
 * Every body passes through `withCredentials` first.
 */
import { record, text } from 'App/base/shape';
import { unread } from '../answer';
import type { Clients } from '../clients';
import { withCredentials } from '../credentials';
import { type DeviceInfo, LoginResult } from '../records';
import { signInWith } from '../session';

interface Credentials {
  email: string;
  password: string;
  device?: DeviceInfo;
  grant_type?: 'password';
}

/**
 * The union with `string` makes `provider` any text, so a misspelt name compiles.
 */
interface SocialCredentials {
  provider: 'facebook' | 'apple' | string;
  accessToken: string;
  device?: DeviceInfo;
  additionalData?: { fullName?: unknown };
}

interface PhoneOwner {
  phoneNumber: string;
  phoneCountryCode?: string;
  /** Without its country code. */
  mobileNumber?: number;
}

export const signupOperations = ({ core }: Clients) => ({
  // `signInWith` gets a function and not a running request, so nothing is sent until it calls that
  // function.
  login: (values: Credentials) =>
    signInWith(() => core.post(LoginResult, 'auth/login', withCredentials(values))),
  socialLogin: (values: SocialCredentials) =>
    signInWith(() => core.post(LoginResult, 'auth/social-login', withCredentials(values))),
  // Takes the same way as a login, so a new account's `LoginResult` is handled like that of a
  // returning member.
  register: (form: object) =>
    signInWith(() => core.post(LoginResult, 'auth/register', withCredentials(form))),
  magicLinkLogin: (link: { token?: string; uid?: string }) =>
    signInWith(() => core.post(LoginResult, 'auth/magic-link-login', withCredentials(link))),
  validateEmail: (form: { email: string }) => core.post(unread, 'auth/validate-email', withCredentials(form)),
  // Comes before `validateOtp`, which needs the `hash` read here together with the code.
  getOtp: (form: PhoneOwner) => core.post(record({ hash: text }), 'otp', withCredentials(form)),
  validateOtp: (code: { hash: string; otp: string }) =>
    core.post(unread, 'otp/validate', withCredentials(code)),
  validatePhone: (form: { phoneNumber: string }) =>
    core.post(unread, 'otp/validate-phone', withCredentials(form)),
  passwordReset: (form: object) => core.post(unread, 'password/reset', withCredentials(form)),
  // `token` and `uid` travel in the body with the new password, not in the path.
  passwordResetConfirm: (form: { token: string; uid: string; password: string; confirmPassword?: string }) =>
    core.post(unread, 'password/reset/confirm', withCredentials(form)),
});
