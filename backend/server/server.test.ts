/** @jest-environment node */

import { decipher } from 'App/platform/cipher';
import { createHash, randomBytes } from 'node:crypto';
import { io } from 'socket.io-client';
import { bearer, LOGIN, ownServer, send, signIn } from './testing';

/** How a JPEG file begins. */
const JPEG = new Uint8Array([0xff, 0xd8, 0xff, 0xe0]);

/**
 * A function, called inside each test to reach the running server's world and address. Tests below
 * count on starting with an empty record of requests: one expects exactly four, another none.
 */
const server = ownServer();

test('the next answers can be steered, one request each', async () => {
  const request = 'GET /core/v1/place/user-location';
  const { world } = server();
  // Instructions queue up and are used in the order given, so the four requests below must be sent
  // one after another.
  world.next(request).fail(503, { message: 'Full' });
  world.next(request).answer({ countryCode: 'SG' });
  world.next(request).drop();
  world.next(request).delay(120);
  expect(await send(request)).toEqual({ status: 503, body: { message: 'Full' } });
  expect(await send(request)).toEqual({ status: 200, body: { countryCode: 'SG' } });
  // The dropped answer announces two bytes and sends one before the connection is destroyed, so
  // `send` rejects instead of returning a status.
  await expect(send(request)).rejects.toThrow();
  const start = Date.now();
  // A delay keeps the real answer: the route runs as usual, and with no country header the server
  // falls back to MY.
  expect(await send(request)).toEqual({ status: 200, body: { countryCode: 'MY' } });
  // Slightly under 120, because timers and `Date.now()` round differently and a full wait can
  // measure a little short.
  expect(Date.now() - start).toBeGreaterThanOrEqual(115);
  // The dropped request counts too, since a request is recorded before its instruction is looked
  // up.
  expect(world.sent(request)).toHaveLength(4);
});

test('a reset calls off what was to happen later, and a turn of the clock makes it happen at once', () => {
  const { world } = server();
  const happened: string[] = [];
  world.later(60_000, () => happened.push('in the old world'));
  world.reset();
  world.later(60_000, () => happened.push('after a minute'));
  world.later(30_000, () => happened.push('after half a minute'));
  world.later(120_000, () => happened.push('after two'));
  world.clock.advance(60_000);
  // Ordered by due time, not by when they were scheduled. The one due at exactly 60,000 ms is
  // included, the one at 120,000 is still waiting, and the one from before the reset never runs.
  expect(happened).toEqual(['after half a minute', 'after a minute']);
});

test('an uploaded photo is kept byte for byte, and the parts of its form in order', async () => {
  const { accessToken } = await signIn();
  // Random bytes after the JPEG opening would not survive being decoded as text anywhere on the
  // way.
  const photo = Buffer.concat([JPEG, randomBytes(1_567_621)]);
  const form = new FormData();
  form.append('kycType', 'ic-passport');
  // The file stands between two text fields, so the check on order below would notice files being
  // collected apart from fields. The "ë" checks that the name keeps its encoding.
  form.append('data', new File([new Uint8Array(photo)], 'Kad pengenalan ë.jpg', { type: 'image/jpeg' }));
  form.append('source', 'onboarding');
  const { body } = await send('PUT /core/v1/kyc', form, bearer(accessToken));
  const stored = Buffer.from(await (await fetch(body.data)).arrayBuffer());
  // Comparing digests keeps a failure readable; comparing the buffers would print over a million
  // bytes.
  const digest = (bytes: Buffer) => createHash('sha256').update(bytes).digest('hex');
  expect(digest(stored)).toBe(digest(photo));
  const [request] = server().world.sent('PUT /core/v1/kyc');
  expect(request?.parts.map(({ name }) => name)).toEqual(['kycType', 'data', 'source']);
  expect(request?.parts[1]).toMatchObject({ file: { name: 'Kad pengenalan ë.jpg', type: 'image/jpeg' } });
});

// Both files claim to be `image/jpeg` and are named photo.jpg, so the refusal has to come from
// their content. The second column only serves the test's title.
test.each([
  ['PUT /core/v1/kyc', 'an empty file', '', 'empty_file'],
  ['PUT /core/v1/kyc', 'a PDF named .jpg', '%PDF-1.7', 'not_a_picture'],
  ['POST /core/v1/media', 'an empty file', '', 'empty_file'],
  ['POST /core/v1/media', 'a PDF named .jpg', '%PDF-1.7', 'not_a_picture'],
])('%s refuses %s', async (request, _, content, error) => {
  const { accessToken } = await signIn();
  const form = new FormData();
  form.append('kycType', 'ic-passport');
  const file = new File([content], 'photo.jpg', { type: 'image/jpeg' });
  form.append(request.endsWith('kyc') ? 'data' : 'files[]', file);
  const answer = await send(request, form, bearer(accessToken));
  expect(answer).toEqual({ status: 422, body: { message: expect.any(String), errors: [error] } });
});

// The second row carries a region and a weight and still gets Indonesian; French, which has no
// translation here, falls back to English.
test.each([
  ['ms', 'Alamat e-mel atau kata laluan tidak betul'],
  ['id-ID,id;q=0.9', 'Alamat email atau kata sandi salah'],
  ['fr', 'The email address or password is incorrect'],
])('refuses in the language of the app: %s', async (language, message) => {
  const headers = { 'accept-language': language };
  const answer = await send('POST /core/v1/auth/login', { ...LOGIN, password: 'wrong' }, headers);
  expect(answer.body.message).toBe(message);
});

