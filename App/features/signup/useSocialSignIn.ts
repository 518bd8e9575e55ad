import { settings } from 'App/base/settings';
import { useT } from 'App/base/translations/Translator';
import { firebase } from 'App/platform/analytics';
import { streamEvent } from 'App/services/analytics';
import { getDeviceInfo } from 'App/services/device';
import { useAuthContext } from 'App/shell/auth';
import AuthActions from 'App/state/auth';
import { showFlashMessage } from 'App/ui/flashMessage';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { forgetAppleName } from './appleName';
import { appleSignIn } from './appleSignIn';
import { facebookService } from './facebookService';
import { newcomer, type SocialData, socialRequest } from './socialData';
import { socialEnding, useSignIn } from './useSignIn';

/** Signs members in at once; `onNewcomer` gets the data of people whom the back end does not know. */
export function useSocialSignIn(onNewcomer: (data: SocialData) => void) {
  const { signIn } = useAuthContext();
  const t = useT();
  const [data, setData] = useState<SocialData | null>(null);
  const [isAsking, setAsking] = useState(false);
  const networkError = () => showFlashMessage(t('network_error'), 'danger');

  // An answer that comes while another tab is open waits until the person is back here.
  const { isWaiting, send } = useSignIn(
    socialEnding,
    ({ result, refusal }) => {
      setData(null);
      if (result && data?.provider === 'apple') forgetAppleName();
      if (result) signIn(result);
      else if (refusal && data) onNewcomer(newcomer(data, refusal));
      else networkError();
    },
    useIsFocused(),
  );

  const ask = async (identify: () => Promise<SocialData | null>) => {
    setAsking(true);
    try {
      const person = await identify();
      const device = person && (await getDeviceInfo());
      setData(person);
      if (person) send(AuthActions.authSocialRequest(socialRequest(person, device)));
    } catch {
      networkError();
    }
    setAsking(false);
  };

  return {
    isWaiting: isAsking || isWaiting,
    withFacebook: () => {
      const method = settings.FACEBOOK_PROVIDER;
      firebase.logEvent('login', { method });
      streamEvent({ data: { type: 'login_type', method } });
      facebookService.facebookLogin((token) =>
        ask(async () => {
          const user = await facebookService.fetchProfile(token);
          return { type: 'social', provider: 'facebook', token, user };
        }),
      );
    },
    withApple: () => ask(appleSignIn),
  };
}
