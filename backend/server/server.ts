import type { AddressInfo } from 'node:net';
import readForms from '@fastify/multipart';
import serveFiles from '@fastify/static';
import fastify, { type FastifyInstance } from 'fastify';
import { actAs } from './actor';
import { compress } from './compress';
import { controlRoutes } from './controls';
import { keepSignIns } from './keepSignIns';
import { createProxy } from './proxy';
import { routes } from './routes';
import type { ScenarioName } from './scenarios';
import { receive, serve } from './serve';
import { openSockets } from './sockets';
import { TestWorld } from './world';

interface Options {
  /** 0 takes a free one. */
  port?: number;
  /** "0.0.0.0" lets phones on the same network in. */
  host?: string;
  scenario?: ScenarioName;
  /** A static web build to serve from the same address. */
  webFolder?: string;
  /** The address of the app's bundler, which answers whatever is no service. */
  appProxy?: string;
  /** Opens "/test" to everybody who can reach the server. */
  controls?: boolean;
  /** A file in which sign-ins outlast a restart. */
  signIns?: string;
}

const BODY_LIMIT = 64 * 1024 * 1024;

/** The first parts of all paths that the services answer, such as "core". All other paths belong to the app. */
const services = new Set(['socket.io', 'test', ...routes.map(({ path }) => path.split('/')[1])]);
const isService = (url = '') => services.has(url.split(/[/?]/)[1]);

/** Lets pages of any address call, with any headers: the app may be served from elsewhere than the services. */
function allowOtherOrigins(app: FastifyInstance): void {
  app.addHook('onRequest', async ({ method, headers }, reply) => {
    reply
      .header('access-control-allow-origin', headers.origin ?? '*')
      .header('vary', 'origin, accept-encoding');
    if (method !== 'OPTIONS') return;
    const asked = headers['access-control-request-headers'] ?? '*';
    reply.header('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
    reply.header('access-control-allow-headers', asked).header('access-control-max-age', '600');
    return reply.status(204).send();
  });
}

async function serveApp(
  app: FastifyInstance,
  world: TestWorld,
  { webFolder, appProxy }: Options,
): Promise<void> {
  if (appProxy) {
    const proxy = createProxy(appProxy);
    app.addHook('onRequest', async (request, reply) => {
      if (isService(request.url)) return;
      reply.hijack();
      proxy.web(request.raw, reply.raw);
    });
    app.server.on('upgrade', (request, socket, head) => {
      if (!isService(request.url)) proxy.socket(request, socket, head);
    });
  }
  if (webFolder) {
    const isHashed = (path: string) => /[.-][0-9a-f]{16,}\./.test(path);
    await app.register(serveFiles, {
      root: webFolder,
      preCompressed: true,
      cacheControl: false,
      setHeaders: (response, path) =>
        response.header('cache-control', isHashed(path) ? 'public, max-age=31536000, immutable' : 'no-cache'),
    });
  }
  app.setNotFoundHandler(async (request, reply) => {
    if (isService(request.url)) await receive(world, request);
    // A missing file must not be answered with a page: the browser would run it as a script.
    else if (webFolder && !/\.\w+$/.test(request.url.split('?')[0] ?? ''))
      return reply.sendFile('index.html');
    return reply.status(404).send({ message: 'Not found' });
  });
}

function addressOf({ server }: FastifyInstance): string {
  const { address, port } = server.address() as AddressInfo;
  return `http://${address}:${port}`;
}

/** Plays all of the operator's services on one address, with a world of its own. */
export async function startServer(options: Options = {}) {
  const { port = 0, host = '127.0.0.1', scenario = 'default', controls = false } = options;
  const app = fastify({
    bodyLimit: BODY_LIMIT,
    trustProxy: true,
    forceCloseConnections: true,
    routerOptions: { ignoreTrailingSlash: true },
  });
  const sockets = openSockets(app.server, () => world);
  const world: TestWorld = new TestWorld(
    { ...sockets, act: (member) => actAs(world, member, addressOf(app)) },
    scenario,
  );

  allowOtherOrigins(app);
  app.addHook('onSend', compress);
  app.removeAllContentTypeParsers();
  await app.register(readForms, { limits: { fileSize: BODY_LIMIT, fieldSize: BODY_LIMIT } });
  app.addContentTypeParser('*', { parseAs: 'buffer' }, async (_: unknown, raw: Buffer) => raw);
  app.setErrorHandler((error: Error & { statusCode?: number; status?: number }, request, reply) => {
    const status = error.status ?? error.statusCode ?? 500;
    if (status >= 500) console.error(`${request.method} ${request.url.split('?')[0]}:`, error);
    return reply.status(status).send({ message: error.message });
  });
  for (const route of [...routes, ...(controls ? controlRoutes(world) : [])]) {
    app.route({
      method: route.method,
      url: route.path,
      handler: (request, reply) => serve(world, route, request, reply),
    });
  }
  if (options.signIns) keepSignIns(app, world, options.signIns);
  await serveApp(app, world, options);
  await app.listen({ port, host });

  const close = async () => {
    await sockets.close();
    await app.close();
  };
  return { address: addressOf(app), world, close };
}
