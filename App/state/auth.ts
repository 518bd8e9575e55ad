import type { ErrorBody, LoginResult } from 'App/services/records';
import { createActions, createReducer } from './kit';
import { type Argument, task } from './tasks';
import UserActions from './user';

export interface AuthSliceState {
  /** Why the last e-mail login failed. */
  data: ErrorBody | null;
  /** Holds the password while a login runs. */
  values: Argument<'login'> | null;
  fetching: boolean | null;
  payload: LoginResult | null;
  error: boolean | null;
  /** After a restart "earlier": the member signed in with a social account. The result itself, a secret, is not stored. */
  socialLogin: LoginResult | 'earlier' | null;
  socialError: boolean | null;
  socailMeta: ErrorBody | null;
}

const { creators, types: AuthTypes } = createActions({
  authRequest: (values: Argument<'login'>) => ({ values }),
  authSuccess: (payload: LoginResult) => ({ payload }),
  authFailure: (payload?: ErrorBody | null) => ({ payload }),
  authReset: () => ({}),
  authSocialRequest: (values: Argument<'socialLogin'>) => ({ values }),
  authSocialSuccess: (payload: LoginResult) => ({ payload }),
  authSocialFailure: (payload?: ErrorBody | null) => ({ payload }),
});

export const INITIAL_STATE: AuthSliceState = {
  data: {},
  values: null,
  fetching: null,
  payload: null,
  error: null,
  socialLogin: null,
  socialError: null,
  socailMeta: {},
};

export const reducer = createReducer(INITIAL_STATE, creators, {
  AUTH_REQUEST: (_, { values }) => ({ fetching: true, payload: null, values }),
  // `socialLogin`: a member whose sign-in by Facebook was refused may come back with their password.
  AUTH_SUCCESS: (_, { payload }) => ({
    fetching: false,
    error: null,
    values: null,
    payload,
    socialLogin: null,
  }),
  AUTH_FAILURE: (_, { payload }) => ({ fetching: false, error: true, payload: null, data: payload ?? null }),
  AUTH_RESET: () => ({ fetching: false, error: false, payload: null }),
  AUTH_SOCIAL_REQUEST: () => ({ fetching: true, socialLogin: null, socialError: null, socailMeta: {} }),
  AUTH_SOCIAL_SUCCESS: (_, { payload }) => ({ fetching: false, error: null, socialLogin: payload }),
  AUTH_SOCIAL_FAILURE: (_, { payload }) => ({
    fetching: false,
    error: true,
    socialLogin: null,
    socialError: true,
    socailMeta: payload ?? null,
  }),
});

export const tasks = [
  task(creators.authRequest, {
    serve: 'latest',
    call: (api, { values }) => api.login(values),
    refusedWith: 401,
    onOk: (effects, { user }) => effects.signedIn(user),
    onFailure: (effects) => effects.loginFailed(),
    ok: (result) => [creators.authSuccess(result), UserActions.userSet(result)],
    otherwise: creators.authFailure,
  }),
  task(creators.authSocialRequest, {
    serve: 'latest',
    call: async (api, { values }) => {
      const answer = await api.socialLogin(values);
      // An answer with `meta` is about somebody without an account, whatever its status. After a 404 the app offers to sign up.
      return !answer.ok && answer.data?.meta ? { ...answer, status: 404 } : answer;
    },
    ok: (result) => [creators.authSocialSuccess(result), UserActions.userSet(result)],
    otherwise: creators.authSocialFailure,
  }),
];

export { AuthTypes };
export default creators;
