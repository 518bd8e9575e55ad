import { jobQueue } from 'App/base/jobQueue';
import { number, record, table, text } from 'App/base/shape';
import { sharedValue, useSharedValue } from 'App/base/sharedValue';
import { storedRecord } from 'App/base/storedRecord';
import { forgetFile, keepFile, keptFiles, releaseFile, rescuedPhoto, takePhoto } from 'App/platform/files';
import type { DeviceFile, PickedPhoto } from 'App/platform/files/types';
import type { HttpResponse } from 'App/platform/http/types';
import { storage } from 'App/platform/storage';
import { useEffect } from 'react';
import { preparePhoto } from './preparePhoto';
import { type ErrorBody, Media } from './records';
import { refusalOf } from './refusal';
import { ARRIVED_PHOTOS, CAMERA_OPEN_FOR } from './signInStore';

/**
 * A photo that the member has taken for something: a document, an inspection. It belongs to that, by a name like a path
 * ("kyc/MY/driver-license"), and not to the screen that took it, which may be left, reloaded or closed by the system.
 */
export interface Photo {
  /** Where it can be seen: on this device, and in the back end once it has arrived. */
  uri: string;
  /** Address of a small copy on this device, for thumbnails. */
  small?: string;
  /** What has to be sent, until it has arrived. */
  file?: DeviceFile;
  /** Its way to the back end, while it is under way. */
  sending?: { delivery: Promise<Delivery>; stop: AbortController };
  /** Why the service does not take it; empty when no reason was given. */
  refusal?: string;
  /** The back end's record of it, once it has arrived. */
  media?: Media;
  /** The device had no room for it: what it holds may be gone when the app is closed. */
  isUnstored?: boolean;
}

export type Delivery =
  | { kind: 'arrived' }
  /** The service does not take the photo, and would refuse it again. */
  | { kind: 'refused'; refusal: ErrorBody }
  /** The photo waits on the device or, where that had no room for it, in the open app. */
  | { kind: 'failed'; isUnstored?: boolean }
  /** Another photo has taken its place, or nobody waits for it any more. */
  | { kind: 'gone' };

/** All photos of the member, by their names. */
const photos = sharedValue<ReadonlyMap<string, Photo>>(new Map());

function setPhoto(name: string, photo: Photo | null): void {
  const next = new Map(photos.get());
  if (photo) next.set(name, photo);
  else next.delete(name);
  photos.set(next);
}

const queue = jobQueue();

/**
 * Changes what the device holds, one after the other: a photo that arrives at once must not be kept after it was
 * forgotten. Where the device keeps nothing, photos wait until the app is closed.
 */
const onDevice = (job: () => Promise<unknown>): Promise<unknown> => queue(job).catch(() => undefined);

const OpenCamera = record({ name: text, openedAt: number });

/**
 * Whether the camera has been opened, with a note, and has not answered yet. Some browsers never tell that it was closed without
 * a photo: there this stays true, which does no harm, as only phones read the note.
 */
let isNoted = false;

/**
 * Opens the camera for the photo of this name. Phones with little memory may close the app meanwhile: the photo is then there
 * when the app is opened again, as one that waits.
 */
export async function photograph(name: string, options?: { front?: boolean }): Promise<PickedPhoto | null> {
  // The second tap of a double tap gets no photo. It must not remove the note of the first.
  if (isNoted) return takePhoto(options);
  isNoted = true;
  storage.set(CAMERA_OPEN_FOR, JSON.stringify({ name, openedAt: Date.now() })).catch(console.warn);
  try {
    return await takePhoto(options);
  } finally {
    isNoted = false;
    storage.remove(CAMERA_OPEN_FOR).catch(console.warn);
  }
}

async function keepRescuedPhoto(): Promise<void> {
  const camera = await storedRecord(CAMERA_OPEN_FOR, OpenCamera);
  if (!camera) return;
  await storage.remove(CAMERA_OPEN_FOR);
  const photo = await rescuedPhoto(camera.openedAt);
  if (photo) await keepFile(camera.name, await preparePhoto(photo));
}

const isRead = sharedValue(false);
let reading: Promise<unknown> | undefined;

/** Settles when all photos that the device holds are known: until then there seem to be none. */
export function readPhotos(): Promise<unknown> {
  const add = (name: string, photo: Photo) => {
    if (!photos.get().has(name)) setPhoto(name, photo);
  };
  reading ??= onDevice(async () => {
    await keepRescuedPhoto().catch(console.warn);
    const arrived = (await storedRecord(ARRIVED_PHOTOS, table(Media))) ?? {};
    for (const [name, media] of Object.entries(arrived)) add(name, { uri: media.url, media });
    for (const { name, file } of await keptFiles()) add(name, { uri: file.uri, file });
  }).then(() => isRead.set(true));
  return reading;
}

