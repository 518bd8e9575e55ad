import { useT } from 'App/base/translations/Translator';
import { useAuthContext } from 'App/context/auth';
import { firebase } from 'App/platform/analytics';
import { useSubmit } from 'App/requests/useSubmit';
import { streamEvent } from 'App/services/analytics';
import { getDeviceInfo } from 'App/services/device';
import type { LoginResult } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import AuthActions from 'App/state/auth';
import { useFormik } from 'formik';
import { useEffect, useState } from 'react';
import { EMPTY_LOGIN, type LoginForm, loginRequest, loginSchema } from './loginForm';
import { useEndEarlierLogIn } from './useEndEarlierLogIn';

const SHOWN_FOR = 5000;

/** The service's own words, until they are read or the next attempt begins. */
function useRefusal() {
  const [refusal, setRefusal] = useState<string>();
  useEffect(() => {
    if (!refusal) return;
    const timer = setTimeout(() => setRefusal(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [refusal]);
  return [refusal, setRefusal] as const;
}

export function useLogin() {
  const { signIn } = useAuthContext();
  const dispatch = useAppDispatch();
  const t = useT();
  const [refusal, setRefusal] = useRefusal();

  const enter = (result: LoginResult) => {
    void signIn(result);
    firebase.logEvent('login', { method: 'email' });
    streamEvent({ data: { type: 'login_type', screen: 'email' } });
  };

  const { isSending, submit } = useSubmit({
    send: async (values: LoginForm) => {
      setRefusal(undefined);
      const request = loginRequest(values, await getDeviceInfo());
      const outcome = await dispatch(AuthActions.authRequest(request));
      // Whoever has left the screen meanwhile asked to be signed in all the same, unless somebody has begun anew.
      if (outcome.kind === 'done') enter(outcome.data);
      else dispatch(AuthActions.authReset());
      return outcome;
    },
    onRefused: ({ message }) => {
      setRefusal(message || t('something_went_wrong'));
      form.resetForm();
    },
  });

  const form = useFormik({
    initialValues: EMPTY_LOGIN,
    validationSchema: () => loginSchema(t),
    onSubmit: submit,
  });
  useEndEarlierLogIn(form);
  return { form, refusal, isWaiting: isSending };
}
