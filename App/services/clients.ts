import { APP_INFO } from 'App/base/appInfo';
import { type SettingName, settings } from 'App/base/settings';
import type { Shape } from 'App/base/shape';
import { createClient } from 'App/platform/http';
import type { Body, HttpClient, HttpResponse } from 'App/platform/http/types';
import { read } from './answer';
import type { CountryCode, ErrorBody } from './records';
import { asPresentMember } from './token';

export type Path = string | null;
type Answer<T> = Promise<HttpResponse<T, ErrorBody>>;

/**
 * What operations send through. Each names the shape of its answer, or `unread` where nobody reads the body: an odd one
 * must not make a failure of what has worked. A request without a usable path is answered as refused and never sent.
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

/** Half an emoji can't be written. */
function write(piece: Piece): string {
  try {
    return encodeURIComponent(piece ?? '');
  } catch {
    return '';
  }
}

/**
 * Ids come from links and pushes: each stays one piece of the path, whatever it holds. Null when one is missing, can't
 * be written, or would lead to another address ("." and ".." do, even encoded).
 */
export function path(texts: TemplateStringsArray, ...pieces: Piece[]): Path {
  const written = pieces.map(write);
  if (written.some((piece) => /^\.{0,2}$/.test(piece))) return null;
  return String.raw({ raw: texts }, ...written);
}

/** As the service answers for what it does not have: to try again would not help. */
const NOT_SENT = { ok: false, status: 404, data: {}, problem: 'CLIENT_ERROR' } as const;

function serviceClient(client: HttpClient): ServiceClient {
  const send = async <T>(
    shape: Shape<T>,
    to: Path,
    request: (path: string) => Promise<HttpResponse<unknown>>,
  ) => {
    if (to === null) return NOT_SENT;
    // There a 401 speaks of what was typed, not of the member.
    const answer = to.startsWith('auth/') ? request(to) : asPresentMember(() => request(to));
    return read(shape, await answer, to);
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
  /** The app that the service takes the request for. */
  app?: string;
  /** Others serve one country only and always hear "MY". */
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

/** Every request from now on is the member's or, with null, a guest's. */
export function setBearer(clients: Clients, token: string | null): void {
  const value = token && `Bearer ${token}`;
  for (const [name] of roles) clients[name].setHeader('Authorization', value);
}

export function setCountry(clients: Clients, code: CountryCode): void {
  for (const [name, { servesCountries }] of roles)
    if (servesCountries) clients[name].setHeader('X-Country-Code', code);
}

/** The services answer people in it. */
export function setLanguage(clients: Clients, locale: string): void {
  for (const [name] of roles) clients[name].setHeader('Accept-Language', locale);
}

export function setAttributionId(clients: Clients, id: string): void {
  for (const [name] of roles) clients[name].setHeader('x-appsflyer-id', id);
}
