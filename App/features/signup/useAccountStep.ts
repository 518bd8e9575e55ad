/*
 * Runs the e-mail step of a sign-up: it checks the address with the back end and puts the cleaned
 * form data into the registration state before the next screen opens. A valid form is sent once
 * the box is ticked; otherwise the person is told to agree first. The answer passes through the
 * lost-account hook, which may log the person in and cancel the step. The stored data is what the
 * next screen starts from, so it has to be there before the route opens.
 */
import { type Translate, useT } from 'App/base/translations/Translator';
import { passwordRule } from 'App/domain/signIn/passwordRule';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { getDeviceInfo } from 'App/services/device';
import type { DeviceInfo } from 'App/services/records';
import { outcomeOf } from 'App/services/refusal';
import { endEarlierLogIn } from 'App/services/session';
import { useAppDispatch, useAppSelector } from 'App/state';
import RegistrationActions, { type RegistrationData } from 'App/state/registration';
import { useFormik } from 'formik';
import { useState } from 'react';
import { object } from 'yup';
import type { SignUpEvent } from './deal';
import { emailRule } from './fieldRules';
import { useEndEarlierLogIn } from './useEndEarlierLogIn';
import { useLostAccount } from './useLostAccount';
import { useReferralCode } from './useReferralCode';

interface AccountForm {
  email: string;
  password: string;
  referralCode: string;
}

/**
 * The referral code has no rule here, so whatever it holds can't stop the form from being sent.
 */
const accountSchema = (t: Translate) => object({ email: emailRule(t), password: passwordRule(t) });

/** Also clears what an earlier sign-up with Facebook or Apple has left in the store. */
export const accountData = (form: AccountForm, device: DeviceInfo | null) =>
  ({
    email: form.email.trim().toLowerCase(),
    password: form.password.trim(),
    referralCode: form.referralCode.trim(),
    device: device ?? undefined,
    accessToken: undefined,
    provider: undefined,
  }) satisfies RegistrationData;

interface NextStep {
  logEvent: SignUpEvent | null;
  isAxiataXL?: boolean;
}

/** Asks the back end whether the address is free, then opens the second step with `next` as its parameters. */
export function useAccountStep(next: NextStep) {
  const t = useT();
  const dispatch = useAppDispatch();
  const referralCode = useAppSelector(({ registration }) => registration.data?.referralCode ?? '');
  const [checked, setChecked] = useState(false);
  const openLostAccount = useLostAccount('normal', next.logEvent);

  const { submit, say } = useSubmit({
    send: async (values: AccountForm) => {
      endEarlierLogIn();
      const data = accountData(values, await getDeviceInfo());
      const answer = await api.validateEmail({ email: data.email });
      // A "done" outcome comes back unchanged. A refusal turns into "cancelled" if the log-in with
      // this data succeeds, and then `onRefused` has nothing to report.
      const outcome = await openLostAccount(outcomeOf(answer), data);
      return outcome.kind === 'done' ? { kind: 'done', data } : outcome;
    },
    onDone: (data) => {
      dispatch(RegistrationActions.registrationSet(data));
      openRoute('PersonalDetailScreen', { type: 'normal', ...next });
    },
    onRefused: (_, say) => say(t('signup_email_taken')),
  });

  const form = useFormik<AccountForm>({
    initialValues: { email: '', password: '', referralCode },
    validationSchema: () => accountSchema(t),
    onSubmit: async (values) => (checked ? submit(values) : say(t('signup_agree_first'))),
  });
  useEndEarlierLogIn(form);
  useReferralCode(form);
  return { form, checked, toggle: () => setChecked(!checked) };
}
