import type { FastifyReply, FastifyRequest } from 'fastify';
import { jsonWithAddresses } from '../addresses';
import { say } from '../messages';
import { readBody } from './body';
import { Refusal } from './refusal';
import { Content, type Route } from './route';
import type { World } from './world';

/** Marks the requests by which a test acts as another person: they are not the app's. */
export const ACTING = 'x-acting';

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** As the routes spell it: without query and without a slash at the end. */
const pathOf = ({ url }: FastifyRequest) => url.replace(/\?.*$/s, '').replace(/(.)\/$/, '$1');

/** Reads a request and keeps it for the tests to look at. */
export async function receive(world: World, request: FastifyRequest) {
  const { method, headers } = request;
  const query = request.query as Record<string, string | undefined>;
  const received = { method, path: pathOf(request), query, headers, ...(await readBody(request)) };
  if (!(ACTING in headers)) world.received.push(received);
  return received;
}

async function run(
  route: Route,
  call: Parameters<Route['run']>[0],
): Promise<{ status: number; body?: unknown }> {
  try {
    const body = await route.run(call);
    return { status: body === undefined ? 204 : 200, body };
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const { status, message, more } = error;
    return { status, body: { message: say(message, call.headers['accept-language']), ...more } };
  }
}

export async function serve(world: World, route: Route, request: FastifyRequest, reply: FastifyReply) {
  const received = await receive(world, request);
  const { method, path, headers } = received;
  const next = ACTING in headers ? undefined : world.takeNext(method, path, route.path);
  const origin = `${request.protocol}://${request.host}`;
  const country = headers['x-country-code'] === 'ID' ? 'ID' : 'MY';
  const params = request.params as Record<string, string>;

  const call = { ...received, world, params, origin, country } as const;
  const { status, body } = next?.dropped ? { status: 0 } : (next?.fixed ?? (await run(route, call)));
  if (next) await wait(next.milliseconds);
  if (next?.dropped) {
    reply.hijack();
    // A browser that got no answer at all would send the request again by itself.
    reply.raw.writeHead(200, { 'content-length': '2' }).write('{', () => request.raw.socket.destroy());
    return reply;
  }
  reply.status(status);
  if (body === undefined) return reply.send();
  if (body instanceof Content) {
    return reply.header('cache-control', `max-age=${body.maxAge}`).type(body.type).send(body.content);
  }
  return reply.type('application/json; charset=utf-8').send(jsonWithAddresses(body, origin));
}
