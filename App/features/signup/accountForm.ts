/*
 * Checks the account form and turns it into registration data. The schema judges the e-mail and
 * password without the blanks around them, and `accountData` trims them again, so that what is
 * kept matches what was judged.
 */
import type { Translate } from 'App/base/translations/Translator';
import type { DeviceInfo } from 'App/services/records';
import type { RegistrationData } from 'App/state/registration';
import { object, string } from 'yup';
import { passwordRule } from './passwordRule';

export interface AccountForm {
  email: string;
  password: string;
  referralCode: string;
}

export const emailRule = (t: Translate) =>
  string().trim().email(t('signup_email_invalid')).required(t('signup_email_required'));

/**
 * The referral code has no rule, so an empty one passes.
 */
export const accountSchema = (t: Translate) => object({ email: emailRule(t), password: passwordRule(t) });

/** Nothing stays of a sign-up with another service's account that was given up on this phone. */
export const accountData = (form: AccountForm, device: DeviceInfo | null) =>
  ({
    email: form.email.trim().toLowerCase(),
    password: form.password.trim(),
    referralCode: form.referralCode.trim(),
    device: device ?? undefined,
    accessToken: undefined,
    provider: undefined,
  }) satisfies RegistrationData;
