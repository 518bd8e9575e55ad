import { isReplaced } from '.';

const realFetch = globalThis.fetch;

afterEach(() => {
  globalThis.fetch = realFetch;
});

test.each([
  ['a missing file', 404, 'text/plain', true],
  ['the start page in its place', 200, 'text/html; charset=utf-8', true],
  ['the file', 200, 'application/javascript', false],
  ["a gateway's page while the server restarts", 502, 'text/html', false],
])('%s (%i) tells whether a newer build has replaced the app', async (_, status, type, expected) => {
  const ok = status < 400;
  globalThis.fetch = jest.fn().mockResolvedValue({ ok, status, headers: new Map([['content-type', type]]) });
  expect(await isReplaced()).toBe(expected);
});
