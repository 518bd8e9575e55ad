import { useAuthContext } from 'App/context/auth';
import { lazyScreen } from 'App/navigation/lazyScreen';
import { navigationRef, openWaitingRoute } from 'App/navigation/openRoute';
import { DrawingContext, ScreenBoundary } from 'App/navigation/ScreenBoundary';
import { TokenService } from 'App/services/token';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { guestRoot, memberRoot } from './firstParts';
import { useDrawAnew } from './useDrawAnew';
import { useMemberChanges } from './useMemberChanges';

const GuestRoot = lazyScreen(guestRoot);
const MemberRoot = lazyScreen(memberRoot);

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.snow } };

/** Of the page in a browser. */
const documentTitle = {
  formatter: (options?: { title?: string }) => (options?.title ? `${options.title} · Korvi` : 'Korvi'),
};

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
      {/* A container of its own for each: the history ends with the sign-in or sign-out. */}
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
