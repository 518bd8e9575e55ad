/*
 * Renders the navigation with a real store and the sign-in context, and checks which route is open
 * after members come and go. `Auth` passes the context out to the tests, which sign in through it,
 * through `TokenService` or by filling the storage before the start. The storage outlives a single
 * test, so a test that needs a visitor has to empty it first.
 */
import { type AuthContextValue, AuthServiceProvider, useAuthContext } from 'App/context/auth';
import { currentRoute, openRoute } from 'App/navigation/openRoute';
import { setAnswer } from 'App/platform/standIn';
import { secureStorage } from 'App/platform/storage';
import { endRefusedSignIn, setToken } from 'App/services/session';
import { signInOf } from 'App/services/testing/signIn';
import { TokenService } from 'App/services/token';
import CarActions from 'App/state/car';
import RegistrationActions from 'App/state/registration';
import UserActions from 'App/state/user';
import { act, render, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { AppNavigation } from './AppNavigation';
import { createAppStore } from './store';

jest.mock('App/services/analytics');
/** Nothing answers: which screen opens must not depend on it. */
jest.mock('App/platform/http', () => {
  const send = async () => ({ ok: false, status: null, data: null, problem: 'NETWORK_ERROR' });
  return { createClient: () => ({ setHeader: () => {}, get: send, post: send, put: send, patch: send }) };
});

let auth: AuthContextValue;

beforeAll(() => setAnswer('position', null));

function Auth() {
  // Set anew on each render, so that tests call the functions of the latest context.
  auth = useAuthContext();
  return null;
}

/**
 * A test that dispatches or reads state passes its own store; the others get a fresh one.
 */
const start = (store = createAppStore()) =>
  render(
    <Provider store={store}>
      <AuthServiceProvider>
        <Auth />
        <AppNavigation />
      </AuthServiceProvider>
    </Provider>,
  );

const opens = (route: string) => waitFor(() => expect(currentRoute()).toBe(route), { timeout: 30_000 });

test('a route that was opened before the app was ready opens once the member is signed in', async () => {
  const { token, user } = signInOf('stored');
  await secureStorage.set('tokenObj', JSON.stringify(token));
  await secureStorage.set('userObj', JSON.stringify(user));
  // Asked for before anything is rendered, so the route has to be remembered until the stored
  // sign-in has been read.
  openRoute('RentScreen');
  start();
  await opens('RentScreen');
});

test('each way to sign in opens its own first screen, also after a sign-in of another kind', async () => {
  // The test before leaves its sign-in stored, and with it the app would not open as a visitor's.
  await secureStorage.remove('tokenObj', 'userObj');
  start();
  await opens('GuestHomeScreen');
  const ways = [
    ['signUp', 'OnboardingKycScreen'],
    ['dodiLogin', 'OnboardingKycScreen'],
    ['insuranceLogin', 'InsuranceHomeScreen'],
    ['signIn', 'HomeScreen'],
  ] as const;
  for (const [way, route] of ways) {
    setToken(way);
    await act(() => auth[way](signInOf(way)));
    await opens(route);
    // "signUp" and "dodiLogin" open the same screen. Without the way back through the guest's
    // home, the second check would pass on the first one's result.
    act(() => auth.signOut());
    await opens('GuestHomeScreen');
  }
});

test('an unfinished listing is there again for the host whose sign-in was refused, and not for somebody else', async () => {
  // The uuid tells members apart, and `signInOf` gives the same one for any token. So the host
  // gets one of their own, used again for the return below.
  const host = { ...signInOf('host').user, uuid: 'host' };
  const store = createAppStore();
  start(store);
  await act(() => TokenService.setToken({ ...signInOf('host'), user: host }));
  await act(() => auth.signIn(signInOf('host')));
  store.dispatch(UserActions.userSuccess(host));
  store.dispatch(CarActions.carSet({ description: 'Clean' }));

  await act(() => endRefusedSignIn());
  await opens('GuestHomeScreen');
  // Another token but the same uuid: the host is back and finds the draft.
  await act(() => TokenService.setToken({ ...signInOf('again'), user: host }));
  expect(store.getState().car.activeData).toEqual({ description: 'Clean' });

  // Entered before siti's sign-in, as by somebody who is just registering. The change of member
  // clears the host's car and user but must keep this.
  store.dispatch(RegistrationActions.registrationSet({ email: 'siti@example.com' }));
  await act(() => TokenService.setToken({ ...signInOf('siti'), user: { ...host, uuid: 'siti' } }));
  expect(store.getState()).toMatchObject({
    car: { activeData: null },
    user: { info: null },
    registration: { data: { email: 'siti@example.com' } },
  });
});
