import { startServer, type TestServer } from 'App/base/testing/server';
import { type Api, create } from 'App/services/api';
import { routes } from './routes';

let server: TestServer;
let api: Api;

beforeAll(async () => {
  server = await startServer();
  api = create();
  jest.spyOn(console, 'warn').mockImplementation();
});
afterAll(() => server.stop());

/** Serves as an id, as a record that holds one under each name that paths are made with, and as a signal to stop. */
const ids = { id: 'it', uuid: 'it', bookingId: 'it', bookingInspectionId: 'it' };
const argument = Object.assign(new String('it'), { ...ids, addEventListener() {}, removeEventListener() {} });

const asked = routes.flatMap(({ operation, method, path }) =>
  operation && operation !== 'renewal' ? [[operation, `${method} ${path}`] as const] : [],
);

test.each(asked)('%s asks for %s', async (operation, route) => {
  server.seen.length = 0;
  await (api[operation] as (...given: unknown[]) => Promise<unknown>)(argument, argument);
  const [request] = server.seen;
  const path = request?.url.replace(/\/?(\?.*)?$/, '');
  expect(`${request?.method} ${path}`).toBe(route.replace(/:\w+/g, 'it'));
});
