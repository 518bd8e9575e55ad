import { type Instant, local } from 'App/base/time';
import type { Translate } from 'App/base/translations/Translator';
import { phoneRule } from 'App/domain/signIn/phoneRule';
import type { RegistrationData, SignUpDraft } from 'App/state/registration';
import { object, string } from 'yup';
import { emailRule } from './fieldRules';
import type { SocialData } from './socialData';

export interface PersonalForm {
  firstName: string;
  lastName: string;
  dob: string;
  /** The phone field keeps a number, or an empty text. */
  phoneNumber: number | '';
  email: string;
  referralCode: string;
}

export function firstValues(
  data: RegistrationData | null,
  social?: SocialData,
  draft?: SignUpDraft | null,
): PersonalForm {
  const { givenName, familyName } = social?.user.fullName ?? {};
  return {
    firstName: draft?.firstName ?? givenName ?? '',
    lastName: draft?.lastName ?? familyName ?? '',
    dob: draft?.dob ?? '',
    phoneNumber: draft?.phoneNumber ?? '',
    email: (social ? social.user.email : data?.email) ?? '',
    referralCode: data?.referralCode ?? '',
  };
}

/** Many people in Indonesia have a single name. */
const needsLastName = (country: string | undefined) => country !== 'ID';

export function personalSchema(t: Translate, country: string | undefined) {
  const lastName = string().trim();
  return object({
    firstName: string().trim().required(t('first_name_required')),
    lastName: needsLastName(country) ? lastName.required(t('last_name_required')) : lastName,
    dob: string().required(t('dob_required')),
    phoneNumber: phoneRule(t),
    email: emailRule(t),
  });
}

export function isFilledIn(form: PersonalForm, country: string | undefined): boolean {
  const { firstName, lastName, dob, phoneNumber, email } = form;
  return [firstName, dob, phoneNumber, email].every(Boolean) && (!needsLastName(country) || lastName !== '');
}

const MIN_AGE = 18;
const MAX_AGE = 110;

/** The birth dates to choose from: whoever turns 18 in the course of this year may sign up. */
export function birthDates(now?: Instant) {
  const year = local(now).year();
  return { earliest: `${year - MAX_AGE}-01-01`, latest: `${year - MIN_AGE}-12-31` };
}

const XL_PREFIX = /^8(17|18|19|59|77|78)/;

/** Whether an Indonesian number, without its leading 0, is one of the operator XL. */
export const isXLPhoneNumber = (number: string | undefined): boolean =>
  number !== undefined && number.length >= 5 && XL_PREFIX.test(number);

/** Whether to warn somebody who signs up for XL's benefits. Numbers of up to four digits are not judged yet. */
export const isOtherOperator = (number: string, dialCode: string): boolean =>
  number.length >= 5 && (dialCode !== '+62' || !isXLPhoneNumber(number));

interface Choices {
  dialCode: string;
  nationality: string;
  deal: string;
  social?: SocialData;
}

export function personalData(form: PersonalForm, { dialCode, nationality, deal, social }: Choices) {
  return {
    firstName: form.firstName.trim(),
    lastName: form.lastName.trim(),
    dob: form.dob,
    phoneNumber: String(form.phoneNumber),
    phoneCountryCode: dialCode,
    fullMobileNumber: `${dialCode}${form.phoneNumber}`,
    nationality,
    email: form.email.trim().toLowerCase(),
    referralCode: form.referralCode.trim(),
    dealUUID: deal,
    // Also clears what an earlier sign-up by e-mail has left in the store.
    ...(social && {
      accessToken: social.token,
      provider: social.provider,
      password: undefined,
      device: undefined,
    }),
  } satisfies RegistrationData;
}
