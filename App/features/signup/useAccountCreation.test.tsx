/*
 * Runs the last step of a sign-up against the real reducers and tasks, with only the API, the
 * effects, analytics and the auth context replaced. Each test queues the answers for registering
 * and logging in, calls create with a code, and then looks at who was signed in and what was
 * refused. The tokens 'new' and 'first' tell the two sources apart: the registration's answer and
 * the log-in after it.
 */
import type { Api } from 'App/services/api';
import type { LoginResult } from 'App/services/records';
import { reducers, rootTask } from 'App/state';
import RegistrationActions from 'App/state/registration';
import type { AccountEffects } from 'App/state/tasks';
import { taskMiddleware } from 'App/state/tasks';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { useAccountCreation } from './useAccountCreation';

jest.mock('App/services/analytics');
/**
 * Jest moves jest.mock calls above the imports and lets their factories use outer variables only
 * if the names start with mock, so this prefix must stay.
 */
const mockSignUp = jest.fn();
jest.mock('App/context/auth', () => ({ useAuthContext: () => ({ signUp: mockSignUp }) }));

const signIn = (accessToken: string) => ({ token: { accessToken } }) as LoginResult;
const accepted = (accessToken: string) => ({ ok: true, status: 200, data: signIn(accessToken) });
const refused = (status: number, message = 'No') => ({ ok: false, status, data: { message } });
/**
 * A request that got no answer has no status, so it stays unknown whether the account was created.
 */
const lost = { ok: false, status: null, data: null };

/** The last step of a sign-up. Each request gets the next of the answers given for it. */
function openLastStep(answers: { register: object[]; login?: object[] }) {
  // Answers are taken from the front of the list, one per call; a call beyond the list gets
  // undefined.
  const next = (name: keyof typeof answers) => jest.fn(async () => answers[name]?.shift());
  const api = { register: next('register'), login: next('login') };
  const effects: AccountEffects = {
    registered: jest.fn(),
    signedIn: jest.fn(),
    loginFailed: jest.fn(),
    profileLoaded: jest.fn(),
  };
  const middleware = taskMiddleware(rootTask, { api: api as unknown as Api, effects });
  const store = createStore(combineReducers(reducers), applyMiddleware(middleware));
  // The gathered data must be in the store before the hook is rendered, as the hook reads it for
  // both the registration and the log-in.
  store.dispatch(RegistrationActions.registrationSet({ email: 'ana@example.com', password: 'Abcdef1!' }));
  const onRefused = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, unmount } = renderHook(
    () => useAccountCreation({ type: 'normal' }, { getHash: async () => 'a-hash', onRefused }),
    { wrapper },
  );
  return { ...api, store, onRefused, unmount, create: () => result.current.create('1234') };
}

beforeEach(() => jest.clearAllMocks());

test.each([
  ['by its log-in', [accepted('new')], [accepted('first')], 'first'],
  ['by the registration, when the log-in fails', [accepted('new')], [refused(503)], 'new'],
  ['after the registration got no answer', [lost], [accepted('first')], 'first'],
])('the new account is signed in %s', async (_, register, login, token) => {
  const { create, store } = openLastStep({ register, login });
  await act(create);
  // Comparing all calls also checks that the person is signed in exactly once.
  expect(mockSignUp.mock.calls).toEqual([[signIn(token)]]);
  expect(store.getState().registration.data).toBeNull();
});

test('nobody reads that their own address is taken after a registration that got no answer', async () => {
  const taken = refused(422, 'Taken');
  // Three attempts in turn. The first is plainly refused, so the message is shown and no log-in is
  // tried. The second gets no answer, and neither does its log-in, so nobody is signed in. The
  // third is refused as taken, but the address may be the person's own by now: the log-in succeeds
  // and no second message appears.
  const screen = openLastStep({ register: [taken, lost, taken], login: [lost, accepted('first')] });
  await act(screen.create);
  expect(screen.onRefused.mock.calls).toEqual([[{ message: 'Taken' }, expect.anything()]]);
  expect(screen.login).not.toHaveBeenCalled();
  await act(screen.create);
  expect(mockSignUp).not.toHaveBeenCalled();
  await act(screen.create);
  expect(screen.onRefused).toHaveBeenCalledTimes(1);
  expect(mockSignUp.mock.calls).toEqual([[signIn('first')]]);
});

test('whoever goes back while the account is created is signed in all the same', async () => {
  let answer = (_: object) => {};
  const screen = openLastStep({ register: [], login: [accepted('first')] });
  // The registration hangs until answer is called, because the promise's own resolve function
  // replaces the empty one above.
  screen.register.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  act(() => void screen.create());
  // Leaving must wait until the request is out: create gives up as cancelled if the screen is
  // already gone once the hash is there.
  await waitFor(() => expect(screen.register).toHaveBeenCalled());
  screen.unmount();
  answer(accepted('new'));
  await waitFor(() => expect(mockSignUp.mock.calls).toEqual([[signIn('first')]]));
});
