import type { HttpResponse } from 'App/platform/http/types';
import type { Api } from 'App/services/api';
import type { CountryCode, LoginResult } from 'App/services/records';
import type { IncomingHttpHeaders } from 'node:http';
import { refuse } from './refusal';
import { setting } from './settings';
import type { World } from './world';

export interface UploadedFile {
  name: string;
  type: string;
  bytes: Buffer;
}

/** One part of a form. */
export type Part = { name: string; text: string } | { name: string; file: UploadedFile };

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

/** All that the app asks for. Renewing a sign-in is no operation of its own there: the app's client does it unasked. */
interface Operations extends Api {
  renewal: () => Promise<HttpResponse<LoginResult>>;
}

type Asks = (...given: never[]) => Promise<unknown>;

export type Operation = {
  [Name in keyof Operations]: Operations[Name] extends Asks ? Name : never;
}[keyof Operations];

type Good = { ok: true; data: unknown } | { kind: 'ok'; data: unknown };

/** What the app reads in the answer. */
export type AnswerOf<Name extends Operation> = Extract<Awaited<ReturnType<Operations[Name]>>, Good>['data'];

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface Route {
  /** The app's operation that sends this request. */
  operation?: Operation;
  method: Method;
  path: string;
  run: (call: Call) => unknown;
}

type ParamName<Path extends string> = Path extends `${string}:${infer Rest}`
  ? Rest extends `${infer Name}/${infer After}`
    ? Name | ParamName<After>
    : Rest
  : never;

export type Handler<Path extends string, Answer, More = unknown> = (
  call: Call<Record<ParamName<Path>, string>> & More,
) => Answer;

/**
 * For pages, pictures and files, which no operation of the app asks for. What the handler returns is sent as JSON;
 * when it returns nothing, the answer is "204 No Content".
 */
export const open = <Path extends string>(
  method: Method,
  path: Path,
  handler: Handler<Path, unknown>,
): Route => ({ method, path, run: handler as Route['run'] });

/** Anybody may call it. The compiler checks that the handler returns what the app's operation reads. */
export const visitor = <Name extends Operation, Path extends string>(
  operation: Name,
  method: Method,
  path: Path,
  handler: Handler<Path, AnswerOf<Name>>,
): Route => ({ operation, ...open(method, path, handler) });

/** As `visitor`, but the body must carry the app's credentials. For members there is `member` of `person/signIns`. */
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

/** An answer that is no JSON, such as a page or a picture. */
export class Content {
  constructor(
    readonly type: string,
    readonly content: string | Buffer,
    /** How long a browser may keep it, in seconds. */
    readonly maxAge = 0,
  ) {}
}

/** For services that answer "201 Created" in place of "200 OK". */
export class Created {
  constructor(readonly body: unknown) {}
}

/** Routes that answer below another address, too: the wallet asks the same services as the rest of the app by other names. */
export const alsoBelow = (first: string, other: string, routes: Route[]): Route[] =>
  routes
    .filter(({ path }) => path.startsWith(`${first}/`))
    .map(({ method, path, run }) => ({ method, path: other + path.slice(first.length), run }));

/** A text as it may stand in a page. */
export const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
