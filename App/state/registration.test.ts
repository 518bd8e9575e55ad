/*
 * Checks the sign-up slice by playing actions through its reducer and looking at the state that
 * results. The first test also runs the real task against a fake API, so it covers the way from
 * the server's answer to the message. The others need no task, since the draft and the form depend
 * on the reducer alone.
 */
import type { Api } from 'App/services/api';
import type { LoginResult } from 'App/services/records';
import AuthActions from './auth';
import type { AnyAction } from './kit';
import RegistrationActions, { INITIAL_STATE, reducer, tasks } from './registration';
import type { AccountEffects } from './tasks';

/**
 * `reduce` also passes an index and the array, which the reducer ignores.
 */
const after = (...actions: AnyAction[]) => actions.reduce(reducer, INITIAL_STATE);

test.each([
  [422, 'Said'],
  [503, null],
])('a sign-up answered with %s shows the message: %s', async (status, errorMessage) => {
  const request = RegistrationActions.registrationRequest({ code: '1234', otp: '1234' });
  const actions: AnyAction[] = [request];
  // The body is the same for both statuses, so only the status can decide whether its message is
  // shown.
  const api = { register: async () => ({ ok: false, status, data: { message: 'Said' } }) } as unknown as Api;
  const dispatch = (action: AnyAction) => actions.push(action);
  const services = { api, effects: {} as AccountEffects, dispatch };
  // Awaited, so that whatever the task dispatches is in `actions` before they are replayed.
  await tasks[0]?.run(request, { ...services, isCancelled: () => false, isOvertaken: () => false });
  expect(after(...actions)).toMatchObject({ status: 'fail', errorMessage });
});

const { registrationDraft, registrationSet } = RegistrationActions;

test.each([
  [
    'stays when the same person gives their address again',
    registrationSet({ email: 'ana@example.com' }),
    true,
  ],
  ['stays when a link brings a referral code', registrationSet({ referralCode: 'FRIEND' }), true],
  ['is gone when somebody else signs up', registrationSet({ email: 'siti@example.com' }), false],
  [
    'is gone when somebody logs in',
    AuthActions.authRequest({ email: 'ana@example.com', password: 'x' }),
    false,
  ],
  ['is gone when somebody logs in with Facebook or Apple', AuthActions.authSocialRequest({} as never), false],
])('the draft of a sign-up %s', (_, action, isKept) => {
  const draft = { email: 'ana@example.com', firstName: 'Ana', lastName: 'Lim' };
  // The referral link brings no e-mail address, and without one the draft is kept.
  expect(after(registrationDraft(draft), action).draft).toEqual(isKept ? draft : null);
});

test.each([AuthActions.authSuccess, AuthActions.authSocialSuccess])(
  'the sign-up form, with its password, is gone once somebody is signed in',
  (signedIn) => {
    const filled = RegistrationActions.registrationSet({ email: 'ana@example.com', password: 'Abcdef1!' });
    // The state goes back to the initial one whatever the login result holds, so an empty record
    // will do.
    expect(after(filled, signedIn({} as LoginResult)).data).toBeNull();
  },
);
