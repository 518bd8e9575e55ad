/*
 * Checks when work on an inspection counts as lost. Each case puts notes into the device's storage
 * or holds a photo, then mounts the hook afresh and compares its settled answer.
 */
import { storage } from 'App/platform/storage';
import { OPEN_INSPECTIONS } from 'App/services/signInStore';
import { hold, letGo } from 'App/services/unsentPhotos';
import { act, renderHook } from '@testing-library/react';
import { useUnsentInspection } from './useUnsentInspection';

const untouched = { photos: {}, damages: [], condition: '', mileage: '', sent: '', isHandedIn: false };
const photos = { front: { uuid: 'a' } };

async function isAnythingLost(): Promise<boolean> {
  const { result } = renderHook(() => useUnsentInspection(true));
  // The stored notes arrive after the first render. This empty async step lets that read settle;
  // without it the notes would still count as absent.
  await act(async () => {});
  return result.current;
}

test.each<[string, object, boolean]>([
  ['none', {}, false],
  ['one that was only looked at', { '7/start': untouched }, false],
  ['one that was handed in', { '7/start': { ...untouched, photos, isHandedIn: true } }, false],
  ['one with photos', { '6/end': untouched, '7/start': { ...untouched, photos } }, true],
  ['one with a mileage', { '7/start': { ...untouched, mileage: '100' } }, true],
])('of the inspections on the device, %s', async (_, notes, isLost) => {
  await storage.set(OPEN_INSPECTIONS, JSON.stringify(notes));
  expect(await isAnythingLost()).toBe(isLost);
});

test('a photo that has not been sent is lost, too; one of another kind is no inspection', async () => {
  // The last case of the table leaves notes with a mileage behind, which alone would make the
  // first expectation below fail.
  await storage.remove(OPEN_INSPECTIONS);
  const photo = { uri: 'blob:a', type: 'image/jpeg', name: 'a.jpg' };
  hold('kyc/MY/selfie', photo);
  expect(await isAnythingLost()).toBe(false);
  hold('inspection/7/start/front', photo);
  expect(await isAnythingLost()).toBe(true);
  letGo('inspection/7/start/front');
});