function storeArrived(): void {
  // Read first: what is written below takes the place of all records on the device.
  void readPhotos();
  void onDevice(() => {
    const arrived = [...photos.get()].flatMap(([name, { media }]) => (media ? [[name, media]] : []));
    return storage.set(ARRIVED_PHOTOS, JSON.stringify(Object.fromEntries(arrived)));
  });
}

function forgetOnDevice(name: string, ...addresses: (string | undefined)[]): void {
  void onDevice(async () => {
    for (const address of addresses) if (address) releaseFile(address);
    await forgetFile(name);
  });
}

/** Forgets a photo that nobody needs any more. If it is being sent, the sending goes on, and nobody hears how it ends. */
export function discardPhoto(name: string): void {
  const photo = photos.get().get(name);
  if (!photo) return;
  setPhoto(name, null);
  forgetOnDevice(name, photo.file?.uri, photo.small);
  if (photo.media) storeArrived();
}

/** Takes the place of an earlier photo of the same name. */
export function keepPhoto(name: string, file: DeviceFile, small?: string): void {
  photos.get().get(name)?.sending?.stop.abort();
  discardPhoto(name);
  setPhoto(name, { uri: file.uri, small, file });
  void onDevice(() =>
    keepFile(name, file).catch(() => {
      const photo = photos.get().get(name);
      if (photo?.file === file) setPhoto(name, { ...photo, isUnstored: true });
    }),
  );
}

/** Answers with the back end's record of the photo, or with null when nobody will need it. */
type Upload = (file: DeviceFile, signal: AbortSignal) => Promise<HttpResponse<Media | null, ErrorBody>>;

/** Sends a photo that waits. Whoever asks while it is being sent hears of the same delivery. */
export function sendPhoto(name: string, upload: Upload): Promise<Delivery> {
  const photo = photos.get().get(name);
  if (!photo?.file) return Promise.resolve({ kind: 'gone' });
  if (photo.sending) return photo.sending.delivery;
  const { file, small, uri } = photo;
  const stop = new AbortController();

  const deliver = async (): Promise<Delivery> => {
    const answer = await upload(file, stop.signal);
    // Without reception this may end before the device has stored the photo. A member who reads that it waits, and closes
    // the app, would lose it.
    if (!answer.ok) await onDevice(async () => {});
    const { sending, isUnstored } = photos.get().get(name) ?? {};
    if (sending?.stop !== stop) return { kind: 'gone' };
    if (answer.ok && !answer.data) discardPhoto(name);
    if (answer.ok && answer.data) {
      setPhoto(name, { uri: answer.data.url, small, media: answer.data, isUnstored });
      storeArrived();
      forgetOnDevice(name, file.uri);
    }
    if (answer.ok) return { kind: 'arrived' };
    const refusal = refusalOf(answer);
    setPhoto(name, { uri, small, file, isUnstored, ...(refusal && { refusal: refusal.message ?? '' }) });
    if (refusal) return { kind: 'refused', refusal };
    // The sign-in has ended meanwhile: the photo waits for the member's return.
    return answer.problem === 'CANCEL_ERROR' ? { kind: 'gone' } : { kind: 'failed', isUnstored };
  };

  const delivery = deliver();
  setPhoto(name, { ...photo, refusal: undefined, sending: { delivery, stop } });
  return delivery;
}

type Photos = Readonly<Record<string, Photo | undefined>>;

/** The photos whose names begin with `start`, under the rest of their names. */
export const photosOf = (start: string): Photos =>
  Object.fromEntries(
    [...photos.get()]
      .filter(([name]) => name.startsWith(start))
      .map(([name, photo]) => [name.slice(start.length), photo]),
  );

/** Null for the moment until the photos on the device are known. */
export function usePhotos(start: string): Photos | null {
  useSharedValue(photos);
  useEffect(() => void readPhotos(), []);
  return useSharedValue(isRead) ? photosOf(start) : null;
}

/** After a sign-out: nothing of a member stays for the next one. */
export function forgetPhotos(): void {
  for (const [name, { sending }] of photos.get()) {
    sending?.stop.abort();
    discardPhoto(name);
  }
  void onDevice(async () => {
    for (const { name, file } of await keptFiles()) {
      discardPhoto(name);
      releaseFile(file.uri);
      await forgetFile(name);
    }
  });
}
