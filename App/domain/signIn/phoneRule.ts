import type { Translate } from 'App/base/translations/Translator';
import { string } from 'yup';

/** For a phone number without its country's code. */
export const phoneRule = (t: Translate) => string().min(7, t('phone_invalid')).required(t('phone_required'));
