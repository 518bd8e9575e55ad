/*
 * Checks that a photo still being prepared when its member's session ends is kept only if the same
 * member signs in again.
 */
import type { DeviceFile } from 'App/platform/files/types';
import { photosOf } from 'App/services/photos';
import { preparePhoto } from 'App/services/preparePhoto';
import { endRefusedSignIn, signOut } from 'App/services/session';
import { signInOf } from 'App/services/testing/signIn';
import { TokenService } from 'App/services/token';
import { act, renderHook } from '@testing-library/react';
import { useDocumentPhotos } from './useDocumentPhotos';

jest.mock('App/platform/files');
jest.mock('App/services/preparePhoto');

const signIn = (uuid: string) => {
  const { token, user } = signInOf(uuid);
  return TokenService.setToken({ token, user: { ...user, uuid } });
};

test.each([
  ['signs out', signOut, 'siti', false],
  ['is asked to log in again, and does', endRefusedSignIn, 'ana', true],
  ['is asked to log in again, but somebody else does', endRefusedSignIn, 'siti', false],
])('a photo is still being prepared when its member %s', async (_, end, next, isKept) => {
  // Holds the promise's resolve function, so that the test decides when preparation ends.
  let finish = (_file: DeviceFile) => {};
  jest.mocked(preparePhoto).mockReturnValue(new Promise((resolve) => (finish = resolve)));
  await signIn('ana');
  const { result, unmount } = renderHook(() => useDocumentPhotos('profile'));
  // Not awaited here: keepDocument has to hang in preparePhoto while the session changes.
  const keeping = result.current.keepDocument('driver-license', {
    path: 'blob:1',
    mime: 'image/png',
    size: 1,
  });
  await act(async () => void (await end()));
  // The pending call outlives the screen, so its check of the owner has to work after unmounting.
  unmount();
  await signIn(next);
  // Only now does keepDocument go on and compare the member present with the one who opened the
  // hook.
  finish({ uri: 'blob:1', type: 'image/png', name: '1.png' });
  expect(await keeping).toBe(isKept);
  // Photos are stored under country and document type; MY is the hook's default country.
  expect(Object.keys(photosOf('kyc/MY/'))).toEqual(isKept ? ['driver-license'] : []);
  await signOut();
});
