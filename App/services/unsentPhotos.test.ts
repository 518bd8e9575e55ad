/*
 * Tests how photos wait, are sent and are forgotten, with a map in place of the device's files.
 * `start` loads the module afresh, which empties its memory but not the map, and so plays a
 * restart of the app. Most checks look at both sides: `waiting` reads the memory, which changes at
 * once, while the map follows later through the module's queue of jobs.
 */
import type { DeviceFile } from 'App/platform/files/types';
import type { HttpResponse } from 'App/platform/http/types';
import { renderHook, waitFor } from '@testing-library/react';
import * as React from 'react';
import type { ErrorBody, User } from './records';
import { signInOf } from './testing/signIn';

/**
 * Jest lets a mock factory use outside variables only if their names begin with "mock".
 */
const mockDevice = new Map<string, DeviceFile>();
jest.mock('App/platform/files', () => ({
  keepFile: async (name: string, file: DeviceFile) => mockDevice.set(name, file),
  keptFiles: async () => [...mockDevice].map(([name, file]) => ({ name, file })),
  forgetFile: async (name: string) => mockDevice.delete(name),
  releaseFile: jest.fn(),
}));

type Answer = HttpResponse<unknown, ErrorBody>;
const OK: Answer = { ok: true, status: 200, data: null, problem: null };
const NO_ANSWER: Answer = { ok: false, status: null, data: null, problem: 'TIMEOUT_ERROR' };
const OVERTAKEN: Answer = { ...NO_ANSWER, problem: 'CANCEL_ERROR' };
const REFUSED: Answer = { ok: false, status: 422, data: { message: 'Too dark' }, problem: 'CLIENT_ERROR' };

const LICENCE = 'kyc/MY/driver-license';
const photo = (name: string): DeviceFile => ({ uri: `blob:${name}`, type: 'image/jpeg', name });

/** The app as it starts: the device keeps its files. */
function start() {
  jest.resetModules();
  // Resetting the modules would also give the photos a second React, whose hooks fail under the
  // renderer imported above. So the same one is handed in again.
  jest.doMock('react', () => React);
  return require('./unsentPhotos') as typeof import('./unsentPhotos');
}
let unsent = start();
const waiting = () => unsent.unsentOf('kyc/MY/')['driver-license'];

beforeEach(() => {
  mockDevice.clear();
  unsent = start();
});

test.each([
  ['one that arrives is gone', OK, 'arrived', undefined],
  ['one that gets no answer waits', NO_ANSWER, 'failed', 'a'],
  ['one whose member was signed out waits without a word', OVERTAKEN, 'gone', 'a'],
  ['one that the service refuses would be refused again', REFUSED, 'refused', undefined],
])('%s', async (_, answer, kind, left) => {
  unsent.hold(LICENCE, photo('a'));
  const send = jest.fn(async () => answer);
  // The second call comes while the first is on its way: it gets the same delivery and its `send`
  // is not used, hence one call in all.
  const deliveries = [unsent.sendUnsent(LICENCE, send), unsent.sendUnsent(LICENCE, send)];
  expect(waiting()?.isSending).toBe(true);
  for (const delivery of deliveries) expect(await delivery).toMatchObject({ kind });
  expect(send).toHaveBeenCalledTimes(1);
  expect(waiting()?.name).toBe(left);
  await waitFor(() => expect(mockDevice.get(LICENCE)?.name).toBe(left));
});

test('a newer photo stops the earlier one and is not touched by its answer', async () => {
  unsent.hold(LICENCE, photo('a'));
  let isStopped = () => false;
  const first = unsent.sendUnsent(LICENCE, async (_, signal) => {
    isStopped = () => signal.aborted;
    await null;
    return OK;
  });
  // Aborts the first sending and removes its entry from `underWay`. When its OK comes in,
  // `deliver` no longer finds its own controller there, answers "gone" and leaves photo "b" alone.
  unsent.hold(LICENCE, photo('b'));
  expect(isStopped()).toBe(true);
  expect(await first).toEqual({ kind: 'gone' });
  expect(waiting()).toMatchObject({ name: 'b', isSending: false });
});

test('what waits is there after a restart', async () => {
  unsent.hold(LICENCE, photo('a'));
  // The file is written by a queued job, so a restart before this point could find an empty
  // device.
  await waitFor(() => expect(mockDevice.size).toBe(1));
  unsent = start();
  // Subscribing is what makes the new module read the device.
  renderHook(() => unsent.useUnsent('kyc/'));
  await waitFor(() => expect(waiting()?.name).toBe('a'));
});

test('it stays for the same member, and not for another one or after a sign-out', async () => {
  // Required after `start`, so that it shares its modules with `unsent`. A copy loaded earlier
  // would sign members in and out without these photos hearing of it.
  const { TokenService } = require('./token') as typeof import('./token');
  const signIn = (uuid: string) =>
    TokenService.setToken({ ...signInOf(uuid), user: { uuid, email: `${uuid}@example.com` } as User });
  const isKept = async () => {
    // Leaves time for the queued device jobs, since a photo that should go may still be in the map
    // right after the sign-in.
    await new Promise((resolve) => setTimeout(resolve, 20));
    return waiting() !== undefined && mockDevice.size === 1;
  };
  await signIn('ana');
  unsent.hold(LICENCE, photo('a'));
  await signIn('ana');
  expect(await isKept()).toBe(true);
  await signIn('siti');
  expect(await isKept()).toBe(false);
  unsent.hold(LICENCE, photo('a'));
  expect(await isKept()).toBe(true);
  await TokenService.clearToken();
  expect(await isKept()).toBe(false);
  expect(mockDevice.size).toBe(0);

  await signIn('ana');
  unsent.hold(LICENCE, photo('a'));
  const user = localStorage.getItem('userObj');
  // Another tab's sign-out. The photo has to leave the memory while the event is handled, so the
  // check does not wait.
  window.dispatchEvent(new StorageEvent('storage', { key: 'userObj', oldValue: user, newValue: null }));
  expect(waiting()).toBeUndefined();
});
