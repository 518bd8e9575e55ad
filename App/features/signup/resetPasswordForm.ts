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

/** What to say when the back end did not set the password. */
export function resetFailure(problem: string, errors: readonly string[] = []): string {
  if (problem !== 'CLIENT_ERROR') return 'network_error';
  return errors[0] === 'token_expired' ? 'reset_password_used_link' : 'reset_password_no_user';
}
