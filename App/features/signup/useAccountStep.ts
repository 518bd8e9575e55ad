import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { getDeviceInfo } from 'App/services/device';
import { outcomeOf } from 'App/services/refusal';
import { endEarlierLogIn } from 'App/services/session';
import { useAppDispatch, useAppSelector } from 'App/state';
import RegistrationActions from 'App/state/registration';
import { useFormik } from 'formik';
import { useState } from 'react';
import { type AccountForm, accountData, accountSchema } from './accountForm';
import type { SignUpEvent } from './deal';
import { useEndEarlierLogIn } from './useEndEarlierLogIn';
import { useLostAccount } from './useLostAccount';

interface NextStep {
  logEvent: SignUpEvent | null;
  isAxiataXL?: boolean;
}

/** Checks the address with the back end, then hands `next` on to the second step. */
export function useAccountStep(next: NextStep) {
  const t = useT();
  const dispatch = useAppDispatch();
  const referralCode = useAppSelector(({ registration }) => registration.data?.referralCode ?? '');
  const [checked, setChecked] = useState(false);
  const ofLostAccount = useLostAccount('normal', next.logEvent);

  const { submit, say } = useSubmit({
    send: async (values: AccountForm) => {
      endEarlierLogIn();
      const data = accountData(values, await getDeviceInfo());
      const answer = await api.validateEmail({ email: data.email });
      const outcome = await ofLostAccount(outcomeOf(answer), data);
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
  return { form, checked, toggle: () => setChecked(!checked) };
}
