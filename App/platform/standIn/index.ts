import type { PermissionAnswer } from '../location/types';

/**
 * Plays what browsers don't have, such as pushes and permissions. It records every call, in order. Tests, the
 * developers' panel and the browser's console (`__calls`, `__device`, `__fire`) can set its answers and fire events.
 */
export interface Call {
  at: number;
  service: string;
  name: string;
  args: unknown[];
}

/** Answers that the stand-ins give. Set `window.__device = {…}` before the app loads, or change it later. */
export interface DeviceAnswers {
  platform: 'android' | 'ios';
  locationPermission: PermissionAnswer | 'ask';
  /** Answer to the permission dialog while `locationPermission` is "ask". */
  locationRequestAnswer: PermissionAnswer;
  locationServices: boolean;
  cameraAllowed: boolean;
  trackingAllowed: boolean;
  /** A position to use in place of the browser's own; null = no fix, 'error' = the fix fails. */
  position: { latitude: number; longitude: number } | null | 'error' | 'browser';
  huaweiServices: boolean;
  googleServices: boolean;
  /** Number of the error that the Huawei location kit fails with, if it should fail. */
  huaweiLocationError: number | null;
  carrierCountry: string | null;
  pushToken: string | null;
  appsFlyerId: string | null;
  update: { isMandatory: boolean; description?: string } | null;
  version: string | null;
}

const defaults: DeviceAnswers = {
  platform: 'android',
  locationPermission: 'granted',
  locationRequestAnswer: 'granted',
  locationServices: true,
  cameraAllowed: true,
  trackingAllowed: true,
  position: 'browser',
  huaweiServices: false,
  googleServices: true,
  huaweiLocationError: null,
  carrierCountry: null,
  pushToken: 'browser-push-token',
  appsFlyerId: 'browser-appsflyer-id',
  update: null,
  version: null,
};

type Listener = (data: unknown) => void;

interface StandInWindow {
  __calls?: Call[];
  __device?: Partial<DeviceAnswers>;
  __fire?: (event: string, data?: unknown) => void;
}

const shared = globalThis as StandInWindow;
const KEPT_CALLS = 500;

/** Answers set by hand outlive a reload of the page: some, like the platform, are read only once. */
const KEPT_ANSWERS = 'device-answers';

function keptAnswers(): Partial<DeviceAnswers> {
  try {
    return JSON.parse(sessionStorage.getItem(KEPT_ANSWERS) ?? '{}');
  } catch {
    return {};
  }
}

shared.__calls ??= [];
shared.__device ??= keptAnswers();
const device = shared.__device;
const listeners = new Map<string, Set<Listener>>();

export const calls: readonly Call[] = shared.__calls;

export function readAnswer<K extends keyof DeviceAnswers>(key: K): DeviceAnswers[K] {
  const given = device[key] as DeviceAnswers[K] | undefined;
  return given === undefined ? defaults[key] : given;
}

export function setAnswer<K extends keyof DeviceAnswers>(key: K, value: DeviceAnswers[K]): void {
  Object.assign(device, { [key]: value });
  try {
    sessionStorage.setItem(KEPT_ANSWERS, JSON.stringify(device));
  } catch {
    // A browser may refuse storage: the answer then lasts until the reload.
  }
}

export function recordCall(service: string, name: string, ...args: unknown[]): void {
  const kept = shared.__calls ?? [];
  kept.push({ at: Date.now(), service, name, args });
  if (kept.length > KEPT_CALLS) kept.shift();
  fire('call', kept.at(-1));
}

/** Listens to a fired event ("push.opened", "link", …). Returns the function that stops listening. */
export function listen<T>(event: string, listener: (data: T) => void): () => void {
  const known = listeners.get(event) ?? new Set<Listener>();
  listeners.set(event, known);
  const entry: Listener = (data) => listener(data as T);
  known.add(entry);
  return () => known.delete(entry);
}

export function fire(event: string, data?: unknown): void {
  for (const listener of [...(listeners.get(event) ?? [])]) listener(data);
}

shared.__fire = fire;
