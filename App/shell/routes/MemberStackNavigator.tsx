import { useAuthContext } from 'App/context/auth';
import { useCountry } from 'App/context/country';
import { LocationModal } from 'App/context/location';
import { pushToken } from 'App/platform/push';
import { registerChatPushToken } from 'App/platform/supportChat';
import { analyticsLaunch, initAppsFlyer, streamEvent } from 'App/services/analytics';
import { UpdateRequiredModal } from 'App/shell/UpdateRequiredModal';
import { useEffect, useState } from 'react';
import { useCountryAnswers } from '../useCountryAnswers';
import { followMemberLinks } from './memberLinks';
import { firstMemberRoute, memberRoutes } from './memberRoutes';
import { RouteStack } from './RouteStack';

/** Support's answers come as pushes. */
async function connectChatToPushes(): Promise<void> {
  const token = await pushToken();
  if (token) registerChatPushToken(token);
}

/** All that is open to members, and the prompts that lie over it. */
export function MemberStackNavigator() {
  const { authState } = useAuthContext();
  const { code } = useCountry();
  const [initialRoute] = useState(() => firstMemberRoute(authState));
  useCountryAnswers();

  useEffect(() => {
    const stop = followMemberLinks();
    void connectChatToPushes();
    // At once: the location check below has its own records for the stream.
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
