import { startServer, type TestServer } from 'App/base/testing/server';
import { calls } from 'App/platform/standIn';
import { secureStorage } from 'App/platform/storage';
import { waitFor } from '@testing-library/dom';
import { type Api, create } from './api';
import { beginAnew, onMemberChange, tokenInUse } from './session';
import { signInOf } from './testing/signIn';
import { TokenService } from './token';

let server: TestServer;
let api: Api;

/** Each way to sign in: how it is asked for, and where the question goes. */
const ways = {
  email: [() => api.login({ email: 'a@example.com', password: 'x' }), 'login'],
  social: [() => api.socialLogin({ provider: 'apple', accessToken: 'x' }), 'social-login'],
  registration: [() => api.register({ email: 'a@example.com' }), 'register'],
  link: [() => api.magicLinkLogin({ token: 'x', uid: 'y' }), 'magic-link-login'],
} as const;
type Way = keyof typeof ways;
const all = Object.keys(ways) as Way[];

const held = new Map<string, (status?: number) => void>();

async function answer(way: Way, status?: number) {
  const [, path] = ways[way];
  while (!held.has(path)) await new Promise((resolve) => setTimeout(resolve, 1));
  held.get(path)?.(status);
  await new Promise((resolve) => setTimeout(resolve, 10));
}

const storedToken = async () => JSON.parse((await secureStorage.get('tokenObj')) ?? '{}').accessToken;

beforeAll(async () => {
  server = await startServer();
  api = create();
  server.answers = ({ url }) => {
    const path = url.split('/').at(-1) ?? '';
    return new Promise((resolve) => {
      held.set(path, (status) => resolve({ status, body: signInOf(path) }));
    });
  };
});
afterAll(() => server.stop());
beforeEach(async () => {
  held.clear();
  await TokenService.clearToken();
});

test.each(all)('a sign-in by %s counts though its screen was left', async (way) => {
  const signIn = ways[way][0]();
  await answer(way);
  await signIn;
  expect(await storedToken()).toBe(ways[way][1]);
});

test.each(all)('a sign-in by %s that was left takes over from nobody who has begun since', async (way) => {
  const left = ways[way][0]();
  beginAnew();
  await answer(way);
  expect(await left).toMatchObject({ problem: 'CANCEL_ERROR' });
  expect(await storedToken()).toBeUndefined();
});

test('a sign-in that no screen has shown yet ends when somebody begins anew', async () => {
  const told: string[] = [];
  const stop = onMemberChange((change) => told.push(change));
  await TokenService.setToken(signInOf('registered'));
  beginAnew();
  stop();
  expect([tokenInUse(), told]).toEqual([null, ['gone']]);
  await waitFor(async () => expect(await storedToken()).toBeUndefined());
});

test.each(all.flatMap((first) => all.filter((way) => way !== first).map((second) => [first, second])))(
  'a sign-in by %s ends when one by %s begins, whichever is answered first',
  async (first, second) => {
    for (const order of [
      [first, second],
      [second, first],
    ]) {
      const early = ways[first][0]();
      const late = ways[second][0]();
      for (const way of order) await answer(way);
      expect(await early).toMatchObject({ ok: false, problem: 'CANCEL_ERROR' });
      expect(await late).toMatchObject({ ok: true });
      expect(await storedToken()).toBe(ways[second][1]);
      held.clear();
    }
  },
);

test('it stays ended when the newer one is refused', async () => {
  const early = ways.email[0]();
  void ways.social[0]();
  await answer('social', 401);
  await answer('email');
  expect(await early).toMatchObject({ problem: 'CANCEL_ERROR' });
  expect(await storedToken()).toBeUndefined();
});

test('an answer that comes when somebody is signed in changes nothing', async () => {
  void ways.email[0]();
  await TokenService.setToken(signInOf('stored'));
  await answer('email');
  expect(await storedToken()).toBe('stored');
});

test.each([
  ['somebody else', 'siti', ['replaced']],
  ['the same member', 'aisyah', []],
])('after a refused sign-in, %s comes', async (_, uuid, expected) => {
  const told: string[] = [];
  const { token, user } = signInOf('one');
  await secureStorage.set('userObj', JSON.stringify({ ...user, uuid: 'aisyah' }));
  const stop = onMemberChange((change) => told.push(change));
  await TokenService.setToken({ token, user: { ...user, uuid } });
  stop();
  expect(told).toEqual(expected);
});

test('what payment pages know of a member ends with the sign-out, and with the next member', async () => {
  const cleared = () => calls.filter(({ name }) => name === 'clearCookies').length;
  const { token, user } = signInOf('one');
  await TokenService.setToken({ token, user });
  const atFirst = cleared();
  await TokenService.setToken({ token, user });
  expect(cleared()).toBe(atFirst);
  await TokenService.setToken({ token, user: { ...user, uuid: 'siti' } });
  expect(cleared()).toBe(atFirst + 1);
  await TokenService.clearToken();
  expect(cleared()).toBe(atFirst + 2);
});
