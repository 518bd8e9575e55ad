/*
 * Runs the HTTP client against a real server on this machine, so that addresses, headers and
 * bodies are checked as they arrive. The server starts once, before the tests, and chooses its
 * answer by the path. A test sends through `client`, then looks at the result or at `seen`. As
 * `seen` is overwritten by the next request, it has to be read before another one is sent.
 */
import { createServer, type IncomingHttpHeaders, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createClient } from './index';
import type { ClientOptions } from './types';

interface Seen {
  url?: string;
  headers: IncomingHttpHeaders;
  body: string;
}

let server: Server;
let baseAddress: string;
let seen: Seen;

/**
 * `baseAddress` is read at each call, as it is empty until `beforeAll` has run. The options come
 * last, so a test can replace it.
 */
const client = (options?: Partial<ClientOptions>) => createClient({ baseAddress, ...options });

/** "/v1/status/404" answers with that status; "/v1/page" with a web page; "/v1/silent" never answers. */
beforeAll(async () => {
  server = createServer(async (request, response) => {
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader(
      'access-control-allow-headers',
      request.headers['access-control-request-headers'] ?? '',
    );
    response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
    // Preflights end here, before the path is looked at: one for "/silent" must get its answer, or
    // the request itself would never be sent.
    if (request.method === 'OPTIONS') return response.end();
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk);
    seen = { url: request.url, headers: request.headers, body: Buffer.concat(chunks).toString() };
    if (request.url?.endsWith('/silent')) return;
    if (request.url?.endsWith('/page')) return response.end('<!DOCTYPE html><title>Free Wi-Fi</title>');
    // A path without a status, such as "/v1/cars", falls back to 200.
    response.statusCode = Number(/status\/(\d+)/.exec(request.url ?? '')?.[1] ?? 200);
    response.setHeader('content-type', 'application/json');
    response.end(response.statusCode === 204 ? undefined : JSON.stringify({ message: 'said' }));
  });
  // Port 0 lets the system choose a free port, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, resolve));
  baseAddress = `http://localhost:${(server.address() as AddressInfo).port}/v1`;
});

afterAll(() => {
  // `close` alone waits for open connections to end, and an unanswered request could hold one
  // open.
  server.closeAllConnections();
  server.close();
});

test.each([
  ['status/200', { ok: true, status: 200, data: { message: 'said' }, problem: null }],
  ['status/204', { ok: true, status: 204, problem: null }],
  ['status/422', { ok: false, status: 422, data: { message: 'said' }, problem: 'CLIENT_ERROR' }],
  ['status/503', { ok: false, status: 503, data: { message: 'said' }, problem: 'SERVER_ERROR' }],
  ['page', { ok: false, status: 200, data: null, problem: 'ODD_ANSWER' }],
])('answers %s with its problem', async (path, expected) => {
  expect(await client().get(path)).toMatchObject(expected);
});

test('tells a dead server from a device without network', async () => {
  const dead = client({ baseAddress: 'http://localhost:1' });
  jest.spyOn(console, 'error').mockImplementation();
  // A bare spy still passes on the real value. Only `mockReturnValue(false)` below makes the same
  // refused connection count as a missing network.
  const onLine = jest.spyOn(navigator, 'onLine', 'get');
  expect(await dead.get('x')).toMatchObject({ ok: false, status: null, problem: 'CONNECTION_ERROR' });
  onLine.mockReturnValue(false);
  expect(await dead.get('x')).toMatchObject({ ok: false, status: null, problem: 'NETWORK_ERROR' });
  jest.restoreAllMocks();
});

// The first row fails in `encodeURIComponent`, the second when the request is opened, as "b" is no
// port number. Both must end in the client's `catch`.
test.each([
  ['a text that is cut within a character', {}, { q: '\ud83d' }],
  ['an address that is none', { baseAddress: 'http://a:b' }, {}],
])('answers %s instead of throwing', async (_, options, query) => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(await client(options).get('x', query)).toMatchObject({ ok: false, problem: 'UNKNOWN_ERROR' });
  jest.restoreAllMocks();
});

