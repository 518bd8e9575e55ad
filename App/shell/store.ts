import { api } from 'App/services/api';
import { reducers, rootTask } from 'App/state';
import { type TaskRow, type TaskServices, taskMiddleware } from 'App/state/tasks';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { accountEffects } from './accountEffects';
import { PersistConfig, updateReducers } from './persistence';
import { type AppReducer, rememberEarlyActions, restorable } from './restore';

/** Signing out empties every slice but the app settings. */
const resettable =
  (reducer: AppReducer): AppReducer =>
  (state, action) =>
    reducer(action.type === 'RESET' ? { setting: state?.setting } : state, action);

export function assembleStore(reducer: AppReducer, rows: readonly TaskRow[], services: TaskServices) {
  const middleware = applyMiddleware(taskMiddleware(rows, services), rememberEarlyActions());
  const store = createStore(restorable(reducer), middleware);
  if (PersistConfig.active) void updateReducers(store);
  return store;
}

export const createAppStore = (services: TaskServices = { api, effects: accountEffects }) =>
  assembleStore(resettable(combineReducers(reducers)), rootTask, services);
