import type { CountryCode } from 'App/services/records';
import type { IncomingHttpHeaders } from 'node:http';
import type { Member } from '../member';
import type { Kind } from '../messages';
import { memberOf } from '../tokens';
import type { Part } from './body';
import type { AnswerOf, Operation } from './operations';
import { refuse } from './refusal';
import { setting } from './settings';
import type { World } from './world';

type ParamName<Path extends string> = Path extends `${string}:${infer Rest}`
  ? Rest extends `${infer Name}/${infer After}`
    ? Name | ParamName<After>
    : Rest
  : never;

export interface Call<Params = Record<string, string>> {
  world: World;
  path: string;
  params: Params;
  query: Record<string, string | undefined>;
  /** The JSON record, or the text fields of a form. */
  body: Record<string, unknown>;
  /** The parts of a form in order, files included. */
  parts: Part[];
  headers: IncomingHttpHeaders;
  country: CountryCode;
  /** The address under which the caller reaches this server. */
  origin: string;
}

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface Route {
  /** The one of the app that asks for it. */
  operation?: Operation;
  method: Method;
  path: string;
  run: (call: Call) => unknown;
}

type Handler<Path extends string, Answer, More = unknown> = (
  call: Call<Record<ParamName<Path>, string>> & More,
) => Answer;

/** What no operation of the app asks for: pages, pictures, files. A handler's result is sent as JSON, nothing as 204. */
export const open = <Path extends string>(
  method: Method,
  path: Path,
  handler: Handler<Path, unknown>,
): Route => ({ method, path, run: handler as Route['run'] });

/** Names the operation that asks: what the handler returns has to be what the app reads. Anybody may call it. */
export const visitor = <Name extends Operation, Path extends string>(
  operation: Name,
  method: Method,
  path: Path,
  handler: Handler<Path, AnswerOf<Name>>,
): Route => ({ operation, ...open(method, path, handler) });

/** As `visitor`; the body must carry the app's own credentials. */
export const client = <Name extends Operation, Path extends string>(
  operation: Name,
  method: Method,
  path: Path,
  handler: Handler<Path, AnswerOf<Name>>,
): Route => ({
  operation,
  ...open(method, path, (call) => {
    const { clientId, clientSecret } = call.body;
    if (clientId !== setting('CLIENT_ID') || clientSecret !== setting('CLIENT_SECRET')) {
      throw refuse(401, 'Unknown client');
    }
    return handler(call);
  }),
});

/** Who is signed in on the calling phone or browser. */
export function callerOf({ world, headers }: Pick<Call, 'world' | 'headers'>): Member {
  const [, token = ''] = /^Bearer (.+)$/.exec(headers.authorization ?? '') ?? [];
  const me = memberOf(world, token);
  if (!me) throw refuse(401, 'Sign in first');
  return me;
}

/** As `visitor`, but only a signed-in member may call it; `me` is that member. */
export const member = <Name extends Operation, Path extends string>(
  operation: Name,
  method: Method,
  path: Path,
  handler: Handler<Path, AnswerOf<Name>, { me: Member }>,
): Route => ({
  operation,
  ...open(method, path, (call) => handler({ ...call, me: callerOf(call) })),
});

/** A text that the request must carry. */
export function text(body: Record<string, unknown>, field: string): string {
  const value = body[field];
  if (typeof value === 'string' && value.trim()) return value;
  throw refuse(422, 'Something is missing', { errors: [field] });
}

const LONGEST = 255;

/** What people write for each other, perhaps nothing: no longer than the app's own fields. */
export function shortText(body: Record<string, unknown>, field: string): string {
  const value = body[field];
  if (typeof value !== 'string') return '';
  if (value.length <= LONGEST) return value;
  throw refuse(422, 'This text is too long', { errors: [field] });
}

/** The record that was asked for, or "404 Not Found". */
export function found<T>(record: T | null | undefined, what: Kind): T {
  if (record === null || record === undefined) throw refuse(404, `${what} not found`);
  return record;
}

/** An answer that is no JSON, such as a page or a picture. */
export class Content {
  constructor(
    readonly type: string,
    readonly content: string | Buffer,
    /** How long a browser may keep it, in seconds. */
    readonly maxAge = 0,
  ) {}
}

/** A text as it may stand in a page. */
export const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
