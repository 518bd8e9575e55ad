import type { Translate } from 'App/base/translations/Translator';
import { string } from 'yup';

export const emailRule = (t: Translate) =>
  string()
    .trim()
    .email(t('signup_email_invalid'))
    // By itself, `email` also takes "sara@gmail".
    .matches(/@.+\./, t('signup_email_invalid'))
    .required(t('signup_email_required'));
