/*
 * Drives the log-in by e-mail and password, from the checked form to the signed-in member. The
 * request goes through the auth state; a "done" outcome signs the member in, and any other resets
 * that state. A refusal empties the form and shows a text that a timer removes, while typing again
 * ends an earlier log-in.
 */
import { type Translate, useT } from 'App/base/translations/Translator';
import { useAuthContext } from 'App/context/auth';
import { firebase } from 'App/platform/analytics';
import { useSubmit } from 'App/requests/useSubmit';
import { streamEvent } from 'App/services/analytics';
import { getDeviceInfo } from 'App/services/device';
import type { DeviceInfo, LoginResult } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import AuthActions from 'App/state/auth';
import { useFormik } from 'formik';
import { useEffect, useState } from 'react';
import { object, string } from 'yup';
import { useEndEarlierLogIn } from './useEndEarlierLogIn';

const EMPTY_LOGIN = { email: '', password: '' };

type LoginForm = typeof EMPTY_LOGIN;

export const loginSchema = (t: Translate) =>
  object({
    email: string().trim().email(t('login_email_invalid')).required(t('login_email_empty')),
    password: string().trim().required(t('login_password_empty')),
  });

/**
 * Spreading null adds nothing, so without device data the request has no `device` key at all.
 */
export const loginRequest = ({ email, password }: LoginForm, device: DeviceInfo | null) => ({
  email: email.trim(),
  password: password.trim(),
  ...(device && { device }),
});

const REFUSAL_SHOWN_FOR = 5000;

/** Why the log-in was refused. The text goes after a few seconds. */
function useRefusal() {
  const [refusal, setRefusal] = useState<string>();
  useEffect(() => {
    if (!refusal) return;
    const timer = setTimeout(() => setRefusal(undefined), REFUSAL_SHOWN_FOR);
    // The clean-up stops the old timer when the text changes or the screen goes, so a newer text
    // gets its full 5000 ms.
    return () => clearTimeout(timer);
  }, [refusal]);
  return [refusal, setRefusal] as const;
}

export function useLogin() {
  const { signIn } = useAuthContext();
  const dispatch = useAppDispatch();
  const t = useT();
  const [refusal, setRefusal] = useRefusal();

  const signInMember = (result: LoginResult) => {
    void signIn(result);
    firebase.logEvent('login', { method: 'email' });
    streamEvent({ data: { type: 'login_type', screen: 'email' } });
  };

  const { isSending, submit } = useSubmit({
    send: async (values: LoginForm) => {
      // Clearing first also matters when the same refusal comes twice: without a change of the
      // text the effect would not start a new timer.
      setRefusal(undefined);
      const request = loginRequest(values, await getDeviceInfo());
      const outcome = await dispatch(AuthActions.authRequest(request));
      // Also signs in somebody who has left the screen meanwhile. If another log-in has begun since, the outcome is
      // "cancelled".
      if (outcome.kind === 'done') signInMember(outcome.data);
      else dispatch(AuthActions.authReset());
      return outcome;
    },
    // An empty message falls back to the general text. The reset changes the values but leaves the
    // form not dirty, so `useEndEarlierLogIn` doesn't take it for typing.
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
