import type { RootState } from 'App/state';
import type { AnyAction } from 'App/state/kit';
import type { Middleware, Reducer } from 'redux';

interface Restore extends AnyAction {
  type: 'RESTORE';
  slices: Partial<RootState>;
  /** What was dispatched before the stored slices were there. */
  early: AnyAction[];
}

export type AppReducer = Reducer<RootState, AnyAction, Partial<RootState>>;

const isRestore = (action: AnyAction): action is Restore => action.type === 'RESTORE';

export const restore = (slices: Partial<RootState>): Restore => ({ type: 'RESTORE', slices, early: [] });

/** Early actions happen again, now on the stored slices: neither side is lost to the other. */
export const restorable =
  (reducer: AppReducer): AppReducer =>
  (state, action) => {
    if (!isRestore(action)) return reducer(state, action);
    return action.early.reduce(reducer, { ...reducer(undefined, action), ...action.slices });
  };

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
