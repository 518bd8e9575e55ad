import { t } from 'App/base/translations/Translator';
import { useAuthContext } from 'App/context/auth';
import { lazyPart, lazyScreen } from 'App/navigation/lazyScreen';
import { navigationRef, openWaitingRoute } from 'App/navigation/openRoute';
import { DrawingContext, ScreenBoundary } from 'App/navigation/ScreenBoundary';
import { type MemberChange, onMemberChange, onToken } from 'App/services/session';
import { TokenService } from 'App/services/token';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef } from 'react';
import { forgetMember } from './accountEffects';
import { guestRoot, memberRoot } from './firstParts';
import { memberReplaced } from './store';
import { useDrawAnew } from './useDrawAnew';

const GuestRoot = lazyPart(guestRoot);
const MemberRoot = lazyScreen(memberRoot);

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.snow } };

/** `announcePages` names the browser's page, also where a screen has no title but a heading. */
const documentTitle = { enabled: false };

/** Shows what happens to the sign-in without the member's doing: when it is refused, or ends in another tab. */
function useMemberChanges(): void {
  const dispatch = useAppDispatch();
  const { authState, signOut, restoreToken } = useAuthContext();
  const shownToken = useRef(authState.userToken);
  shownToken.current = authState.userToken;

  useEffect(() => {
    const follow: Record<MemberChange, () => void> = {
      refused: () => {
        forgetMember();
        signOut();
        // Later than the messages of the screens whose requests were refused, which would take its place.
        setTimeout(() => tellNextScreen(t('log_in_again'), 'warning'));
      },
      gone: () => {
        forgetMember();
        dispatch(UserActions.reset());
        signOut();
      },
      replaced: () => dispatch(memberReplaced()),
    };
    return onMemberChange((change) => follow[change]());
  }, []);

  // The wallet and some screens send the token themselves, and need the new one when it is renewed. After a log-in the
  // log-in screen itself opens the member's pages, so the first token is not handled here.
  useEffect(
    () =>
      onToken((token) => {
        if (token && shownToken.current && token !== shownToken.current) void restoreToken(token);
      }),
    [],
  );
}

/** Restores the stored sign-in, then shows the visitors' or the members' screens. */
export function AppNavigation() {
  const { authState, restoreToken } = useAuthContext();
  useEffect(() => {
    TokenService.currentToken().then(restoreToken, () => restoreToken(null));
  }, [restoreToken]);
  useMemberChanges();
  const { drawing, times, open } = useDrawAnew();

  if (authState.isLoading) return <LoadingIndicator type="small" />;
  const isMember = authState.userToken !== null;
  return (
    <DrawingContext value={drawing}>
      <StatusBar style="dark" />
      {/* A new container for each: after a log-in, "back" must not lead to the visitors' screens, nor the other way. */}
      <NavigationContainer
        key={`${isMember ? 'member' : 'guest'} ${times}`}
        initialState={open.current}
        ref={navigationRef}
        theme={theme}
        documentTitle={documentTitle}
        onReady={() => {
          open.current = undefined;
          openWaitingRoute();
        }}
      >
        <ScreenBoundary>{isMember ? <MemberRoot /> : <GuestRoot />}</ScreenBoundary>
      </NavigationContainer>
    </DrawingContext>
  );
}
