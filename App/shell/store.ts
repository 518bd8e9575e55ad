import { api } from 'App/services/api';
import { type RootState, reducers, rootTask } from 'App/state';
import { type TaskRow, type TaskServices, taskMiddleware } from 'App/state/tasks';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { accountEffects } from './accountEffects';
import { PersistConfig, updateReducers } from './persistence';
import { type AppReducer, rememberEarlyActions, restorable } from './restore';

/** The slices that outlive these actions. All others start anew. */
const remaining: Record<string, ((state: RootState) => Partial<RootState>) | undefined> = {
  /** The member signs out. */
  RESET: ({ setting }) => ({ setting }),
  /** Somebody else logs in: nothing of the former member stays, but all that the log-in under way needs. */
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
    const slices = state && remaining[action.type]?.(state as RootState);
    return reducer(slices ?? state, action);
  };

export function assembleStore(reducer: AppReducer, rows: readonly TaskRow[], services: TaskServices) {
  const middleware = applyMiddleware(taskMiddleware(rows, services), rememberEarlyActions());
  const store = createStore(restorable(reducer), middleware);
  if (PersistConfig.active) void updateReducers(store);
  return store;
}

export const createAppStore = (services: TaskServices = { api, effects: accountEffects }) =>
  assembleStore(resettable(combineReducers(reducers)), rootTask, services);
