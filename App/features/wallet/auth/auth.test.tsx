import { startServer, type TestServer } from 'App/base/testing/server';
import { decipher, encipher } from 'App/platform/cipher';
import { act, render, waitFor } from '@testing-library/react';
import { AuthModuleProvider, type AuthModuleValue, useAuthModule } from './';
import { isEmail } from './inputRules';

const HOUR = 3_600_000;
const USER = { uuid: 'aina', email: 'aina@korvi.test' };
const PASSPHRASE = 'passphrase';

let server: TestServer;
let module: AuthModuleValue | undefined;

beforeAll(async () => {
  server = await startServer();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});
afterAll(() => server.stop());
beforeEach(() => {
  localStorage.clear();
  server.seen.length = 0;
});

function Reader() {
  module = useAuthModule();
  return null;
}

const tokenFor = (hours: number, accessToken = 'stored') => ({
  tokenType: 'Bearer',
  accessToken,
  refreshToken: 'again',
  expiresIn: new Date(Date.now() + hours * HOUR).toISOString(),
});

/** Mounts the module on a device that holds this sign-in. */
async function mount(hoursLeft?: number): Promise<AuthModuleValue> {
  if (hoursLeft) {
    localStorage.setItem('@AUTH/TOKEN', JSON.stringify(tokenFor(hoursLeft)));
    localStorage.setItem('@USER/DATA', JSON.stringify(USER));
  }
  const service = { address: `${server.address}/v1`, passphrase: PASSPHRASE };
  const credentials = { clientId: 'default', clientSecret: 'secret' };
  render(
    <AuthModuleProvider settings={{ staging: service, production: service, credentials }} id="alone">
      <Reader />
    </AuthModuleProvider>,
  );
  await waitFor(() => expect(module?.isLoading).toBe(false));
  return module as AuthModuleValue;
}

test.each([
  [23, ['/v1/auth/refresh-token'], 'renewed'],
  [49, [], 'stored'],
])('a stored sign-in with %d hours left comes back', async (hours, asked, accessToken) => {
  server.answers = () => ({ body: { token: tokenFor(900, 'renewed'), user: USER } });
  const { state, login } = await mount(hours);
  expect(server.seen.map(({ url }) => url)).toEqual(asked);
  expect(state).toMatchObject({ token: { accessToken }, user: USER });
  expect(await login('aina@korvi.test', 'secret')).toBeUndefined();
  expect(server.seen).toHaveLength(asked.length);
});

test('a log-in is kept until the log-out, and a failure is told in order', async () => {
  const { login, requestOtp, register } = await mount();
  const told: string[] = [];
  const listeners = [1, 2].map(
    (number) =>
      ({ message }: Error) =>
        void told.push(`${number} ${message}`),
  );
  await requestOtp('0123', ...listeners);
  expect([told, server.seen]).toEqual([['1 Invalid phone number.', '2 Invalid phone number.'], []]);
  server.answers = () => ({ body: { token: tokenFor(900), user: USER } });
  // A sign-up must be answered with 201.
  await act(() => register({ firstName: 'Aina', lastName: 'Yusof' } as never, ...listeners));
  expect([told.length, localStorage.getItem('@AUTH/TOKEN')]).toEqual([4, null]);

  await act(() => login('aina@korvi.test', 'secret'));
  expect(JSON.parse(server.seen.at(-1)?.body ?? '')).toMatchObject({
    clientId: 'default',
    password: 'secret',
  });
  expect(module?.state.user).toMatchObject(USER);
  await act(async () => module?.logout());
  expect([module?.state.token, module?.state.user, localStorage.getItem('@USER/DATA')]).toEqual([
    null,
    null,
    null,
  ]);
});

test('a check is enciphered both ways', async () => {
  const { healthCheck } = await mount();
  const answerWith = async (passphrase: string) => {
    const data = await encipher('{"well":true}', passphrase);
    server.answers = () => ({ body: { data } });
    return healthCheck({ question: 1 });
  };
  expect(await answerWith(PASSPHRASE)).toEqual({ well: true });
  const { data } = JSON.parse(server.seen.at(-1)?.body ?? '');
  expect(JSON.parse(await decipher(data, PASSPHRASE))).toMatchObject({ clientId: 'default', question: 1 });
  expect(await answerWith('another')).toBeNull();
});

test('e-mail addresses', () => {
  const good = ['a.b+c@d-e.my', '"a b"@korvi.test', 'a@[10.0.0.1]'];
  const bad = ['a..b@korvi.test', 'a@korvi', 'a b@korvi.test', 'a@b.c'];
  expect([...good, ...bad].filter(isEmail)).toEqual(good);
});
