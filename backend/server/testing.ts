import { startServer } from './server';

export const CLIENT = { clientId: 'korvi-local', clientSecret: 'local-secret' };
export const LOGIN = { ...CLIENT, email: 'aina@korvi.test', password: 'Korvi123!' };

export const bearer = (accessToken: string) => ({ authorization: `Bearer ${accessToken}` });

let server: Awaited<ReturnType<typeof startServer>>;

/** A back end for the tests of one file. Each test begins with fresh records. */
export function ownServer() {
  beforeAll(async () => {
    server = await startServer({ controls: true });
  });
  beforeEach(() => server.world.reset('default'));
  afterAll(() => server.close());
  return () => server;
}

/** `await send('POST /core/v1/otp', { phoneNumber })`, as the app does. */
export async function send(request: string, body?: object, headers: Record<string, string> = {}) {
  const [method, path] = request.split(' ');
  const answer = await fetch(`${server.address}${path}`, {
    method,
    headers: { ...(!(body instanceof FormData) && { 'content-type': 'application/json' }), ...headers },
    body: body instanceof FormData ? body : body && JSON.stringify(body),
  });
  const text = await answer.text();
  return { status: answer.status, body: text ? JSON.parse(text) : undefined };
}

export async function signIn(login: object = LOGIN) {
  const { body } = await send('POST /core/v1/auth/login', login);
  return body.token as { accessToken: string; refreshToken: string };
}

/** The headers of a member's phone, by the member's first name. */
export const headersOf = async (name: string) =>
  bearer((await signIn({ ...LOGIN, email: `${name}@korvi.test` })).accessToken);
