/*
 * Checks how HTTP problems become the kinds that the app tells people about, and that an upload
 * without such a kind is not mistaken for a finished one.
 */
import type { HttpProblem } from 'App/platform/http/types';
import { uploadsOperations } from './operations/uploads';
import { getProblemKind } from './problem';

const mockPost = jest.fn();
jest.mock('App/platform/http', () => ({ createClient: () => ({ post: mockPost }) }));

// The status matters for `CLIENT_ERROR` alone: 401, 403 and 404 have kinds of their own, and
// others such as 422 fall back to `rejected`.
test.each<[HttpProblem | null, number | null, object | null]>([
  [null, 200, null],
  ['CANCEL_ERROR', null, null],
  ['CONNECTION_ERROR', null, { kind: 'cannot-connect', temporary: true }],
  ['NETWORK_ERROR', null, { kind: 'cannot-connect', temporary: true }],
  ['TIMEOUT_ERROR', null, { kind: 'timeout', temporary: true }],
  ['UNKNOWN_ERROR', null, { kind: 'unknown', temporary: true }],
  ['ODD_ANSWER', 200, { kind: 'unknown', temporary: true }],
  ['SERVER_ERROR', 503, { kind: 'server' }],
  ['CLIENT_ERROR', 401, { kind: 'unauthorized' }],
  ['CLIENT_ERROR', 403, { kind: 'forbidden' }],
  ['CLIENT_ERROR', 404, { kind: 'not-found' }],
  ['CLIENT_ERROR', 422, { kind: 'rejected' }],
])('%s with status %s is told as %j', (problem, status, expected) => {
  expect(getProblemKind({ problem, status } as Parameters<typeof getProblemKind>[0])).toEqual(expected);
});

// `getProblemKind` gives null both for success and for a cancelled request, so null alone can't
// prove that a file was sent.
test('a cancelled upload does not count as done', async () => {
  mockPost.mockResolvedValue({ ok: false, status: null, data: null, problem: 'CANCEL_ERROR' });
  const { uploadMediaCommon } = uploadsOperations({} as Parameters<typeof uploadsOperations>[0]);
  expect(await uploadMediaCommon('http://storage.test', new FormData())).toMatchObject({ kind: 'unknown' });
});
