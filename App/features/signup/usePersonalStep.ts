/*
 * Collects the personal details of a sign-up, checks the phone number with the back end and opens
 * the code screen. What is typed in a sign-up by e-mail is kept as a draft in the registration
 * state, and a later visit with the same address starts from it. Dial code and nationality live
 * beside the form in their own state and are joined with its values on sending. The details are
 * stored before the number is checked, and a refusal first goes through the lost-account hook.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { outcomeOf } from 'App/services/refusal';
import { useAppDispatch, useAppSelector } from 'App/state';
import RegistrationActions from 'App/state/registration';
import type { DialCode } from 'App/ui/forms/dialCodes';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useFormik } from 'formik';
import { useEffect, useState } from 'react';
import { type SignUpEvent, useDeal } from './deal';
import {
  firstValues,
  isOtherOperator,
  type PersonalForm,
  personalData,
  personalSchema,
} from './personalForm';
import { readAppleName, type SocialData } from './socialData';
import { type SignUpType, useLostAccount } from './useLostAccount';
import { useReferralCode } from './useReferralCode';

export interface PersonalParams {
  type: SignUpType;
  logEvent?: SignUpEvent | null;
  /** Together with `socialData`. */
  isSocial?: boolean;
  socialData?: SocialData;
  isAxiataXL?: boolean;
}

/** Apple tells a name once only. The name that was stored at an earlier attempt fills the fields that are still empty. */
function useStoredName(social: SocialData | undefined, fill: (name: Partial<PersonalForm>) => void) {
  // Runs once, on mount, and ends at once for a sign-up by e-mail or with Facebook. The name may
  // arrive after typing has begun, which is why the caller merges it into the current values and
  // keeps what is already filled in.
  useEffect(() => {
    const person = social?.provider === 'apple' && social.user.user;
    if (!person) return;
    readAppleName(person).then((name) => {
      if (name) fill({ firstName: name.givenName ?? '', lastName: name.familyName ?? '' });
    });
  }, []);
}

export function usePersonalStep({ type, socialData, isAxiataXL, ...params }: PersonalParams) {
  const t = useT();
  const dispatch = useAppDispatch();
  const country = useCountry().code;
  const { data, draft, fetching } = useAppSelector(({ registration }) => registration);
  const { deal, logEvent } = useDeal(params.logEvent);
  // A draft counts if its e-mail equals that of the current data; a sign-up with `socialData`
  // takes none. The choice is made at the first render, so the drafts stored below don't replace
  // it.
  const [ownDraft] = useState(!socialData && draft?.email === data?.email ? draft : null);
  const [phoneCode, setPhoneCode] = useState(ownDraft?.phoneCode);
  // Until a dial code is picked, "+60" applies, as "MY" does for the nationality on sending.
  const dialCode = phoneCode?.dial_code ?? '+60';
  const [nationality, setNationality] = useState(ownDraft?.nationality);
  // Once: sending the form changes `data`, and must not change what the form shows.
  const [initialValues] = useState(() => firstValues(data, socialData, ownDraft));

  const openLostAccount = useLostAccount(type, logEvent);

  const { submit } = useSubmit({
    send: async (values: PersonalForm) => {
      const person = personalData(values, {
        dialCode,
        nationality: nationality?.code ?? 'MY',
        deal,
        social: socialData,
      });
      dispatch(RegistrationActions.registrationSet(person));
      const answer = await api.validatePhone({ phoneNumber: person.fullMobileNumber });
      // `data` is still the value of the render that made this function, without the details
      // stored just above, so the two are merged by hand. In a sign-up of type "normal" the log-in
      // attempt reads the e-mail and password from the result.
      return openLostAccount(outcomeOf(answer), { ...data, ...person });
    },
    onDone: () => {
      const { token: accessToken, provider } = socialData ?? {};
      openRoute('OtpScreen', { type, accessToken, provider, logEvent });
    },
    onRefused: (_, say) => say(t('phone_taken')),
  });

  const form = useFormik<PersonalForm>({
    initialValues,
    validationSchema: () => personalSchema(t, country),
    onSubmit: submit,
  });
  useReferralCode(form);

  // An untouched form without an earlier draft stores nothing. The draft itself is not among the
  // dependencies, so storing it doesn't set off the effect again.
  useEffect(() => {
    // The nationality is no part of the form: where only that is changed in a draft, the form isn't dirty.
    if (socialData || !data?.email || !(form.dirty || draft)) return;
    const { firstName, lastName, dob, phoneNumber } = form.values;
    const typed = {
      email: data.email,
      firstName,
      lastName,
      dob,
      phoneNumber: phoneNumber || undefined,
      phoneCode,
      nationality,
    };
    dispatch(RegistrationActions.registrationDraft(typed));
  }, [form.values, phoneCode, nationality]);

  useStoredName(socialData, ({ firstName = '', lastName = '' }) =>
    form.setValues((typed) => ({
      ...typed,
      firstName: typed.firstName || firstName,
      lastName: typed.lastName || lastName,
    })),
  );

  // The code comes as an argument because `dialCode` changes at the next render: when "+62" is
  // picked after "+60", the check has to use "+62" already. It shows a message and doesn't stop
  // the form from being sent.
  const validateXLPhoneNumber = (code: string) => {
    if (isAxiataXL && isOtherOperator(String(form.values.phoneNumber), code)) {
      showFlashMessage(t('phone_not_xl'), 'danger');
    }
  };
  return {
    // While the last step registers the account, its data can't be changed here.
    form: { ...form, isSubmitting: form.isSubmitting || fetching === true },
    deal,
    country,
    firstPhoneCode: ownDraft?.phoneCode,
    setPhoneCode: (code: DialCode) => {
      setPhoneCode(code);
      validateXLPhoneNumber(code.dial_code);
    },
    onPhoneEntered: () => validateXLPhoneNumber(dialCode),
    nationality,
    setNationality,
  };
}
