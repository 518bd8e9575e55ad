import { type SettingName, settings } from 'App/base/settings';
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';

interface Request {
  method?: string;
  url: string;
  headers: IncomingHttpHeaders;
  body: string;
}

/** Null drops the connection, as a lost network does. */
type Answer = { status?: number; body?: unknown } | null;

/**
 * Starts a real server, and makes the app send all its requests there. `seen` holds them. Until `answers` is set, each
 * request is answered with an empty record.
 */
export async function startServer() {
  const seen: Request[] = [];
  const state = { answers: (_request: Request): Answer | Promise<Answer> => ({}) };

  const server = createServer(async (request, response) => {
    const { method, headers, url = '' } = request;
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('access-control-allow-headers', headers['access-control-request-headers'] ?? '');
    response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
    if (method === 'OPTIONS') return response.end();
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk);
    const kept = { method, url, headers, body: Buffer.concat(chunks).toString() };
    seen.push(kept);
    const answer = await state.answers(kept);
    if (!answer) return response.destroy();
    const { status = 200, body = {} } = answer;
    response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(body));
  });

  await new Promise<void>((resolve) => server.listen(0, resolve));
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;
  for (const name of Object.keys(settings) as SettingName[])
    settings[name] = settings[name].replace(location.origin, address);

  const stop = () => {
    server.closeAllConnections();
    server.close();
  };
  return Object.assign(state, { address, seen, stop });
}

export type TestServer = Awaited<ReturnType<typeof startServer>>;
