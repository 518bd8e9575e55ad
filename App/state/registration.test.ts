import type { Api } from 'App/services/api';
import type { LoginResult } from 'App/services/records';
import AuthActions from './auth';
import type { AccountEffects } from './effects';
import type { AnyAction } from './kit';
import RegistrationActions, { INITIAL_STATE, reducer, tasks } from './registration';

const form = { code: '1234', otp: '1234' };
const after = (...actions: AnyAction[]) => actions.reduce(reducer, INITIAL_STATE);

test.each([
  [
    'CLIENT_ERROR',
    { message: 'The code is incorrect' },
    { refused: true, errorMessage: 'The code is incorrect' },
  ],
  ['CLIENT_ERROR', null, { refused: true, errorMessage: null }],
  ['SERVER_ERROR', { message: 'Internal error' }, { refused: false, errorMessage: null }],
  ['NETWORK_ERROR', null, { refused: false, errorMessage: null }],
])('tells a refusal from a lost request: %s with %j', async (problem, data, expected) => {
  const actions: AnyAction[] = [RegistrationActions.registrationRequest(form)];
  const api = { register: async () => ({ ok: false, status: null, problem, data }) } as unknown as Api;
  const dispatch = (action: AnyAction) => actions.push(action);
  const services = { api, effects: {} as AccountEffects, dispatch, isCancelled: () => false };
  await tasks[0]?.run(RegistrationActions.registrationRequest(form), services);
  expect(after(...actions)).toMatchObject({ status: 'fail', ...expected });
});

test.each([AuthActions.authSuccess, AuthActions.authSocialSuccess])(
  'forgets the form, its password included, once somebody is signed in',
  (signedIn) => {
    const filled = RegistrationActions.registrationSet({ email: 'ana@example.com', password: 'Abcdef1!' });
    expect(after(filled, signedIn({} as LoginResult)).data).toBeNull();
  },
);
