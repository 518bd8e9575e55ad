import type { Translate } from 'App/base/translations/Translator';
import { string } from 'yup';

/**
 * A new password. It is judged without the blanks around it, as log-in leaves them out too: send `trimmed` as well.
 */
export const passwordRule = (t: Translate) =>
  string()
    .trim()
    .required(t('password_required'))
    .min(8, t('password_too_short'))
    .matches(/[0-9]/, t('password_no_number'))
    .matches(/[a-z]/, t('password_no_lowercase'))
    .matches(/[A-Z]/, t('password_no_uppercase'))
    .matches(/\W/, t('password_no_symbol'));
