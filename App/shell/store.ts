import { api } from 'App/services/api';
import { type RootState, reducers, rootTask } from 'App/state';
import { type TaskRow, type TaskServices, taskMiddleware } from 'App/state/tasks';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { accountEffects } from './accountEffects';
import { PersistConfig, updateReducers } from './persistence';
import { type AppReducer, rememberEarlyActions, restorable } from './restore';

type Kept = (state: RootState) => Partial<RootState>;

/** What stays of the store, by action. */
const emptied: Record<string, Kept | undefined> = {
  /** Signing out. */
  RESET: ({ setting }) => ({ setting }),
  /** Somebody else signs in: of the former member nothing stays, of the sign-in under way everything. */
  MEMBER_REPLACED: ({ setting, registration, otp, auth }) => ({
    setting,
    registration,
    otp,
    auth: { ...auth, payload: null, socialLogin: null },
  }),
};

export const memberReplaced = () => ({ type: 'MEMBER_REPLACED' });

const resettable =
  (reducer: AppReducer): AppReducer =>
  (state, action) => {
    const kept = state && emptied[action.type]?.(state as RootState);
    return reducer(kept ?? state, action);
  };

export function assembleStore(reducer: AppReducer, rows: readonly TaskRow[], services: TaskServices) {
  const middleware = applyMiddleware(taskMiddleware(rows, services), rememberEarlyActions());
  const store = createStore(restorable(reducer), middleware);
  if (PersistConfig.active) void updateReducers(store);
  return store;
}

export const createAppStore = (services: TaskServices = { api, effects: accountEffects }) =>
  assembleStore(resettable(combineReducers(reducers)), rootTask, services);
