import type { Translate } from 'App/base/translations/Translator';
import type { RegistrationData, SignUpDraft } from 'App/state/registration';
import { object, string } from 'yup';
import { emailRule } from './accountForm';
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

/** The first values: they are not worked out again, so that nothing typed is ever lost. */
export function firstValues(
  data: RegistrationData | null,
  social?: SocialData,
  draft?: SignUpDraft | null,
): PersonalForm {
  const { givenName, familyName } = social?.user.fullName ?? {};
  return {
    firstName: draft?.firstName ?? givenName ?? '',
    lastName: draft?.lastName ?? familyName ?? '',
    dob: '',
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
    phoneNumber: string().min(7, t('phone_invalid')).required(t('phone_required')),
    email: emailRule(t),
  });
}

export function isFilledIn(form: PersonalForm, country: string | undefined): boolean {
  const { firstName, lastName, dob, phoneNumber, email } = form;
  return [firstName, dob, phoneNumber, email].every(Boolean) && (!needsLastName(country) || lastName !== '');
}

interface Chosen {
  dialCode: string;
  nationality: string;
  deal: string;
  social?: SocialData;
}

export function personalData(form: PersonalForm, chosen: Chosen) {
  const { dialCode, nationality, deal, social } = chosen;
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
    // Nothing stays of an e-mail sign-up that was given up on this phone.
    ...(social && {
      accessToken: social.token,
      provider: social.provider,
      password: undefined,
      device: undefined,
    }),
  } satisfies RegistrationData;
}
