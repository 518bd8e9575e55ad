import { forgetFile, keepFile, keptFiles, releaseFile } from 'App/platform/files';
import type { DeviceFile } from 'App/platform/files/types';
import type { HttpResponse } from 'App/platform/http/types';
import { useSyncExternalStore } from 'react';
import type { ErrorBody } from './records';
import { refusalOf } from './refusal';

/**
 * Photos that were taken and have not arrived yet. Each belongs to what it is for, named like a path
 * ("kyc/MY/driver-license"), and not to the screen that took it: that may be left, reloaded or closed by the system.
 */
export interface UnsentPhoto extends DeviceFile {
  isSending: boolean;
}

export type Delivery =
  | { kind: 'arrived' }
  /** The service's own no. The photo is let go: it would be refused again. */
  | { kind: 'refused'; refusal: ErrorBody }
  /** The photo still waits. */
  | { kind: 'failed' }
  /** Another photo has taken its place, or nobody waits for it any more. */
  | { kind: 'gone' };

let photos: ReadonlyMap<string, UnsentPhoto> = new Map();
const listeners = new Set<() => void>();
const underWay = new Map<string, { delivery: Promise<Delivery>; stop: AbortController }>();

function change(subject: string, photo: UnsentPhoto | null): void {
  const next = new Map(photos);
  if (photo) next.set(subject, photo);
  else next.delete(subject);
  photos = next;
  for (const listener of listeners) listener();
}

let lastJob: Promise<unknown> = Promise.resolve();

/**
 * On the device one after the other: a photo that arrives at once must not be kept after it was forgotten. Where the
 * device keeps nothing, photos wait until the app is closed.
 */
function inOrder(job: () => Promise<unknown>): Promise<unknown> {
  lastJob = lastJob.then(job).catch(() => undefined);
  return lastJob;
}

const restore = () =>
  inOrder(async () => {
    for (const { name, file } of await keptFiles())
      if (!photos.has(name)) change(name, { ...file, isSending: false });
  });

let restored: Promise<unknown> | undefined;

/** Settles when it is known what the device holds: until then nothing seems to wait. */
export const unsentAreRead = (): Promise<unknown> => {
  restored ??= restore();
  return restored;
};

function subscribe(listener: () => void): () => void {
  void unsentAreRead();
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** It has arrived, or is not wanted any more. What is on its way may go on. */
export function letGo(subject: string): void {
  const photo = photos.get(subject);
  if (!photo) return;
  underWay.delete(subject);
  change(subject, null);
  inOrder(async () => {
    releaseFile(photo.uri);
    await forgetFile(subject);
  });
}

/** Takes the place of an earlier photo of the same subject. */
export function hold(subject: string, file: DeviceFile): void {
  underWay.get(subject)?.stop.abort();
  letGo(subject);
  change(subject, { ...file, isSending: false });
  inOrder(() => keepFile(subject, file));
}

/** Sends the photo that waits. Whoever asks while it is on its way hears of the same delivery. */
export function sendUnsent(
  subject: string,
  send: (file: DeviceFile, signal: AbortSignal) => Promise<HttpResponse<unknown, ErrorBody>>,
): Promise<Delivery> {
  const photo = photos.get(subject);
  if (!photo) return Promise.resolve({ kind: 'gone' });

  const deliver = async (stop: AbortController): Promise<Delivery> => {
    const answer = await send(photo, stop.signal);
    if (underWay.get(subject)?.stop !== stop) return { kind: 'gone' };
    underWay.delete(subject);
    const refusal = refusalOf(answer);
    if (answer.ok || refusal) letGo(subject);
    else change(subject, { ...photo, isSending: false });
    if (refusal) return { kind: 'refused', refusal };
    // The sign-in has ended meanwhile: the photo waits for the member's return.
    if (answer.problem === 'CANCEL_ERROR') return { kind: 'gone' };
    return { kind: answer.ok ? 'arrived' : 'failed' };
  };

  const known = underWay.get(subject);
  if (known) return known.delivery;
  const stop = new AbortController();
  const delivery = deliver(stop);
  underWay.set(subject, { delivery, stop });
  change(subject, { ...photo, isSending: true });
  return delivery;
}

/** What waits for subjects that begin so, by the rest of their names. */
export const unsentOf = (start: string): Readonly<Record<string, UnsentPhoto | undefined>> =>
  Object.fromEntries(
    [...photos]
      .filter(([subject]) => subject.startsWith(start))
      .map(([subject, photo]) => [subject.slice(start.length), photo]),
  );

export function useUnsent(start: string): ReturnType<typeof unsentOf> {
  useSyncExternalStore(subscribe, () => photos);
  return unsentOf(start);
}

/** Nothing of a member stays for the next one. */
export function forgetUnsent(): void {
  for (const { stop } of underWay.values()) stop.abort();
  for (const subject of photos.keys()) letGo(subject);
  inOrder(async () => {
    for (const { name, file } of await keptFiles()) {
      letGo(name);
      releaseFile(file.uri);
      await forgetFile(name);
    }
  });
}
