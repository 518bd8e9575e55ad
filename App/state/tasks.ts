import type { HttpResponse } from 'App/platform/http/types';
import type { Api } from 'App/services/api';
import type { ErrorBody } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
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
  /** Whether a later change of the same thing has been applied: this answer would undo it. */
  isOvertaken: () => boolean;
}

export interface TaskRow<Type extends string = string, T = unknown> {
  on: Type;
  /** Reads keep the latest answer only; of changes every one reaches the server and is answered. */
  serve: 'latest' | 'every';
  /**
   * For changes whose answer holds the whole thing, or whose success is a choice: names the thing, and an answer that
   * is older than one already applied is passed over. Where removals are answered with "ok", each one counts.
   */
  replaces?: (action: AnyAction) => string;
  /** Actions that cancel what is running: its answer must not reach the state they leave behind. */
  cancelledBy: readonly string[];
  /** The slice that it works on. */
  slice?: string;
  run: (action: AnyAction, tools: TaskTools) => Promise<Outcome<T>>;
}

interface RequestRow<A extends AnyAction, T> extends Pick<TaskRow, 'serve'> {
  replaces?: (action: A) => string;
  /** Sign-out, unless the row says otherwise. */
  cancelledBy?: readonly string[];
  call: (api: Api, action: A) => Promise<HttpResponse<T, ErrorBody>>;
  /** A status that counts as a refusal here only. */
  refusedWith?: number;
  ok: (body: T, action: A) => AnyAction | AnyAction[];
  /** Takes the refusal, if it was one. */
  otherwise: (refusal: ErrorBody | null) => AnyAction;
  /** Both run before the state changes. */
  onOk?: (effects: AccountEffects, body: T) => void;
  onFailure?: (effects: AccountEffects) => void;
}

/** One call, then the success or the failure action. */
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
        // An answer that no slice can take, or code loaded on demand that is out of reach.
        console.error(`${request.type} failed`, error);
        return fail({ kind: 'failed' });
      }
    },
  };
}

interface Running {
  row: TaskRow;
  /** Answers of earlier attempts are passed over. */
  attempt: number;
  start: () => void;
  end: (outcome: Outcome) => void;
}

/** Serves request actions after the slices have handled them. Dispatching one answers with what became of it. */
export function taskMiddleware(rows: readonly TaskRow[], services: TaskServices): Middleware {
  const running = new Set<Running>();
  /** The latest change of each thing whose answer was applied. */
  const applied = new Map<string, number>();
  let changes = 0;

  const cancel = (which: (row: TaskRow) => boolean) => {
    for (const one of running) if (which(one.row)) one.end({ kind: 'cancelled' });
  };

  /** What was read before a change must not undo it: such reads are asked for anew. */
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
