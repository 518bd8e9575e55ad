import { settings } from 'App/base/settings';
import { t } from 'App/base/translations/Translator';
import { useAuthContext } from 'App/context/auth';
import { openAddress } from 'App/platform/address';
import { showAlert } from 'App/platform/alert';
import { firebase } from 'App/platform/analytics';
import { appleLogIn } from 'App/platform/socialLogin';
import { askForTracking } from 'App/platform/tracking';
import { useSubmit } from 'App/requests/useSubmit';
import { streamEvent } from 'App/services/analytics';
import { getDeviceInfo } from 'App/services/device';
import type { LoginResult } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { endEarlierLogIn, presentPerson } from 'App/services/session';
import { useAppDispatch } from 'App/state';
import AuthActions from 'App/state/auth';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { facebookService } from './facebookService';
import { removeAppleName, type SocialData, signUpDataOf, socialRequest, storeAppleName } from './socialData';

/** Signs in at once or, if the answer comes while another tab is open, when the person is back on this one. */
function useSignInHere() {
  const { signIn } = useAuthContext();
  const isFocused = useIsFocused();
  const [result, setResult] = useState<LoginResult | null>(null);
  useEffect(() => {
    if (result && isFocused) void signIn(result);
  }, [result, isFocused]);
  return setResult;
}

/** Null when the person changed their mind or Apple refused: neither needs a message. */
async function signInAtApple(): Promise<SocialData | null> {
  const credential = await appleLogIn().catch(() => null);
  if (!credential?.identityToken) return null;
  if (credential.fullName) await storeAppleName(credential.user, credential.fullName);
  return { type: 'social', provider: 'apple', token: credential.identityToken, user: credential };
}

/** Without the permission for tracking there is no sign-in with Facebook. */
function offerOtherWays(withApple: () => void): void {
  const openSettings = () => void openAddress('app-settings:').catch(console.warn);
  showAlert(t('facebook_refused_title'), t('facebook_refused'), [
    { text: t('apple_sign_in_btn'), onPress: withApple },
    { text: t('go_to_settings_btn'), onPress: openSettings },
    { text: t('Cancel'), style: 'cancel' },
  ]);
}

/** Signs members in at once; `onNewcomer` gets the data of people whom the back end does not know. */
export function useSocialSignIn(onNewcomer: (data: SocialData) => void) {
  const dispatch = useAppDispatch();
  const signInHere = useSignInHere();

  const { isSending, submit } = useSubmit({
    send: async (identify: () => Promise<SocialData | null>): Promise<Outcome<SocialData | null>> => {
      const isPresent = presentPerson();
      const person = await identify();
      if (!person || !isPresent()) return { kind: 'cancelled' };
      const request = socialRequest(person, await getDeviceInfo());
      const outcome = await dispatch(AuthActions.authSocialRequest(request));
      if (outcome.kind === 'refused') return { kind: 'done', data: signUpDataOf(person, outcome.refusal) };
      if (outcome.kind !== 'done') return outcome;
      if (person.provider === 'apple') void removeAppleName();
      signInHere(outcome.data);
      return { kind: 'done', data: null };
    },
    onDone: (newcomer) => newcomer && onNewcomer(newcomer),
  });

  const withApple = () => {
    endEarlierLogIn();
    void submit(signInAtApple);
  };
  return {
    isWaiting: isSending,
    withFacebook: async () => {
      endEarlierLogIn();
      const method = settings.FACEBOOK_PROVIDER;
      firebase.logEvent('login', { method });
      streamEvent({ data: { type: 'login_type', method } });
      // Without this permission Facebook gives a token with which nobody can sign in.
      if (!(await askForTracking())) return offerOtherWays(withApple);
      void facebookService.facebookLogin((token) =>
        submit(async () => {
          const user = await facebookService.fetchProfile(token);
          return { type: 'social', provider: 'facebook', token, user };
        }),
      );
    },
    withApple,
  };
}
