import { useT } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import { getDeviceInfo } from 'App/services/device';
import { openRoute } from 'App/shell/navigation/openRoute';
import { useAppDispatch, useAppSelector } from 'App/state';
import RegistrationActions from 'App/state/registration';
import { showFlashMessage } from 'App/ui/flashMessage';
import { useFormik } from 'formik';
import { useState } from 'react';
import { type AccountForm, accountData, accountSchema } from './accountForm';

/** Checks the address with the back end, then hands `next` on to the second step. */
export function useAccountStep(next: object) {
  const t = useT();
  const dispatch = useAppDispatch();
  const referralCode = useAppSelector(({ registration }) => registration.data?.referralCode ?? '');
  const [checked, setChecked] = useState(false);

  const form = useFormik<AccountForm>({
    initialValues: { email: '', password: '', referralCode },
    validationSchema: () => accountSchema(t),
    onSubmit: async (values) => {
      if (!checked) return showFlashMessage(t('signup_agree_first'), 'danger');
      const data = accountData(values, await getDeviceInfo());
      const { ok, problem } = await api.validateEmail({ email: data.email });
      if (!ok) {
        const isTaken = problem === 'CLIENT_ERROR';
        return showFlashMessage(t(isTaken ? 'signup_email_taken' : 'network_error'), 'danger');
      }
      dispatch(RegistrationActions.registrationSet(data));
      openRoute('PersonalDetailScreen', { type: 'normal', ...next });
    },
  });
  return { form, checked, toggle: () => setChecked(!checked) };
}
