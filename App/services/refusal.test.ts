/*
 * Checks which statuses make `refusalOf` hand out the body and which give null.
 */
import { refusalOf } from './refusal';

const body = { message: 'This email is already in use' };

// 401 stands here twice: alone it gives null, with `also` set to 401 it gives the body.
test.each([
  ['a taken address', { status: 422 }, undefined, body],
  ['a record that is gone', { status: 410 }, undefined, body],
  ['too many tries', { status: 429 }, undefined, null],
  ['a sign-in that has ended', { status: 401 }, undefined, null],
  ['a wrong password', { status: 401 }, 401, body],
  ['a service that is down', { status: 503 }, undefined, null],
  ['no answer', { status: null, data: null }, undefined, null],
])('%s is told from a request that only failed', (_, answer, also, expected) => {
  // `answer` is spread last, so that the `data: null` of the last row replaces `body`.
  expect(refusalOf({ ok: false, data: body, ...answer }, also)).toEqual(expected);
});
