/*
 * Takes photos through their life: kept, sent, refused, replaced, forgotten at a sign-out and
 * found again after a restart. `mockDevice` and `localStorage` outlive a restart, while `start`
 * loads the module anew with nothing in memory. Tests read the memory through `licence` at once,
 * but work on the device is queued, so they wait before they look at that.
 */
import type { DeviceFile } from 'App/platform/files/types';
import type { HttpResponse } from 'App/platform/http/types';
import { renderHook, waitFor } from '@testing-library/react';
import * as React from 'react';
import type { ErrorBody, Media, User } from './records';
import { signInOf } from './testing/signIn';

/**
 * The prefix `mock` is what lets Jest's hoisted factory below refer to outer variables.
 */
const mockDevice = new Map<string, DeviceFile>();
let mockHasRoom = true;
jest.mock('App/platform/files', () => ({
  keepFile: async (name: string, file: DeviceFile) => {
    // Makes storing slower than the uploads in these tests, which answer without a timer.
    await new Promise((resolve) => setTimeout(resolve));
    if (!mockHasRoom) throw new Error('The device is full');
    mockDevice.set(name, file);
  },
  keptFiles: async () => [...mockDevice].map(([name, file]) => ({ name, file })),
  forgetFile: async (name: string) => mockDevice.delete(name),
  releaseFile: jest.fn(),
  resizePhoto: async (uri: string) => ({ uri, type: 'image/jpeg', name: 'a' }),
  // The first tap opens the camera. A second one meanwhile gets nothing.
  takePhoto: jest.fn(async () => null).mockReturnValueOnce(new Promise(() => undefined)),
  // Gives a photo whenever it is asked, so the stored note alone decides whether one is rescued.
  rescuedPhoto: async () => ({ path: 'blob:a', mime: 'image/jpeg', size: 1 }),
}));

type Answer = HttpResponse<Media | null, ErrorBody>;
const STORED = { id: 1, url: 'https://cdn.test/1.jpg' };
const TAKEN: Answer = { ok: true, status: 200, data: null, problem: null };
const RECORDED: Answer = { ...TAKEN, data: STORED };
const NO_ANSWER: Answer = { ok: false, status: null, data: null, problem: 'TIMEOUT_ERROR' };
/**
 * Leaves the file waiting like a timeout does, but is told as `gone` instead of `failed`.
 */
const SIGNED_OUT: Answer = { ...NO_ANSWER, problem: 'CANCEL_ERROR' };
const REFUSED: Answer = { ok: false, status: 422, data: { message: 'Too dark' }, problem: 'CLIENT_ERROR' };

const LICENCE = 'kyc/MY/driver-license';
const fileOf = (name: string): DeviceFile => ({ uri: `blob:${name}`, type: 'image/jpeg', name });

/** The app as it starts: the device keeps its files and records. */
function start() {
  jest.resetModules();
  // The reloaded module must share its React with `renderHook`, as hooks fail across two copies.
  // Unlike `mock`, `doMock` is not hoisted and may use the import.
  jest.doMock('react', () => React);
  return require('./photos') as typeof import('./photos');
}
let photos = start();
/**
 * Looks up `photos` at each call, so after a restart it asks the new module.
 */
const licence = () => photos.photosOf('kyc/MY/')['driver-license'];

async function restart() {
  // What is written last.
  await new Promise((resolve) => setTimeout(resolve, 20));
  photos = start();
  // Mounting the hook starts the reading of the device. Until that has settled it gives null, and
  // `licence` would find nothing.
  const { result } = renderHook(() => photos.usePhotos('kyc/'));
  await waitFor(() => expect(result.current).not.toBeNull());
}

beforeEach(() => {
  mockDevice.clear();
  localStorage.clear();
  photos = start();
});

const FILE = { file: fileOf('a') };

