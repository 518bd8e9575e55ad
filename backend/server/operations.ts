import type { HttpResponse } from 'App/platform/http/types';
import type { Api } from 'App/services/api';
import type { LoginResult } from 'App/services/records';

/** All that the app asks for. It renews a sign-in by itself, without an operation. */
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
