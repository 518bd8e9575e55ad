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

const { registrationDraft, registrationSet } = RegistrationActions;

test.each([
  ['the same person gives their address again', registrationSet({ email: 'ana@example.com' }), true],
  ['a link brings a referral code', registrationSet({ referralCode: 'FRIEND' }), true],
  ['somebody else signs up', registrationSet({ email: 'siti@example.com' }), false],
  ['somebody logs in', AuthActions.authRequest({ email: 'ana@example.com', password: 'x' }), false],
  ['somebody signs in with another account', AuthActions.authSocialRequest({} as never), false],
])('the draft of a sign-up when %s', (_, action, isKept) => {
  const draft = { email: 'ana@example.com', firstName: 'Ana', lastName: 'Lim' };
  expect(after(registrationDraft(draft), action).draft).toEqual(isKept ? draft : null);
});

test.each([AuthActions.authSuccess, AuthActions.authSocialSuccess])(
  'forgets the form, its password included, once somebody is signed in',
  (signedIn) => {
    const filled = RegistrationActions.registrationSet({ email: 'ana@example.com', password: 'Abcdef1!' });
    expect(after(filled, signedIn({} as LoginResult)).data).toBeNull();
  },
);