// Brotli wins when both are offered, and `null` means that the header is absent. `fetch` unpacks
// the body itself, so the same JSON check works for all three rows.
test.each([
  ['gzip, deflate, br', 'br'],
  ['gzip, deflate', 'gzip'],
  ['identity', null],
])('sends a long answer to who takes %s as %s', async (accepted, encoding) => {
  const headers = { 'accept-encoding': accepted };
  const answer = await fetch(`${server().address}/map/style.json`, { headers });
  expect(answer.headers.get('content-encoding')).toBe(encoding);
  expect(await answer.json()).toHaveProperty('version', 8);
});

test('a storage address takes its own form once, with all fields and the file', async () => {
  const { body: place } = await send(
    'GET /media/upload-url?file_name=car.jpg&content_type=image/jpeg&path=cars',
  );
  const form = (fields: Record<string, string>) => {
    const data = new FormData();
    for (const [name, value] of Object.entries(fields)) data.append(name, value);
    data.append('file', new File(['photo'], 'car.jpg', { type: 'image/jpeg' }));
    return data;
  };
  const store = (fields: Record<string, string>) => send('POST /media/storage', form(fields));
  // A refused attempt must not use up the address: the same fields with their real signature are
  // accepted next, and only the repeat after that is refused.
  expect((await store({ ...place.fields, signature: 'guess' })).status).toBe(403);
  expect((await store(place.fields)).status).toBe(204);
  expect((await store(place.fields)).status).toBe(403);
  expect(await (await fetch(`${place.url}/${place.key}`)).text()).toBe('photo');
});

test.each(['MY', 'ID'])(
  'all pictures of %s can be had, and guests get the cars enciphered',
  async (country) => {
    const { accessToken } = await signIn();
    const headers = { ...bearer(accessToken), 'x-country-code': country };
    const get = async (path: string) => (await send(`GET /core/v1/${path}`, undefined, headers)).body;
    const cars = await decipher((await get('guest/explore')).data, 'local-hash-key');
    expect(JSON.parse(cars).length).toBeGreaterThan(5);
    const answers = await Promise.all(['home', 'app-settings', 'guest/deals', 'kyc/status-all'].map(get));
    // `[^"]+` cannot cross a closing quote, so each match stays within one JSON string. The set
    // then fetches an address that occurs several times just once.
    const pictures = new Set(`${cars}${JSON.stringify(answers)}`.match(/http[^"]+\.svg/g));
    // Pictures that load give an empty list and the others their address, so a failure names what
    // is missing.
    const missing = await Promise.all([...pictures].map(async (url) => ((await fetch(url)).ok ? [] : url)));
    // Without this, a pattern that matched nothing would leave `missing` empty and let the test
    // pass.
    expect(pictures.size).toBeGreaterThan(30);
    expect(missing.flat()).toEqual([]);
  },
);

test('the map finds its letters where its style says', async () => {
  const { glyphs } = (await send('GET /map/style.json')).body;
  // Fills in the style's own template, as a map client does, so a wrong address in the style fails
  // here.
  const at = (range: string) => fetch(glyphs.replace('{fontstack}', 'Rubik').replace('{range}', range));
  // Dashes and quotation marks: few, and drawn in a moment.
  expect((await (await at('8192-8447')).arrayBuffer()).byteLength).toBeGreaterThan(2000);
  // This range also spans 256 characters, but starts at 7. The one above starts at 8192, which is
  // 32 × 256, a proper block boundary.
  expect((await at('7-262')).status).toBe(404);
});

test('a test acts as another member, by the same rules', async () => {
  const { world } = server();
  const host = world.as(world.member('farid@korvi.test'));
  expect(await host('GET /core/v1/listings')).toHaveLength(7);
  await expect(host('DELETE /core/v1/user/address/none')).rejects.toThrow('404');
  // Requests sent on behalf of another member are answered like others but left out of `received`,
  // so they don't disturb what a test counts for the app.
  expect(world.received).toEqual([]);
});

/**
 * `forceNew` gives each call its own connection; otherwise the client library may share one
 * between sockets to the same address. `first` hears only events that arrive after it is called.
 */
function connect(token: string) {
  const socket = io(`${server().address}/core`, {
    transports: ['websocket'],
    query: { token },
    forceNew: true,
  });
  const first = (event: string) => new Promise((resolve) => socket.once(event, resolve));
  return { socket, first };
}

test('sockets refuse a wrong token and bring a member the results of the machine check', async () => {
  const stranger = connect('guess');
  expect(await stranger.first('connect_error')).toBeInstanceOf(Error);
  stranger.socket.close();

  const { accessToken } = await signIn({ ...LOGIN, email: 'dewi@korvi.test' });
  const { socket, first } = connect(accessToken);
  await first('connect');
  const dewi = server().world.member('dewi@korvi.test');
  // Has to be set before the upload, which is what sets off the check.
  dewi.checks = [{ answers: [{ status: 'rejected', error: 'invalid_ic' }], afterMs: 0 }];
  // Listening starts before the upload: with a delay of 0 ms the result may arrive before `send`
  // returns, and a later listener would miss it.
  const update = first('kyc_updates');
  const form = new FormData();
  form.append('kycType', 'ic-passport');
  form.append('data', new File([JPEG], 'ic.jpg', { type: 'image/jpeg' }));
  await send('PUT /core/v1/kyc', form, bearer(accessToken));
  expect(await update).toEqual({ type: 'ic-passport', status: 'rejected', error: 'invalid_ic' });
  socket.close();
});