// Slashes where the two parts meet become one, while a slash at the end of the path stays. The
// last row keeps a whole address under the client's own server.
test.each([
  ['', '/listings', '/v1/listings'],
  ['/', 'listings', '/v1/listings'],
  ['/', '/listings/', '/v1/listings/'],
  ['', '', '/v1'],
  ['', 'http://elsewhere.test/x', '/v1/http://elsewhere.test/x'],
])('joins "/v1%s" and "%s"', async (ending, path, expected) => {
  await client({ baseAddress: `${baseAddress}${ending}` }).get(path);
  expect(seen.url).toBe(expected);
});

test('writes the query with lists repeated, gaps left out and everything encoded', async () => {
  // `zero`, `no` and `empty` would be lost if the client left out all falsy values instead of just
  // null and undefined.
  const query = {
    q: 'a&b=c+d ë',
    ids: [1, null, 2],
    none: null,
    not: undefined,
    zero: 0,
    no: false,
    empty: '',
  };
  await client().get('cars', query);
  expect(seen.url).toBe('/v1/cars?q=a%26b%3Dc%2Bd%20%C3%AB&ids=1&ids=2&zero=0&no=false&empty=');
});

test('a header belongs to one client and can be taken away', async () => {
  const headers = { 'X-App': 'korvi' };
  // Both clients get the same object: if one wrote into it instead of into its own copy, the other
  // would send the changed header.
  const [one, other] = [client({ headers }), client({ headers })];
  one.setHeader('X-App', 'wheelmate');
  one.setHeader('Authorization', 'Bearer 1');
  await one.get('x');
  expect(seen.headers).toMatchObject({ 'x-app': 'wheelmate', authorization: 'Bearer 1' });
  await other.get('x');
  expect(seen.headers).toMatchObject({ 'x-app': 'korvi' });
  expect(seen.headers.authorization).toBeUndefined();
  one.setHeader('Authorization', null);
  await one.get('x');
  expect(seen.headers.authorization).toBeUndefined();
});

test.each(['post', 'put', 'patch'] as const)('%s sends JSON as JSON and a form as a form', async (method) => {
  // The JSON type is given to the client on purpose: a form must not inherit it, as its type has
  // to name the boundary.
  const { [method]: send } = client({ headers: { 'Content-Type': 'application/json' } });
  await send('x', { name: 'Citroën' });
  expect(seen).toMatchObject({ headers: { 'content-type': 'application/json' }, body: '{"name":"Citroën"}' });

  const form = new FormData();
  form.append('name', 'Citroën');
  await send('x', form);
  // With any other content type the boundary falls back to "none", and the check of the body's
  // first characters fails.
  const [, boundary = 'none'] =
    /^multipart\/form-data; boundary=(.+)$/.exec(seen.headers['content-type'] ?? '') ?? [];
  expect(seen.body.startsWith(`--${boundary}`)).toBe(true);
  expect(seen.body).toContain('Citroën');
});

test('a request without an answer ends, a form when nothing moves, and any of them when its signal says so', async () => {
  // The GET ends by the request's own timeout, the form by `watchUpload`, as its request has that
  // timeout turned off.
  const { get, put } = client({ timeout: 200 });
  for (const answer of [get('silent'), put('silent', new FormData())])
    expect(await answer).toMatchObject({ ok: false, status: null, data: null, problem: 'TIMEOUT_ERROR' });
  const leaving = new AbortController();
  // These have the default timeout of 15 seconds, so the signal ends them first. The third request
  // below starts with a signal that is already aborted.
  const answers = [
    client().get('silent', {}, leaving.signal),
    client().put('silent', new FormData(), leaving.signal),
  ];
  leaving.abort();
  for (const answer of [...answers, client().get('x', {}, leaving.signal)])
    expect(await answer).toMatchObject({ ok: false, status: null, problem: 'CANCEL_ERROR' });
});
