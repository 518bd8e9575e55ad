import type { HttpResponse } from 'App/platform/http/types';
import type { Api } from 'App/services/api';
import type { ErrorBody, User } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import type { Middleware } from 'redux';
import type { AnyAction } from './kit';

/** What an operation of the back end takes. */
export type Argument<Name extends keyof Api> = Parameters<Api[Name]>[0];

/** What the shell does when these things happen: it tells analytics, push and support chat, which no slice knows. */
export interface AccountEffects {
  registered(): void;
  signedIn(user: User): void;
  loginFailed(): void;
  profileLoaded(user: User): void;
}

export interface TaskServices {
  api: Api;
  effects: AccountEffects;
}

interface TaskTools extends TaskServices {
  /** Does nothing once the request is cancelled. */
  dispatch: (action: AnyAction) => void;
  isCancelled: () => boolean;
  /** Whether the answer to a later change of the same thing was applied already: this older answer would undo it. */
  isOvertaken: () => boolean;
}

export interface TaskRow<Type extends string = string, T = unknown> {
  on: Type;
  /** "latest", for reads: a new request cancels the one before. "every", for changes: each one is answered. */
  serve: 'latest' | 'every';
  /**
   * Names what is changed, such as one car. When two changes of it are answered in the wrong order, the older answer is
   * dropped. Left out where each answer counts, as with removals.
   */
  replaces?: (action: AnyAction) => string;
  /** Types of actions after which the answer must not reach the state any more. */
  cancelledBy: readonly string[];
  /** The slice that the answer changes. */
  slice?: string;
  run: (action: AnyAction, tools: TaskTools) => Promise<Outcome<T>>;
}

interface RequestRow<A extends AnyAction, T> extends Pick<TaskRow, 'serve'> {
  replaces?: (action: A) => string;
  /** Without it, only the sign-out cancels the request. */
  cancelledBy?: readonly string[];
  call: (api: Api, action: A) => Promise<HttpResponse<T, ErrorBody>>;
  /** A status that means "refused" for this request only. */
  refusedWith?: number;
  ok: (body: T, action: A) => AnyAction | AnyAction[];
  /** Its argument is null when the request failed without a word of the service. */
  otherwise: (refusal: ErrorBody | null) => AnyAction;
  /** These two run before the state changes. */
  onOk?: (effects: AccountEffects, body: T) => void;
  onFailure?: (effects: AccountEffects) => void;
}

/** Serves a request action: calls the back end once, then dispatches the success or the failure action. */
export function task<A extends AnyAction, T>(
  request: ((...args: never[]) => A) & { type: A['type'] },
  row: RequestRow<A, T>,
): TaskRow<A['type'], T> {
  return {
    on: request.type,
    serve: row.serve,
    replaces: row.replaces as TaskRow['replaces'],
    cancelledBy: row.cancelledBy ?? ['RESET'],
    run: async (action, { api, effects, dispatch, isCancelled, isOvertaken }) => {
      const fail = (outcome: Outcome<T>) => {
        if (!isCancelled()) row.onFailure?.(effects);
        dispatch(row.otherwise(outcome.kind === 'refused' ? outcome.refusal : null));
        return outcome;
      };
      try {
        const outcome = outcomeOf(await row.call(api, action as A), row.refusedWith);
        if (outcome.kind === 'cancelled') return outcome;
        if (outcome.kind !== 'done') return fail(outcome);
        if (isCancelled() || isOvertaken()) return outcome;
        row.onOk?.(effects, outcome.data);
        for (const next of [row.ok(outcome.data, action as A)].flat()) dispatch(next);
        return outcome;
      } catch (error) {
        // The answer does not fit the slice, or code that is loaded on demand could not be reached.
        console.error(`${request.type} failed`, error);
        return fail({ kind: 'failed' });
      }
    },
  };
}

interface Running {
  row: TaskRow;
  /** Goes up when the request is sent again. Answers to earlier attempts are dropped. */
  attempt: number;
  start: () => void;
  end: (outcome: Outcome) => void;
}

/** Serves request actions, after the slices have handled them. `dispatch` answers with what became of the request. */
export function taskMiddleware(rows: readonly TaskRow[], services: TaskServices): Middleware {
  const running = new Set<Running>();
  /** For each thing that was changed, the number of the latest change whose answer was applied. */
  const applied = new Map<string, number>();
  let changes = 0;

  const cancel = (which: (row: TaskRow) => boolean) => {
    for (const one of running) if (which(one.row)) one.end({ kind: 'cancelled' });
  };

  /** Sends reads of the same slice again: they may have been answered from before the change, and would undo it. */
  const readAnew = ({ slice }: TaskRow) => {
    for (const one of running)
      if (slice && one.row.slice === slice && one.row.serve === 'latest') one.start();
  };

  return (store) => {
    const serve = (row: TaskRow, action: AnyAction) =>
      new Promise<Outcome>((resolve) => {
        changes += 1;
        const change = changes;
        const thing = row.replaces && `${row.slice} ${row.replaces(action)}`;
        const isOvertaken = () => thing !== undefined && (applied.get(thing) ?? 0) > change;

        const attempt = async () => {
          one.attempt += 1;
          const own = one.attempt;
          const isCancelled = () => !running.has(one) || one.attempt !== own;
          const dispatch = (answer: AnyAction) => {
            if (!isCancelled()) store.dispatch(answer);
          };
          const outcome = await row.run(action, { ...services, dispatch, isCancelled, isOvertaken });
          if (isCancelled()) return;
          if (thing && outcome.kind === 'done' && !isOvertaken()) applied.set(thing, change);
          one.end(outcome);
          if (row.serve === 'every' && outcome.kind !== 'refused') readAnew(row);
        };
        const one: Running = {
          row,
          attempt: 0,
          start: () => void attempt(),
          end: (outcome) => {
            running.delete(one);
            resolve(outcome);
          },
        };
        running.add(one);
        one.start();
      });

    return (next) => (given) => {
      const action = given as AnyAction;
      const result = next(action);
      cancel(
        (row) => row.cancelledBy.includes(action.type) || (row.on === action.type && row.serve === 'latest'),
      );
      const row = rows.find(({ on }) => on === action.type);
      return row ? serve(row, action) : result;
    };
  };
}
