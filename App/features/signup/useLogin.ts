import { useT } from 'App/base/translations/Translator';
import { firebase } from 'App/platform/analytics';
import { networkState } from 'App/platform/network';
import { streamEvent } from 'App/services/analytics';
import { getDeviceInfo } from 'App/services/device';
import type { ErrorBody, LoginResult } from 'App/services/records';
import { useAuthContext } from 'App/shell/auth';
import { useAppDispatch } from 'App/state';
import AuthActions from 'App/state/auth';
import { showFlashMessage } from 'App/ui/flashMessage';
import { useFormik } from 'formik';
import { useEffect, useState } from 'react';
import { EMPTY_LOGIN, loginRequest, loginSchema } from './loginForm';
import { emailEnding, useSignIn } from './useSignIn';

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
    signIn(result);
    firebase.logEvent('login', { method: 'email' });
    streamEvent({ data: { type: 'login_type', screen: 'email' } });
  };

  const fail = async (body: ErrorBody | null) => {
    dispatch(AuthActions.authReset());
    if (body?.message) {
      setRefusal(body.message);
      return form.resetForm();
    }
    const { connected } = await networkState();
    showFlashMessage(t(connected ? 'network_error' : 'no_connection'), 'danger');
  };

  const { isWaiting, send } = useSignIn(emailEnding, ({ result, refusal }) =>
    result ? enter(result) : void fail(refusal),
  );

  const form = useFormik({
    initialValues: EMPTY_LOGIN,
    validationSchema: () => loginSchema(t),
    onSubmit: async (values) => {
      const device = await getDeviceInfo();
      setRefusal(undefined);
      send(AuthActions.authRequest(loginRequest(values, device)));
    },
  });

  return { form, refusal, isWaiting };
}
