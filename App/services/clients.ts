import { APP_INFO } from 'App/base/appInfo';
import { type SettingName, settings } from 'App/base/settings';
import { createClient } from 'App/platform/http';
import type { Body, HttpClient, HttpResponse } from 'App/platform/http/types';
import type { CountryCode, ErrorBody } from './records';

export type Path = string | null;

/** What operations send through. A request without a usable path is answered as refused and never sent. */
export interface ServiceClient {
  setHeader: HttpClient['setHeader'];
  get<T, E = ErrorBody>(path: Path, query?: object): Promise<HttpResponse<T, E>>;
  delete<T = unknown, E = ErrorBody>(path: Path): Promise<HttpResponse<T, E>>;
  post<T = unknown, E = ErrorBody>(path: Path, body?: Body): Promise<HttpResponse<T, E>>;
  put<T = unknown, E = ErrorBody>(path: Path, body?: Body): Promise<HttpResponse<T, E>>;
  patch<T = unknown, E = ErrorBody>(path: Path, body?: Body): Promise<HttpResponse<T, E>>;
}

type Piece = string | number | null | undefined;

/**
 * Ids come from links and pushes: each stays one piece of the path, whatever it holds. Null when one is missing or
 * would lead to another address ("." and ".." do, even encoded).
 */
export function path(texts: TemplateStringsArray, ...pieces: Piece[]): Path {
  const written = pieces.map((piece) => encodeURIComponent(piece ?? ''));
  if (written.some((piece) => /^\.{0,2}$/.test(piece))) return null;
  return String.raw({ raw: texts }, ...written);
}

const NOT_SENT = { ok: false, status: null, data: null, problem: 'CLIENT_ERROR' } as const;

function serviceClient(client: HttpClient): ServiceClient {
  const send = async <T, E>(to: Path, request: (path: string) => Promise<HttpResponse<T, E>>) =>
    to === null ? NOT_SENT : request(to);
  return {
    setHeader: client.setHeader,
    get: (to, query) => send(to, (path) => client.get(path, query)),
    delete: (to) => send(to, (path) => client.delete(path)),
    post: (to, body) => send(to, (path) => client.post(path, body)),
    put: (to, body) => send(to, (path) => client.put(path, body)),
    patch: (to, body) => send(to, (path) => client.patch(path, body)),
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

export function setAttributionId(clients: Clients, id: string): void {
  for (const [name] of roles) clients[name].setHeader('x-appsflyer-id', id);
}
