import type { Translate } from 'App/base/translations/Translator';
import type { User } from 'App/services/records';
import { readPhoneNumber } from 'App/ui/forms/phoneNumber';
import { object, string } from 'yup';

const INDONESIA = '+62';
/** Digits of an Indonesian number behind the zero. */
const LONGEST = 12;

export interface PhoneForm {
  /** As the phone field keeps it. */
  phoneNumber: number | '';
}

export const phoneSchema = (t: Translate) =>
  object({
    phoneNumber: string()
      .min(7, t('phone_invalid'))
      .max(LONGEST, t('phone_invalid'))
      .required(t('phone_required')),
  });

/** The member's own number, unless it is of another country: no Indonesian wallet has it, or a stranger's does. */
export const firstPhone = ({ phoneNumber, phoneCountryCode }: Partial<User>): PhoneForm => ({
  phoneNumber: [undefined, '', INDONESIA].includes(phoneCountryCode)
    ? readPhoneNumber(phoneNumber ?? '', INDONESIA)
    : '',
});

/** As wallets write it: with one zero, whether the country's code or zeros stood before it. */
export const walletPhone = (phone: number | string) =>
  `0${String(phone)
    .replace(/\D/g, '')
    .replace(/^0*(62)?0*/, '')}`;
