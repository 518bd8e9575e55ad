/*
 * Checks `isReplaced` by giving the document the start page of build a1 and letting a mocked
 * `fetch` answer with that page, another build's or an error.
 */
import { isReplaced } from '.';

const realFetch = globalThis.fetch;

afterEach(() => {
  globalThis.fetch = realFetch;
});

/**
 * The counter's script comes first but must not be taken for the main file: its `src` doesn't
 * begin with a slash.
 */
const pageOf = (build: string) =>
  `<script defer src="https://counter.test/count.js"></script><script src="/web/index-${build}.js" defer></script>`;

test.each([
  ['the start page of this build', 200, pageOf('a1'), false],
  ['the start page of another build', 200, pageOf('b2'), true],
  ["a gateway's page while the server restarts", 502, '<h1>Bad Gateway</h1>', false],
])('%s tells whether a newer build has replaced the app', async (_, status, text, expected) => {
  document.body.innerHTML = pageOf('a1');
  globalThis.fetch = jest.fn().mockResolvedValue({ ok: status < 400, status, text: async () => text });
  expect(await isReplaced()).toBe(expected);
});
