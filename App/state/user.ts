import type { Id, LoginResult, User } from 'App/services/records';
import {
  createActions,
  createReducer,
  failed,
  requested,
  STANDARD,
  type StandardState,
  succeeded,
  without,
} from './kit';
import { task } from './tasks';

export interface UserSliceState extends StandardState<FormData, User> {
  /** The profile that screens show. */
  info: User | null;
  /** Where the last log-in came from, as the service sees it. */
  location: LoginResult['location'] | null;
}

const { creators, types: UserTypes } = createActions({
  userRequest: () => ({}),
  userSuccess: (payload: User) => ({ payload }),
  userFailure: () => ({}),
  userSet: (data: LoginResult) => ({ data }),
  userPatchRequest: (data: FormData) => ({ data }),
  userPatchSuccess: (payload: User) => ({ payload }),
  /** Somebody who signed up by a link has set a password: they are no longer asked for one. */
  userPasswordSet: () => ({}),
  userNotificationDeleted: (id: Id) => ({ id }),
  /** Signs out: all slices but the app settings start anew. */
  reset: () => ({}),
});

export const INITIAL_STATE: UserSliceState = { ...STANDARD, info: null, location: null };

export const reducer = createReducer(INITIAL_STATE, creators, {
  USER_REQUEST: () => requested(),
  USER_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), info: payload }),
  USER_FAILURE: () => failed,
  USER_SET: (_, { data }) => ({ payload: data.user, location: data.location }),
  USER_PASSWORD_SET: ({ info }) => ({
    info: info && { ...info, attributions: info.attributions.filter(({ key }) => key !== 'no-password') },
  }),
  USER_NOTIFICATION_DELETED: ({ info }, { id }) => ({
    info: info && { ...info, notifications: without(info.notifications ?? [], 'id', id) },
  }),
  USER_PATCH_REQUEST: (_, { data }) => requested(data),
  USER_PATCH_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), info: payload }),
});

export const tasks = [
  task(creators.userRequest, {
    serve: 'latest',
    call: (api) => api.getUser(),
    onOk: (effects, user) => effects.profileLoaded(user),
    ok: creators.userSuccess,
    otherwise: creators.userFailure,
  }),
  task(creators.userPatchRequest, {
    serve: 'every',
    replaces: () => 'member',
    call: (api, { data }) => api.patchUser(data),
    ok: creators.userPatchSuccess,
    otherwise: creators.userFailure,
  }),
];

export { UserTypes };
export default creators;
