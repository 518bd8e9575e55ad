import { anything, type Reading, readAs, type Shape } from 'App/base/shape';
import type { HttpResponse } from 'App/platform/http/types';
import type { Socket } from 'App/platform/socket/types';
import { ErrorBody } from './records/common';

/** For answers such as "ok", whose body says nothing that anybody needs. */
export const unread = anything<unknown>();

/** A record may leave out an empty list. An answer that should be a list and holds nothing has not come. */
function readBody<T>(shape: Shape<T>, body: unknown): Reading<T> {
  const reading = readAs(shape, body);
  return body === null && reading.ok && Array.isArray(reading.data) ? { ok: false, where: '.' } : reading;
}

/** Looks at an answer where it comes in. What does not fit is a problem with a name, never a success. */
export function read<T>(
  shape: Shape<T>,
  answer: HttpResponse<unknown>,
  request: string,
): HttpResponse<T, ErrorBody> {
  if (!answer.ok) {
    const refusal = readAs(ErrorBody, answer.data);
    return { ...answer, data: refusal.ok ? refusal.data : null };
  }
  const reading = readBody(shape, answer.data);
  if (reading.ok) return { ...answer, data: reading.data };
  console.warn(`The answer to "${request}" does not fit at ${reading.where}`);
  return { ok: false, status: answer.status, data: null, problem: 'ODD_ANSWER' };
}

/** Hears one event of a socket until the answered function is called. Messages that do not fit are passed over. */
export function hear<T>(socket: Socket, event: string, shape: Shape<T>, listener: (message: T) => void) {
  const entry = (message: unknown) => {
    const reading = readAs(shape, message);
    if (reading.ok) listener(reading.data);
    else console.warn(`A message of "${event}" does not fit at ${reading.where}`);
  };
  socket.on(event, entry);
  return () => socket.off(event, entry);
}
