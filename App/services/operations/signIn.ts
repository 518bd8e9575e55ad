/*
 * Signs members in and runs the steps around it: registering, checking email and phone, and
 * changing passwords. The two logins pass their request through `keepSignIn`, which stores the
 * token before the caller sees the answer. The other calls return the client's answer directly.
 */
import type { HttpResponse } from 'App/platform/http/types';
import type { Clients } from '../clients';
import { withCredentials } from '../credentials';
import type { DeviceInfo, LoginResult, SocialRefusal } from '../records';
import { TokenService } from '../token';

interface Credentials {
  email: string;
  password: string;
  device?: DeviceInfo;
  grant_type?: 'password';
}

/**
 * `provider` accepts any text, since the union with `string` swallows the two names.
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
  mobileNumber?: string;
}

/**
 * `E` keeps the caller's type for a refusal. A failed answer skips the token and is returned as it
 * came; if storing the token throws, the caller gets that error instead of the answer.
 */
async function keepSignIn<E>(request: Promise<HttpResponse<LoginResult, E>>) {
  const answer = await request;
  // Waited for: what follows a sign-in goes out on the event stream, which opens with the new token.
  if (answer.ok) await TokenService.setToken(answer.data);
  return answer;
}

export const signInOperations = ({ core }: Clients) => ({
  login: (values: Credentials) => keepSignIn(core.post<LoginResult>('auth/login', withCredentials(values))),
  socialLogin: (values: SocialCredentials) =>
    keepSignIn(core.post<LoginResult, SocialRefusal>('auth/social-login', withCredentials(values))),
  // Does not pass through `keepSignIn`, and neither does `magicLinkLogin`, so the token is left to
  // the caller.
  register: (form: object) => core.post<LoginResult>('auth/register', withCredentials(form)),
  magicLinkLogin: (link: { token?: string; uid?: string }) =>
    core.post<LoginResult>('auth/magic-link-login', withCredentials(link)),
  validateEmail: (form: { email: string }) => core.post('auth/validate-email', withCredentials(form)),
  // The `hash` of the answer has to be kept, as `validateOtp` sends it back with the code.
  getOtp: (form: PhoneOwner) => core.post<{ hash: string }>('otp', withCredentials(form)),
  validateOtp: (code: { hash: string; otp: string }) => core.post('otp/validate', withCredentials(code)),
  validatePhone: (form: { phoneNumber: string }) => core.post('otp/validate-phone', withCredentials(form)),
  passwordReset: (form: object) => core.post('password/reset', withCredentials(form)),
  passwordResetConfirm: (form: { token: string; uid: string; password: string; confirmPassword?: string }) =>
    core.post('password/reset/confirm', withCredentials(form)),
  // The body goes out as given, without `withCredentials`, as in the call after it.
  updatePassword: (form: { password: string; currentPassword: string }) => core.put('user/password', form),
  dodiPasswordChange: (form: { password: string }) => core.put('user/password-update-tngd-insurance', form),
});
