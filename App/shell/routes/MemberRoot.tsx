import { useTransModule } from 'App/base/translations/TransModule';
import { useAuthContext } from 'App/context/auth';
import { useCountry } from 'App/context/country';
import { LocationModal } from 'App/context/location';
import { WalletProvider } from 'App/features/wallet';
import { pushToken } from 'App/platform/push';
import { registerChatPushToken } from 'App/platform/supportChat';
import { analyticsLaunch, initAppsFlyer, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { UpdateRequiredModal } from 'App/shell/UpdateRequiredModal';
import { buildWalletConfig } from 'App/shell/walletConfig';
import { useAppDispatch } from 'App/state';
import SettingActions from 'App/state/setting';
import UserActions from 'App/state/user';
import { useEffect, useMemo, useRef, useState } from 'react';
import { followMemberLinks } from './memberLinks';
import { firstMemberRoute, memberRoutes } from './memberRoutes';
import { RouteStack } from './RouteStack';

/** Support's answers come as pushes. */
async function connectChatToPushes(): Promise<void> {
  const token = await pushToken();
  if (token) registerChatPushToken(token);
}

/** Asks for the member's record and the app settings again in another country: the service has others for each. */
function useCountryAnswers(): void {
  const { code } = useCountry();
  const dispatch = useAppDispatch();
  const asked = useRef(api.countryCode());
  useEffect(() => {
    if (!code || code === asked.current) return;
    asked.current = code;
    dispatch(UserActions.userRequest());
    dispatch(SettingActions.settingRequest());
  }, [code]);
}

/** All that is open to members, and the prompts that lie over it. */
function MemberStackNavigator() {
  const { authState } = useAuthContext();
  const { code } = useCountry();
  const [initialRoute] = useState(() => firstMemberRoute(authState));
  useCountryAnswers();

  useEffect(() => {
    const stop = followMemberLinks();
    void connectChatToPushes();
    // Before anything is reported: without an open stream, the location prompt's first records would be lost.
    analyticsLaunch(authState.userToken, code);
    streamEvent({ data: { action: 'app_open' } });
    void initAppsFlyer();
    return stop;
  }, []);

  return (
    <>
      <RouteStack routes={memberRoutes} initialRoute={initialRoute} />
      <LocationModal />
      <UpdateRequiredModal />
    </>
  );
}

export default function MemberRoot() {
  const { userToken } = useAuthContext().authState;
  const { code } = useCountry();
  const { locale } = useTransModule().localeState;
  const wallet = useMemo(() => buildWalletConfig(code, locale, userToken ?? ''), [code, locale, userToken]);
  return (
    <WalletProvider value={wallet}>
      <MemberStackNavigator />
    </WalletProvider>
  );
}
