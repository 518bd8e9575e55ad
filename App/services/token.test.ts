import { startServer, type TestServer } from 'App/base/testing/server';
import { secureStorage, storage } from 'App/platform/storage';
import { waitFor } from '@testing-library/dom';
import { type Api, create } from './api';
import { signInOf } from './testing/signIn';
import { TokenService } from './token';

/** The timer of a lost request would hold the test run for its whole 15 seconds. */
jest.mock('App/platform/http', () => {
  const { createClient } = jest.requireActual('App/platform/http');
  return { createClient: (options: object) => createClient({ ...options, timeout: 500 }) };
});

let server: TestServer;
let api: Api;

const renewals = () => server.seen.filter(({ url }) => url === '/core/v1/auth/refresh-token/');
const askThrice = () => Promise.all([1, 2, 3].map(() => TokenService.getValidToken()));
const KEYS = ['tokenObj', 'userObj', '@AUTH/TOKEN', '@USER/DATA'];
const stored = () => Promise.all(KEYS.map((key) => secureStorage.get(key)));

async function bearer() {
  await api.refreshPromo();
  return server.seen.at(-1)?.headers.authorization;
}

/** The app starts on a device that holds a sign-in with so many days left. */
async function startWith(daysLeft: number) {
  const { token, user } = signInOf('old', daysLeft);
  await secureStorage.set('tokenObj', JSON.stringify(token));
  await secureStorage.set('userObj', JSON.stringify(user));
  api = create();
}

beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());
beforeEach(async () => {
  await TokenService.clearToken();
  server.seen.length = 0;
  server.answers = () => ({ body: signInOf('new') });
});

test('a token with eleven days left serves as it is', async () => {
  await startWith(11);
  expect(await askThrice()).toEqual(['old', 'old', 'old']);
  expect(renewals()).toEqual([]);
  expect(await bearer()).toBe('Bearer old');
});

test('with nine days left it is renewed once for all who ask', async () => {
  await startWith(9);
  expect(await askThrice()).toEqual(['new', 'new', 'new']);
  expect(await bearer()).toBe('Bearer new');
  expect(await TokenService.getValidToken()).toBe('new');
  expect(renewals()).toHaveLength(1);
  expect(JSON.parse(renewals()[0]?.body ?? '')).toMatchObject({
    email: 'aisyah@example.com',
    refreshToken: 'refresh-old',
    clientId: 'korvi-local',
  });
});

test('a refusal makes a guest of the member and leaves the stored sign-in for the next start', async () => {
  server.answers = () => ({ status: 401 });
  await startWith(9);
  expect(await TokenService.getValidToken()).toBeNull();
  expect(await bearer()).toBeUndefined();
  expect((await stored())[0]).toContain('old');
});

describe('without an answer', () => {
  const networkIsBack = () => {
    server.seen.length = 0;
    server.answers = () => ({ body: signInOf('new') });
    window.dispatchEvent(new Event('online'));
  };

  beforeEach(() => {
    jest.spyOn(console, 'error').mockImplementation();
    server.answers = () => null;
  });
  afterEach(() => jest.restoreAllMocks());

  test('the token serves until it ends and is renewed when the network is back', async () => {
    await startWith(9);
    expect(await TokenService.getValidToken()).toBe('old');
    networkIsBack();
    await waitFor(async () => expect((await stored())[0]).toContain('new'));
    expect(renewals()).toHaveLength(1);
  });

  test('a token that has ended makes a guest, who stays one', async () => {
    await startWith(-1);
    expect(await TokenService.getValidToken()).toBeNull();
    networkIsBack();
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(renewals()).toEqual([]);
  });
});

test('a sign-out during a renewal is final', async () => {
  let answer = () => {};
  const asked = new Promise<void>((arrived) => {
    server.answers = () =>
      new Promise((resolve) => {
        answer = () => resolve({ body: signInOf('new') });
        arrived();
      });
  });
  await startWith(9);
  const token = TokenService.getValidToken();
  await asked;
  await TokenService.clearToken();
  answer();
  expect(await token).toBeNull();
  server.answers = () => ({});
  expect(await bearer()).toBeUndefined();
  expect(await stored()).toEqual([null, null, null, null]);
});

test('a sign-out right after a sign-in leaves nothing on the device', async () => {
  TokenService.setToken(signInOf('short'));
  await storage.set('@userConsents', 'agreed');
  await TokenService.clearToken();
  expect(await stored()).toEqual([null, null, null, null]);
  expect(await storage.get('@userConsents')).toBeNull();
});
