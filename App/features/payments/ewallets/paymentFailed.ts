import type { Translate } from 'App/base/translations/Translator';
import type { BookingProgress } from 'App/services/records';

/** Says why, when the service does. */
export const paymentFailed = (t: Translate, { errorMessage, message }: BookingProgress) =>
  t('ewallet_payment_failed', { value: errorMessage || message || '' }).replace(/ {2,}/g, ' ');
