import type { RootState } from 'App/state';
import type { AnyAction } from 'App/state/kit';
import type { Middleware, Reducer } from 'redux';

interface Restore extends AnyAction {
  type: 'RESTORE';
  slices: Partial<RootState>;
  /** What was dispatched before the stored slices were read. */
  early: AnyAction[];
}

export type AppReducer = Reducer<RootState, AnyAction, Partial<RootState>>;

const isRestore = (action: AnyAction): action is Restore => action.type === 'RESTORE';

/** Replaces the store's content by these slices, and by initial ones for all others. */
export const restore = (slices: Partial<RootState>): Restore => ({ type: 'RESTORE', slices, early: [] });

/**
 * Lets a reducer serve `restore`. Actions that came while the slices were still being read are applied once more, now to
 * the stored slices: else what happened in the first moments would be lost.
 */
export const restorable =
  (reducer: AppReducer): AppReducer =>
  (state, action) => {
    if (!isRestore(action)) return reducer(state, action);
    return action.early.reduce(reducer, { ...reducer(undefined, action), ...action.slices });
  };

/** Gives the first `restore` all actions that came before it. */
export function rememberEarlyActions(): Middleware {
  let early: AnyAction[] | null = [];
  return () => (next) => (given) => {
    const action = given as AnyAction;
    if (!isRestore(action)) {
      early?.push(action);
      return next(action);
    }
    const complete = { ...action, early: early ?? [] };
    early = null;
    return next(complete);
  };
}
