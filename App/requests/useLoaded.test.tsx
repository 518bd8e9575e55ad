/*
 * Holds back the answers of `useLoaded` and releases them in a chosen order, to see which one the
 * screen keeps. The first tests let two loads of the same thing overtake each other; the last
 * changes what is loaded while a request is still open.
 */
import type { HttpResponse } from 'App/platform/http/types';
import type { ErrorBody } from 'App/services/records';
import { act, renderHook } from '@testing-library/react';
import { useLoaded } from './useLoaded';

type Answer = HttpResponse<string, ErrorBody>;
const good = (data: string): Answer => ({ ok: true, status: 200, data, problem: null });
const bad: Answer = { ok: false, status: 500, data: null, problem: 'SERVER_ERROR' };

/** Requests 0, 1, … are answered in the given order. */
async function after(...answers: [request: number, answer: Answer][]) {
  const waiting: ((answer: Answer) => void)[] = [];
  // With null the hook loads nothing by itself, so entry 0 of `waiting` belongs to the first
  // `load` made below.
  const { result } = renderHook(() =>
    useLoaded<string>(() => new Promise((done) => waiting.push(done)), null),
  );
  // All requests are under way before the first answer comes; otherwise none could overtake
  // another.
  await act(async () => answers.forEach(() => void result.current.load()));
  for (const [request, answer] of answers) await act(async () => waiting[request]?.(answer));
  const { data, isFailed } = result.current;
  return [data, isFailed];
}

// The hook counts from 1, so request 1 here is its number 2. Once that has succeeded, `shown` is 2
// and the answer to number 1 is dropped. A failure leaves `shown` at 0, so the older good answer
// still counts and clears `isFailed`.
test.each<[string, Parameters<typeof after>, unknown[]]>([
  [
    'an old answer after a new one',
    [
      [1, good('new')],
      [0, good('old')],
    ],
    ['new', false],
  ],
  [
    'a failed reload',
    [
      [0, good('old')],
      [1, bad],
    ],
    ['old', true],
  ],
  [
    'a failure before an older answer',
    [
      [1, bad],
      [0, good('old')],
    ],
    ['old', false],
  ],
  [
    'an old failure after a new answer',
    [
      [1, good('new')],
      [0, bad],
    ],
    ['new', false],
  ],
])('the screen shows the right data after %s', async (_, answers, expected) => {
  expect(await after(...answers)).toEqual(expected);
});

test('the data of one car never shows for the next, and a refusal is no failure', async () => {
  const waiting: Record<string, (answer: Answer) => void> = {};
  const ask = (of: string) => () => new Promise<Answer>((done) => (waiting[of] = done));
  const { result, rerender } = renderHook(({ of }) => useLoaded<string>(ask(of), of), {
    initialProps: { of: 'myvi' },
  });
  // The change of `of` sets `shown` to 2, one above the only request so far. The late answer for
  // "myvi" has number 1 and is dropped; the one for "city" has number 2 and passes.
  rerender({ of: 'city' });
  await act(async () => waiting.myvi?.(good('myvi')));
  expect(result.current).toMatchObject({ data: null, isLoading: true });
  const refusal = { message: 'Gone' };
  await act(async () => waiting.city?.({ ok: false, status: 404, data: refusal, problem: 'CLIENT_ERROR' }));
  expect(result.current).toMatchObject({ data: null, isLoading: false, isFailed: false, refusal });
});
