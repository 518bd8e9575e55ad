import type { Api } from 'App/services/api';
import type { LoginResult } from 'App/services/records';
import AuthActions from './auth';
import type { AccountEffects } from './effects';
import type { AnyAction } from './kit';
import RegistrationActions, { INITIAL_STATE, reducer, tasks } from './registration';

const after = (...actions: AnyAction[]) => actions.reduce(reducer, INITIAL_STATE);

test.each([
  [422, 'Said'],
  [503, null],
])('tells a refusal from a lost request: %s', async (status, errorMessage) => {
  const request = RegistrationActions.registrationRequest({ code: '1234', otp: '1234' });
  const actions: AnyAction[] = [request];
  const api = { register: async () => ({ ok: false, status, data: { message: 'Said' } }) } as unknown as Api;
  const dispatch = (action: AnyAction) => actions.push(action);
  const services = { api, effects: {} as AccountEffects, dispatch };
  await tasks[0]?.run(request, { ...services, isCancelled: () => false, isOvertaken: () => false });
  expect(after(...actions)).toMatchObject({ status: 'fail', errorMessage });
});

test.each([AuthActions.authSuccess, AuthActions.authSocialSuccess])(
  'forgets the form, its password included, once somebody is signed in',
  (signedIn) => {
    const filled = RegistrationActions.registrationSet({ email: 'ana@example.com', password: 'Abcdef1!' });
    expect(after(filled, signedIn({} as LoginResult)).data).toBeNull();
  },
);
