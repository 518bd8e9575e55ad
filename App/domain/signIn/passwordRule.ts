import type { Translate } from 'App/base/translations/Translator';
import { ref, string } from 'yup';

/** For a new password. Blanks around the password don't count, so trim the password before it is sent. */
export const passwordRule = (t: Translate) =>
  string()
    .trim()
    .required(t('password_required'))
    .min(8, t('password_too_short'))
    .matches(/[0-9]/, t('password_no_number'))
    .matches(/[a-z]/, t('password_no_lowercase'))
    .matches(/[A-Z]/, t('password_no_uppercase'))
    .matches(/\W/, t('password_no_symbol'));

/** For forms that ask for the new password twice. */
export const newPasswordRules = (t: Translate) => ({
  password: passwordRule(t),
  confirmPassword: string()
    .trim()
    .required(t('reset_password_confirm_required'))
    .oneOf([ref('password')], t('reset_password_differs')),
});
