import { APP_INFO } from 'App/base/appInfo';
import { type SettingName, settings } from 'App/base/settings';
import type { Shape } from 'App/base/shape';
import { createClient } from 'App/platform/http';
import type { Body, HttpClient, HttpResponse } from 'App/platform/http/types';
import { readAnswer } from './answer';
import type { CountryCode, ErrorBody } from './records';
import { sendAsMember } from './token';

export type Path = string | null;
type Answer<T> = Promise<HttpResponse<T, ErrorBody>>;

/**
 * The requests that operations are made of. Each names the shape of its answer or, where nobody reads the body, `unread`:
 * else an odd body would make a failure of something that has worked. A request without a usable path is not sent, and
 * answered as refused.
 */
export interface ServiceClient {
  setHeader: HttpClient['setHeader'];
  get<T>(answer: Shape<T>, path: Path, query?: object, signal?: AbortSignal): Answer<T>;
  delete<T>(answer: Shape<T>, path: Path, signal?: AbortSignal): Answer<T>;
  post<T>(answer: Shape<T>, path: Path, body?: Body, signal?: AbortSignal): Answer<T>;
  put<T>(answer: Shape<T>, path: Path, body?: Body, signal?: AbortSignal): Answer<T>;
  patch<T>(answer: Shape<T>, path: Path, body?: Body, signal?: AbortSignal): Answer<T>;
}

type Piece = string | number | null | undefined;

/** Answers with an empty text for what can't be encoded, such as half an emoji at the end of a text that was cut. */
function encodePiece(piece: Piece): string {
  try {
    return encodeURIComponent(piece ?? '');
  } catch {
    return '';
  }
}

/**
 * Builds a path from ids, which links and pushes may have filled with anything: each stays one piece of the path. Null when
 * one is missing, can't be encoded, or would lead to another address, as "." and ".." do even when they are encoded.
 */
export function path(texts: TemplateStringsArray, ...pieces: Piece[]): Path {
  const written = pieces.map(encodePiece);
  if (written.some((piece) => /^\.{0,2}$/.test(piece))) return null;
  return String.raw({ raw: texts }, ...written);
}

/** Told as "there is no such thing", so that nobody is asked to try again. */
const NOT_SENT = { ok: false, status: 404, data: {}, problem: 'CLIENT_ERROR' } as const;

function serviceClient(client: HttpClient): ServiceClient {
  const send = async <T>(
    shape: Shape<T>,
    to: Path,
    request: (path: string) => Promise<HttpResponse<unknown>>,
  ) => {
    if (to === null) return NOT_SENT;
    // A log-in that is refused is answered with 401 as well: that says nothing about the member's token.
    const answer = to.startsWith('auth/') ? request(to) : sendAsMember(() => request(to));
    return readAnswer(shape, await answer, to);
  };
  return {
    setHeader: client.setHeader,
    get: (shape, to, query, signal) => send(shape, to, (path) => client.get(path, query, signal)),
    delete: (shape, to, signal) => send(shape, to, (path) => client.delete(path, signal)),
    post: (shape, to, body, signal) => send(shape, to, (path) => client.post(path, body, signal)),
    put: (shape, to, body, signal) => send(shape, to, (path) => client.put(path, body, signal)),
    patch: (shape, to, body, signal) => send(shape, to, (path) => client.patch(path, body, signal)),
  };
}

export const sharedHeaders = {
  'Cache-Control': 'no-cache',
  'Content-Type': 'application/json',
  'X-App-Version': APP_INFO.VERSION,
  'X-App': 'korvi',
  'X-Country-Code': 'MY',
  'X-Platform': APP_INFO.PLATFORM_OS,
} as const;

interface Role {
  address: SettingName;
  below?: string;
  /** What the service is told about which app is asking. */
  app?: string;
  /** Only these services are told the member's country. The others always hear "MY". */
  servesCountries?: boolean;
}

const ROLES = {
  core: { address: 'API_URL', servesCountries: true },
  promo: { address: 'API_PROMO_URL', servesCountries: true },
  promoWheelMate: { address: 'API_PROMO_URL', app: 'wheelmate', servesCountries: true },
  insurance: { address: 'API_INSURANCE_URL' },
  vosk: { address: 'API_VOSK_URL' },
  car: { address: 'API_CAR_URL' },
  geofence: { address: 'API_GEOFENCE_URL' },
  locationStream: { address: 'API_LOCATION_STREAM_URL', below: '/v1' },
  media: { address: 'MEDIA_SERVICE_URL' },
  payment: { address: 'API_PAYMENT_URL', servesCountries: true },
  wallet: { address: 'API_WALLET_URL', servesCountries: true },
} satisfies Record<string, Role>;

export type Clients = Record<keyof typeof ROLES, ServiceClient>;

const roles = Object.entries(ROLES) as [keyof Clients, Role][];

export function createClients(): Clients {
  const clients = roles.map(([name, { address, below = '', app }]) => {
    const headers = { ...sharedHeaders, ...(app && { 'X-App': app }) };
    return [name, serviceClient(createClient({ baseAddress: settings[address] + below, headers }))];
  });
  return Object.fromEntries(clients);
}

/** Sends all further requests with the member's token or, with null, as a visitor's. */
export function setBearer(clients: Clients, token: string | null): void {
  const value = token && `Bearer ${token}`;
  for (const [name] of roles) clients[name].setHeader('Authorization', value);
}

export function setCountry(clients: Clients, code: CountryCode): void {
  for (const [name, { servesCountries }] of roles)
    if (servesCountries) clients[name].setHeader('X-Country-Code', code);
}

/** The language of the messages that the services write for people. */
export function setLanguage(clients: Clients, locale: string): void {
  for (const [name] of roles) clients[name].setHeader('Accept-Language', locale);
}

export function setAttributionId(clients: Clients, id: string): void {
  for (const [name] of roles) clients[name].setHeader('x-appsflyer-id', id);
}
