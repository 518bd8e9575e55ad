import type { Translate } from 'App/base/translations/Translator';
import { newPasswordRules } from 'App/domain/signIn/passwordRule';
import { object, string } from 'yup';

/** The phone field keeps a number, or an empty text. */
export interface ForgetPasswordForm {
  email: string;
  phoneNumber: number | '';
}

export const EMPTY_FORGET_PASSWORD: ForgetPasswordForm = { email: '', phoneNumber: '' };

export const forgetPasswordSchema = (t: Translate) =>
  object({ email: string().trim().email(t('forgot_password_email_invalid')) });

/** Null when the form has neither an address nor a number. */
export function resetRequest({ email, phoneNumber }: ForgetPasswordForm, dialCode: string) {
  const address = email.trim();
  if (!address && !phoneNumber) return null;
  return {
    email: address || null,
    phoneNumber: phoneNumber ? String(phoneNumber) : null,
    phoneCountryCode: phoneNumber ? dialCode : null,
  };
}

export const EMPTY_RESET = { password: '', confirmPassword: '' };

export const resetPasswordSchema = (t: Translate) => object(newPasswordRules(t));
