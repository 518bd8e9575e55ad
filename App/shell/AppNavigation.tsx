import { TokenService } from 'App/services/token';
import { useAppDispatch, useAppSelector } from 'App/state';
import UserActions from 'App/state/user';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { useAuthContext } from './auth';
import { lazyScreen } from './navigation/lazyScreen';
import { navigationRef, openWaitingRoute } from './navigation/openRoute';

/** Visitors never load the members' part of the app, nor the other way round. */
const guestRoot = () => import('./routes/GuestStackNavigator');
const memberRoot = () => import('./routes/MemberRoot');
const GuestRoot = lazyScreen(guestRoot);
const MemberRoot = lazyScreen(memberRoot);

/** Begins to load the part that will be shown; a failure shows, and can be mended, when it is opened. */
export function fetchFirstScreens(): void {
  TokenService.getValidToken()
    .then((token) => (token ? memberRoot() : guestRoot()))
    .catch(() => undefined);
}

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.snow } };

/** Of the page in a browser. */
const documentTitle = {
  formatter: (options?: { title?: string }) => (options?.title ? `${options.title} · Korvi` : 'Korvi'),
};

/** A sign-in can end by itself. Its member's records must not wait for whoever signs in next. */
function useEmptyStoreFor(isVisitor: boolean): void {
  const dispatch = useAppDispatch();
  const hasMember = useAppSelector(({ user }) => user.info !== null);
  useEffect(() => {
    if (isVisitor && hasMember) dispatch(UserActions.reset());
  }, [isVisitor, hasMember]);
}

/** Restores the stored sign-in, then shows the visitors' or the members' screens. */
export function AppNavigation() {
  const { authState, restoreToken } = useAuthContext();
  useEffect(() => {
    TokenService.getValidToken().then(restoreToken, () => restoreToken(null));
  }, [restoreToken]);
  useEmptyStoreFor(!authState.isLoading && authState.userToken === null);

  if (authState.isLoading) return <LoadingIndicator type="small" />;
  const isMember = authState.userToken !== null;
  return (
    <>
      <StatusBar style="dark" />
      {/* A container of its own for each: the history ends with the sign-in or sign-out. */}
      <NavigationContainer
        key={isMember ? 'member' : 'guest'}
        ref={navigationRef}
        theme={theme}
        documentTitle={documentTitle}
        onReady={openWaitingRoute}
      >
        {isMember ? <MemberRoot /> : <GuestRoot />}
      </NavigationContainer>
    </>
  );
}
