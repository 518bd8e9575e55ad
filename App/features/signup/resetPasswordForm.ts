/*
 * Builds the starting values and the validation for choosing a new password, where the repeated
 * password is trimmed before it is compared with the first, so a trailing blank there does no
 * harm.
 */
import type { Translate } from 'App/base/translations/Translator';
import { object, ref, string } from 'yup';
import { passwordRule } from './passwordRule';

export const EMPTY_RESET = { password: '', confirmPassword: '' };

export const resetPasswordSchema = (t: Translate) =>
  object({
    password: passwordRule(t),
    confirmPassword: string()
      .trim()
      .required(t('reset_password_confirm_required'))
      .oneOf([ref('password')], t('reset_password_differs')),
  });
