import type { Failure, HttpResponse } from 'App/platform/http/types';
import type { ErrorBody } from './records';

/** With these statuses the service refuses what was asked for. All others tell of the app, the sign-in or the service. */
const ABOUT_THE_REQUEST: readonly number[] = [400, 404, 409, 410, 422];

/** Given by a gateway that has heard nothing from the service behind it: the request may have arrived there. */
const FROM_THE_GATEWAY: readonly number[] = [502, 503, 504];

type Answer<E> = Pick<HttpResponse<unknown, E>, 'ok' | 'status' | 'data'>;

/**
 * The body of an answer by which the service said no to the request. Null when the request has only failed: it may work a
 * moment later, and nothing may be concluded from it about the person. `also` is one more status that means a no in this
 * place, as 401 does for a log-in.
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
   * The request may work a moment later. `isLost`: the service gave no answer, so that it may have arrived all the same.
   * `message` is the service's own.
   */
  | { kind: 'failed'; message?: string; isLost?: boolean }
  /** A newer request has taken its place, or the member has signed out: nobody waits for the answer any more. */
  | { kind: 'cancelled' };

/** Words for the person, such as how long to wait after too many tries. With 401 and from 500 on they are not for them. */
const messageOf = ({ status, data }: Failure<ErrorBody>) =>
  status !== null && status < 500 && status !== 401 ? data?.message : undefined;

export function outcomeOf<T>(answer: HttpResponse<T, ErrorBody>, also?: number): Outcome<T> {
  if (answer.ok) return { kind: 'done', data: answer.data };
  if (answer.problem === 'CANCEL_ERROR') return { kind: 'cancelled' };
  const refusal = refusalOf(answer, also);
  if (refusal !== null) return { kind: 'refused', refusal };
  const isLost = answer.status === null || FROM_THE_GATEWAY.includes(answer.status);
  return { kind: 'failed', message: messageOf(answer), ...(isLost && { isLost }) };
}
