import type { Failure, HttpResponse } from 'App/platform/http/types';
import type { ErrorBody } from './records';

/** With these the service speaks about what it was asked for. All others speak about the app, its sign-in or the load. */
const ABOUT_THE_REQUEST: readonly number[] = [400, 404, 409, 410, 422];

type Answer<E> = Pick<HttpResponse<unknown, E>, 'ok' | 'status' | 'data'>;

/**
 * The service's own no to this request. Null for all that only failed: then nothing may be concluded about the person
 * or what they asked for, and the same request may work a moment later. `also` names a status that speaks about the
 * request in this one place, as 401 does when somebody logs in.
 */
export function refusalOf<E = ErrorBody>({ ok, status, data }: Answer<E>, also?: number): E | null {
  if (ok || status === null || !(ABOUT_THE_REQUEST.includes(status) || status === also)) return null;
  return data as E | null;
}

/** What became of one request. */
export type Outcome<T = unknown> =
  | { kind: 'done'; data: T }
  /** The service said no to what was asked. */
  | { kind: 'refused'; refusal: ErrorBody }
  /**
   * No answer, which is "lost", or one that says nothing about the request: it may work a moment later. `message` is the
   * service's.
   */
  | { kind: 'failed'; message?: string; isLost?: boolean }
  /** Nobody waits for it any more: a newer request has taken its place, or the member has signed out. */
  | { kind: 'cancelled' };

/** Such as how long to wait after too many tries. What comes with 401 is meant for the app, with 500 for its makers. */
const messageOf = ({ status, data }: Failure<ErrorBody>) =>
  status !== null && status < 500 && status !== 401 ? data?.message : undefined;

export function outcomeOf<T>(answer: HttpResponse<T, ErrorBody>, also?: number): Outcome<T> {
  if (answer.ok) return { kind: 'done', data: answer.data };
  if (answer.problem === 'CANCEL_ERROR') return { kind: 'cancelled' };
  const refusal = refusalOf(answer, also);
  if (refusal !== null) return { kind: 'refused', refusal };
  return { kind: 'failed', message: messageOf(answer), ...(answer.status === null && { isLost: true }) };
}
