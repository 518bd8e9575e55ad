/*
 * Keeps the list of user settings and serves its two requests, one to read it and one to change
 * it. The reducer handles a request action first and marks it as running; then the matching task
 * calls the back end and dispatches a success or the failure that both requests share. Either
 * success replaces `list` as a whole with the answer.
 */
import type { UserSetting } from 'App/services/records';
import {
  createActions,
  createReducer,
  failed,
  requested,
  STANDARD,
  type StandardState,
  succeeded,
} from './kit';
import { type Argument, task } from './tasks';

export interface UserSettingsSliceState extends StandardState<Argument<'updateUserSettings'>, UserSetting[]> {
  /**
   * True while a change is on its way. A failed read sets it to false as well, because the failure
   * action is shared.
   */
  updateFetching: boolean | null;
  list: UserSetting[] | null;
}

const { creators, types: UserSettingsTypes } = createActions({
  userSettingsRequest: () => ({}),
  userSettingsSuccess: (payload: UserSetting[]) => ({ payload }),
  userSettingsUpdateRequest: (data: Argument<'updateUserSettings'>) => ({ data }),
  userSettingsUpdateSuccess: (payload: UserSetting[]) => ({ payload }),
  userSettingsFailure: () => ({}),
});

export const INITIAL_STATE: UserSettingsSliceState = { ...STANDARD, updateFetching: null, list: null };

export const reducer = createReducer(INITIAL_STATE, creators, {
  USER_SETTINGS_REQUEST: () => requested(),
  USER_SETTINGS_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), list: payload }),
  /** Leaves `fetching` alone: it would show a spinner in place of the list at each press of a switch. */
  USER_SETTINGS_UPDATE_REQUEST: (_, { data }) => ({ updateFetching: true, data, payload: null }),
  USER_SETTINGS_UPDATE_SUCCESS: (_, { payload }) => ({
    updateFetching: false,
    error: null,
    payload,
    list: payload,
  }),
  // Ends reads and changes alike, so both flags are cleared here.
  USER_SETTINGS_FAILURE: () => ({ ...failed, updateFetching: false }),
});

export const tasks = [
  task(creators.userSettingsRequest, {
    serve: 'latest',
    call: (api) => api.getUserSettings(),
    ok: creators.userSettingsSuccess,
    otherwise: creators.userSettingsFailure,
  }),
  task(creators.userSettingsUpdateRequest, {
    serve: 'every',
    // One fixed name makes all updates changes of the same thing: when the second is answered
    // before the first, the first answer is dropped.
    replaces: () => 'settings',
    call: (api, { data }) => api.updateUserSettings(data),
    ok: creators.userSettingsUpdateSuccess,
    otherwise: creators.userSettingsFailure,
  }),
];

export { UserSettingsTypes };
export default creators;
