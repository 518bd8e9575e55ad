import { anything, type Reading, readAs, type Shape } from 'App/base/shape';
import type { HttpResponse } from 'App/platform/http/types';
import type { Socket } from 'App/platform/socket/types';
import { ErrorBody } from './records/common';

/** For answers whose body nobody needs, such as "ok". */
export const unread = anything<unknown>();

/** An empty list may be missing inside a record. Where the answer itself should be a list, an empty body is a fault. */
function readBody<T>(shape: Shape<T>, body: unknown): Reading<T> {
  const reading = readAs(shape, body);
  return body === null && reading.ok && Array.isArray(reading.data) ? { ok: false, where: '.' } : reading;
}

/** Checks the body of an answer. A body that does not fit its shape makes the answer a failure, "ODD_ANSWER". */
export function readAnswer<T>(
  shape: Shape<T>,
  answer: HttpResponse<unknown>,
  request: string,
): HttpResponse<T, ErrorBody> {
  if (!answer.ok) {
    // Some refusals have no body. A 404 without one may also come from a gateway that does not find the service.
    const isBare = answer.data === null && answer.problem === 'CLIENT_ERROR' && answer.status !== 404;
    const refusal = readAs(ErrorBody, isBare ? {} : answer.data);
    return { ...answer, data: refusal.ok ? refusal.data : null };
  }
  const reading = readBody(shape, answer.data);
  if (reading.ok) {
    const [lacks] = reading.leftOut;
    if (lacks) console.warn(`Rows of the answer to "${request}" are left out. One does not fit at ${lacks}`);
    return { ...answer, data: reading.data };
  }
  console.warn(`The answer to "${request}" does not fit at ${reading.where}`);
  return { ok: false, status: answer.status, data: null, problem: 'ODD_ANSWER' };
}

/** Listens to one event of a socket until the answered function is called. Messages that don't fit are left out. */
export function onMessage<T>(socket: Socket, event: string, shape: Shape<T>, listener: (message: T) => void) {
  const entry = (message: unknown) => {
    const reading = readAs(shape, message);
    if (reading.ok) listener(reading.data);
    else console.warn(`A message of "${event}" does not fit at ${reading.where}`);
  };
  socket.on(event, entry);
  return () => socket.off(event, entry);
}
