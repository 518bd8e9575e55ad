import type { HttpResponse } from 'App/platform/http/types';
import type { Api } from 'App/services/api';
import type { Middleware } from 'redux';
import type { AccountEffects } from './effects';
import type { AnyAction } from './kit';

/** What an operation of the back end takes. */
export type Argument<Name extends keyof Api> = Parameters<Api[Name]>[0];

export interface TaskServices {
  api: Api;
  effects: AccountEffects;
}

interface TaskTools extends TaskServices {
  /** Does nothing once the task is cancelled. */
  dispatch: (action: AnyAction) => void;
  isCancelled: () => boolean;
}

export interface TaskRow {
  on: string;
  /** Reads keep the latest answer only; of writes every answer counts. */
  serve: 'latest' | 'every';
  /** Actions that cancel what is running: its answer must not reach the state they leave behind. */
  cancelledBy: readonly string[];
  run: (action: AnyAction, tools: TaskTools) => Promise<void>;
}

interface RequestRow<A extends AnyAction, T, E> {
  serve: TaskRow['serve'];
  /** Sign-out, unless the row says otherwise. */
  cancelledBy?: readonly string[];
  call: (api: Api, action: A) => Promise<HttpResponse<T, E>>;
  ok: (body: T, action: A) => AnyAction | AnyAction[];
  otherwise: (body: E | null) => AnyAction;
  /** Both run before the state changes. */
  onOk?: (effects: AccountEffects, body: T) => void;
  onFailure?: (effects: AccountEffects) => void;
}

/** One call, then the success or the failure action. */
export function task<A extends AnyAction, T, E = unknown>(
  request: ((...args: never[]) => A) & { type: A['type'] },
  row: RequestRow<A, T, E>,
): TaskRow {
  return {
    on: request.type,
    serve: row.serve,
    cancelledBy: row.cancelledBy ?? ['RESET'],
    run: async (action, { api, effects, dispatch, isCancelled }) => {
      const fail = (body: E | null) => {
        if (isCancelled()) return;
        row.onFailure?.(effects);
        dispatch(row.otherwise(body));
      };
      try {
        const answer = await row.call(api, action as A);
        if (!answer.ok) return fail(answer.data);
        if (isCancelled()) return;
        row.onOk?.(effects, answer.data);
        for (const next of [row.ok(answer.data, action as A)].flat()) dispatch(next);
      } catch (error) {
        // An answer that no slice can take, or code loaded on demand that is out of reach.
        console.error(`${request.type} failed`, error);
        fail(null);
      }
    },
  };
}

interface Running {
  row: TaskRow;
  cancelled: boolean;
}

/** Serves request actions after the slices have handled them. */
export function taskMiddleware(rows: readonly TaskRow[], services: TaskServices): Middleware {
  const running = new Set<Running>();
  const cancel = (which: (row: TaskRow) => boolean) => {
    for (const one of running) {
      if (!which(one.row)) continue;
      one.cancelled = true;
      running.delete(one);
    }
  };

  return (store) => (next) => (action) => {
    const result = next(action);
    const { type } = action as AnyAction;
    cancel((row) => row.cancelledBy.includes(type) || (row.on === type && row.serve === 'latest'));
    for (const row of rows) {
      if (row.on !== type) continue;
      const one: Running = { row, cancelled: false };
      running.add(one);
      const isCancelled = () => one.cancelled;
      const dispatch = (answer: AnyAction) => {
        if (!one.cancelled) store.dispatch(answer);
      };
      row
        .run(action as AnyAction, { ...services, dispatch, isCancelled })
        .catch((error) => console.error(`${row.on} failed`, error))
        .finally(() => running.delete(one));
    }
    return result;
  };
}
