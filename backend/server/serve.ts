import { jsonWithAddresses } from 'backend/base/json';
import { say } from 'backend/base/messages';
import { Refusal, refuse } from 'backend/base/refusal';
import { Content, Created, type Part, type Route } from 'backend/base/route';
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { TestWorld } from './world';

/** Marks requests that a test sends as another person: `world.received` holds only those of the app. */
export const ACTING = 'x-acting';

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** The path as routes spell it: without the query, and without a slash at the end. */
const pathOf = ({ url }: FastifyRequest) => url.replace(/\?.*$/s, '').replace(/(.)\/$/, '$1');

interface RequestBody {
  raw: Buffer;
  /** The JSON record, or the text fields of a form. */
  body: Record<string, unknown>;
  parts: Part[];
}

/** Reads a form twice at once: into its parts, and as the bytes that were sent. */
async function readForm(request: FastifyRequest): Promise<RequestBody> {
  const chunks: Buffer[] = [];
  request.raw.on('data', (chunk: Buffer) => chunks.push(chunk));
  const parts: Part[] = [];
  for await (const part of request.parts()) {
    const name = part.fieldname;
    if (part.type === 'field') parts.push({ name, text: String(part.value) });
    else
      parts.push({ name, file: { name: part.filename, type: part.mimetype, bytes: await part.toBuffer() } });
  }
  const fields = parts.flatMap((part) => ('text' in part ? [[part.name, part.text]] : []));
  return { raw: Buffer.concat(chunks), body: Object.fromEntries(fields), parts };
}

/** Drops fields such as "toString": they would hide the record's own method, and make `String(record)` throw. */
const withoutMethods = (key: string, value: unknown) => (key in Object.prototype ? undefined : value);

function readJson(raw: Buffer): RequestBody {
  if (raw.length === 0) return { raw, body: {}, parts: [] };
  try {
    const value: unknown = JSON.parse(raw.toString('utf8'), withoutMethods);
    const body = value && typeof value === 'object' ? (value as Record<string, unknown>) : {};
    return { raw, body, parts: [] };
  } catch {
    throw refuse(400, 'The body is not JSON');
  }
}

async function readBody(request: FastifyRequest): Promise<RequestBody> {
  if (request.isMultipart()) return readForm(request);
  return readJson(Buffer.isBuffer(request.body) ? request.body : Buffer.alloc(0));
}

/** Reads a request, and keeps it in `world.received` for tests. */
export async function receive(world: TestWorld, request: FastifyRequest) {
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
    if (body instanceof Created) return { status: 201, body: body.body };
    return { status: body === undefined ? 204 : 200, body };
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const { status, message, more } = error;
    return { status, body: { message: say(message, call.headers['accept-language']), ...more } };
  }
}

export async function serve(world: TestWorld, route: Route, request: FastifyRequest, reply: FastifyReply) {
  const received = await receive(world, request);
  const { method, path, headers } = received;
  const next = ACTING in headers ? undefined : world.takeNext(method, path, route.path);
  const origin = `${request.protocol}://${request.host}`;
  const country = headers['x-country-code'] === 'ID' ? 'ID' : 'MY';
  const params = request.params as Record<string, string>;

  const call = { ...received, world, params, origin, country } as const;
  const { status, body } = next?.dropped ? { status: 0 } : (next?.fixed ?? (await run(route, call)));
  if (next) await (next.held ?? wait(next.milliseconds));
  if (next?.dropped) {
    reply.hijack();
    // Half an answer: without any, browsers would send the request again by themselves.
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
