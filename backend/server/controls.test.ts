/** @jest-environment node */

import { ownServer } from './testing';

const server = ownServer();

const ELSEWHERE = 'https://example.com';

// The control routes compare the origin with the `host` header alone, so a forwarded host changes
// nothing.
test.each([
  ['curl', 200, {}],
  ['its own page', 200, { origin: 'OWN' }],
  ['a page of another site', 403, { origin: ELSEWHERE }],
  ['one that claims another address', 403, { origin: ELSEWHERE, 'x-forwarded-host': 'example.com' }],
  ['one that hides its address', 403, { origin: 'null' }],
])('"/test" answers %s with %i', async (_, status, { origin, ...others }: Record<string, string>) => {
  // The table is built before any test runs, so "OWN" becomes the server's address only here.
  const headers = { ...others, ...(origin && { origin: origin === 'OWN' ? server().address : origin }) };
  expect((await fetch(`${server().address}/test`, { headers })).status).toBe(status);
});