// Each row ends with the photo expected in memory and the one after a restart. A refusal is held
// in memory only, so the refused photo comes back as a plain waiting file.
test.each([
  ['that has arrived is gone', TAKEN, { kind: 'arrived' }, undefined, undefined],
  [
    'whose record is needed stays with it',
    RECORDED,
    { kind: 'arrived' },
    { uri: STORED.url, media: STORED },
    { media: STORED },
  ],
  ['without an answer waits', NO_ANSWER, { kind: 'failed' }, FILE, FILE],
  ['whose member was signed out waits without a word', SIGNED_OUT, { kind: 'gone' }, FILE, FILE],
  [
    'that the service refuses stays with the reason, until the app starts anew',
    REFUSED,
    { kind: 'refused', refusal: { message: 'Too dark' } },
    { ...FILE, refusal: 'Too dark' },
    FILE,
  ],
])('a photo %s', async (_, answer, delivery, left, leftAfterRestart) => {
  photos.keepPhoto(LICENCE, fileOf('a'));
  const upload = jest.fn(async () => answer);
  // The second call finds `sending` set and gets the same promise, so one upload serves both.
  const deliveries = [photos.sendPhoto(LICENCE, upload), photos.sendPhoto(LICENCE, upload)];
  expect(licence()?.sending).toBeDefined();
  expect(await Promise.all(deliveries)).toEqual([delivery, delivery]);
  expect(upload).toHaveBeenCalledTimes(1);
  const expectLeft = (photo?: object) =>
    photo ? expect(licence()).toMatchObject(photo) : expect(licence()).toBeUndefined();
  expectLeft(left);
  expect(licence()?.sending).toBeUndefined();
  await restart();
  expectLeft(leftAfterRestart);
  // Only files count here: the record of an arrived photo is stored apart from them.
  expect(mockDevice.size).toBe(leftAfterRestart === FILE ? 1 : 0);
});

test('a photo that did not get through is said to wait only once it would outlive the app', async () => {
  photos.keepPhoto(LICENCE, fileOf('a'));
  await photos.sendPhoto(LICENCE, async () => NO_ANSWER);
  // Holds without a wait because a failed `sendPhoto` lets the device queue finish before it
  // answers.
  expect([...mockDevice.keys()]).toEqual([LICENCE]);
});

test('a photo for which the device has no room is never said to be kept there', async () => {
  mockHasRoom = false;
  photos.keepPhoto(LICENCE, fileOf('a'));
  // The second round shows that `isUnstored` is carried over when a failed photo is put back to
  // wait.
  for (const _ of ['first', 'second']) {
    const delivery = await photos.sendPhoto(LICENCE, async () => NO_ANSWER);
    expect([delivery, licence()]).toMatchObject([{ kind: 'failed', isUnstored: true }, { isUnstored: true }]);
  }
  await photos.sendPhoto(LICENCE, async () => RECORDED);
  expect(licence()).toMatchObject({ media: STORED, isUnstored: true });
  // `beforeEach` leaves this flag alone, and the later tests need a device that stores.
  mockHasRoom = true;
});

test('a newer photo stops the earlier one and is not touched by its answer', async () => {
  photos.keepPhoto(LICENCE, fileOf('a'));
  let isStopped = () => false;
  // `sendPhoto` calls the upload before it returns, so `isStopped` already reads the real signal
  // when the newer photo comes.
  const first = photos.sendPhoto(LICENCE, async (_, signal) => {
    isStopped = () => signal.aborted;
    await null;
    return TAKEN;
  });
  photos.keepPhoto(LICENCE, fileOf('b'));
  expect(isStopped()).toBe(true);
  // The upload did succeed, but the photo now under this name does not hold its `stop`, so the
  // answer is dropped.
  expect(await first).toEqual({ kind: 'gone' });
  expect(licence()?.file?.name).toBe('b');
});

test('photos stay for the same member, and not for another one or after a sign-out', async () => {
  // Loaded after `start`, to get the copy that belongs to the reloaded modules.
  const { TokenService } = require('./token') as typeof import('./token');
  const signIn = (uuid: string) =>
    TokenService.setToken({ ...signInOf(uuid), user: { uuid, email: `${uuid}@example.com` } as User });
  // Memory and device must agree; the pause lets queued device work end first.
  const isKept = async () => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    return licence() !== undefined && mockDevice.size === 1;
  };
  await signIn('ana');
  photos.keepPhoto(LICENCE, fileOf('a'));
  await signIn('ana');
  expect(await isKept()).toBe(true);
  await signIn('siti');
  expect(await isKept()).toBe(false);
  photos.keepPhoto(LICENCE, fileOf('a'));
  expect(await isKept()).toBe(true);
  await TokenService.clearToken();
  expect(await isKept()).toBe(false);
  expect(mockDevice.size).toBe(0);

  await signIn('ana');
  photos.keepPhoto(LICENCE, fileOf('a'));
  const user = localStorage.getItem('userObj');
  // Browsers send this event to the other tabs only, so it is dispatched by hand to act as a
  // sign-out in another tab.
  window.dispatchEvent(new StorageEvent('storage', { key: 'userObj', oldValue: user, newValue: null }));
  expect(licence()).toBeUndefined();
});

test('the photo for which the system has closed the app waits at the next start', async () => {
  // Never settles, as when the system closes the app behind the camera, so its note stays stored.
  void photos.photograph(LICENCE);
  await photos.photograph(LICENCE);
  await restart();
  expect(licence()).toMatchObject(FILE);
  // The note was used up by the first restart: this time the photo comes from the kept files.
  await restart();
  expect(licence()).toMatchObject(FILE);
});
