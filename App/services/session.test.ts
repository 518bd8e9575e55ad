/*
 * Checks who ends up signed in when log-ins overlap, are given up or are answered late. The test
 * server holds each answer back: it leaves a function in `waiting` under the end of the request's
 * path, and `answer` calls that function, so a test decides the order of the answers. The path is
 * also passed to `signInOf`, and so the stored token tells which log-in has won. Other tests sign
 * in through `TokenService` directly and watch what `onMemberChange` reports.
 */
import { startServer, type TestServer } from 'App/base/testing/server';
import { calls } from 'App/platform/standIn';
import { secureStorage } from 'App/platform/storage';
import { waitFor } from '@testing-library/dom';
import { type Api, create } from './api';
import { endEarlierLogIn, onMemberChange, tokenInUse } from './session';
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

/**
 * Called without a status, the function lets the log-in succeed.
 */
const waiting = new Map<string, (status?: number) => void>();

async function answer(way: Way, status?: number) {
  const [, path] = ways[way];
  // The request reaches the server some time after the call. Without this wait there would be no
  // function to call yet, and the log-in would stay unanswered.
  while (!waiting.has(path)) await new Promise((resolve) => setTimeout(resolve, 1));
  waiting.get(path)?.(status);
  // Lets the client deal with this answer before the test releases another or looks at the
  // storage.
  await new Promise((resolve) => setTimeout(resolve, 10));
}

/**
 * Undefined when nothing is stored, as the empty object has no `accessToken`.
 */
const storedToken = async () => JSON.parse((await secureStorage.get('tokenObj')) ?? '{}').accessToken;

beforeAll(async () => {
  server = await startServer();
  api = create();
  server.answers = ({ url }) => {
    const path = url.split('/').at(-1) ?? '';
    return new Promise((resolve) => {
      waiting.set(path, (status) => resolve({ status, body: signInOf(path) }));
    });
  };
});
afterAll(() => server.stop());
beforeEach(async () => {
  // An entry left by an earlier test would end the wait in `answer` before the new request has
  // arrived.
  waiting.clear();
  await TokenService.clearToken();
});

test.each(all)('a log-in by %s signs in, though its screen was left before the answer', async (way) => {
  const signIn = ways[way][0]();
  await answer(way);
  await signIn;
  expect(await storedToken()).toBe(ways[way][1]);
});

test.each(all)(
  'a late answer to a log-in by %s signs nobody in once somebody has begun to type in another form',
  async (way) => {
    const left = ways[way][0]();
    endEarlierLogIn();
    await answer(way);
    expect(await left).toMatchObject({ problem: 'CANCEL_ERROR' });
    expect(await storedToken()).toBeUndefined();
  },
);

test('a log-in that was answered but not shown yet ends when somebody begins to type in another form', async () => {
  const told: string[] = [];
  const stop = onMemberChange((change) => told.push(change));
  await TokenService.setToken(signInOf('registered'));
  endEarlierLogIn();
  stop();
  expect([tokenInUse(), told]).toEqual([null, ['gone']]);
  // The token in use goes at once, but `endEarlierLogIn` does not wait for the storage to be
  // emptied, so the test has to.
  await waitFor(async () => expect(await storedToken()).toBeUndefined());
});

// Pairs each way with the three others: 4 × 3 = 12 pairs, each run in both orders of answering.
test.each(all.flatMap((first) => all.filter((way) => way !== first).map((second) => [first, second])))(
  'of a log-in by %s and a later one by %s only the later one signs in, whichever is answered first',
  async (first, second) => {
    for (const order of [
      [first, second],
      [second, first],
    ]) {
      const early = ways[first][0]();
      // From here on the early log-in is overtaken, even in the round where its answer comes
      // first.
      const late = ways[second][0]();
      for (const way of order) await answer(way);
      expect(await early).toMatchObject({ ok: false, problem: 'CANCEL_ERROR' });
      expect(await late).toMatchObject({ ok: true });
      expect(await storedToken()).toBe(ways[second][1]);
      // The second round uses the same paths, and would otherwise release the requests of the
      // first.
      waiting.clear();
    }
  },
);

test('a log-in that was given up for another one does not sign in, even if the other one is refused', async () => {
  const early = ways.email[0]();
  // Only its beginning matters: that alone gives up the early log-in, so the 401 does not bring it
  // back.
  void ways.social[0]();
  await answer('social', 401);
  await answer('email');
  expect(await early).toMatchObject({ problem: 'CANCEL_ERROR' });
  expect(await storedToken()).toBeUndefined();
});

test('a late answer to a log-in does not replace somebody who is signed in by now', async () => {
  void ways.email[0]();
  // No user is stored at this point, so this one counts as somebody new, which overtakes the
  // waiting log-in though no second one was sent.
  await TokenService.setToken(signInOf('stored'));
  await answer('email');
  expect(await storedToken()).toBe('stored');
});

test.each([
  ['somebody else', 'siti', ['replaced']],
  ['the same member', 'aisyah', []],
])(
  'when %s logs in after a refused sign-in, the screens hear of a new member only if it is one',
  async (_, uuid, expected) => {
    const told: string[] = [];
    const { token, user } = signInOf('one');
    // A user without a token is what a refused sign-in leaves behind. The next log-in is compared
    // with it by `uuid`: "siti" differs from "aisyah" and is told as "replaced", "aisyah" is not
    // told at all.
    await secureStorage.set('userObj', JSON.stringify({ ...user, uuid: 'aisyah' }));
    const stop = onMemberChange((change) => told.push(change));
    await TokenService.setToken({ token, user: { ...user, uuid } });
    stop();
    expect(told).toEqual(expected);
  },
);

test('the cookies of payment pages go when the member signs out, and when somebody else logs in', async () => {
  const cleared = () => calls.filter(({ name }) => name === 'clearCookies').length;
  const { token, user } = signInOf('one');
  await TokenService.setToken({ token, user });
  // Counted only now, because a log-in with no former user stored clears the cookies too.
  const atFirst = cleared();
  await TokenService.setToken({ token, user });
  expect(cleared()).toBe(atFirst);
  await TokenService.setToken({ token, user: { ...user, uuid: 'siti' } });
  expect(cleared()).toBe(atFirst + 1);
  await TokenService.clearToken();
  expect(cleared()).toBe(atFirst + 2);
});
