import type { HttpResponse } from 'App/platform/http/types';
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
