/*
 * Checks which answer `useNewest` keeps when requests overlap. `after` starts as many loads as
 * there are answers, leaves their promises open and then resolves them in the order that a case
 * gives. The table pairs such an order with the data and the failure flag expected at the end.
 */
import type { HttpResponse } from 'App/platform/http/types';
import { act, renderHook } from '@testing-library/react';
import { useNewest } from './useNewest';

type Answer = HttpResponse<string>;
const good = (data: string): Answer => ({ ok: true, status: 200, data, problem: null });
const bad: Answer = { ok: false, status: 500, data: null, problem: 'SERVER_ERROR' };

/** Requests 0, 1, … are answered in the given order. */
async function after(...answers: [request: number, answer: Answer][]) {
  // `load` calls `ask` before it first waits, so the resolvers line up by request number. In the
  // first case `waiting[1]` is resolved first and marks request 2 as shown; request 1 is then
  // lower and is dropped.
  const waiting: ((answer: Answer) => void)[] = [];
  const { result } = renderHook(() => useNewest<string>(() => new Promise((done) => waiting.push(done))));
  for (const _ of answers) result.current.load();
  for (const [request, answer] of answers) await act(async () => waiting[request]?.(answer));
  const { data, isFailed } = result.current;
  return [data, isFailed];
}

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
])('%s', async (_, answers, expected) => {
  expect(await after(...answers)).toEqual(expected);
});
