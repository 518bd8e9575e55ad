/*
 * Checks when notes and photos on the device count as an open inspection, and how long those that
 * were handed in are kept. Both tests go through the same steps as a guest: change notes, keep
 * photos, mark as handed in, then look at what is left.
 */
import { keepPhoto, photosOf } from 'App/services/photos';
import { act, renderHook } from '@testing-library/react';
import {
  changeNotes,
  hasOpenInspection,
  markHandedIn,
  notesOf,
  photosStart,
  useNotes,
} from './openInspections';

jest.mock('App/platform/files');

/**
 * The name is fixed, so there is one photo name for each inspection.
 */
const takePhoto = (inspection: string) =>
  keepPhoto(`${photosStart(inspection)}covers/1-00`, { uri: 'blob:a', type: 'image/jpeg', name: 'a.jpg' });

beforeAll(async () => {
  // A wizard that was open has read the notes.
  const { unmount } = renderHook(() => useNotes('7/start'));
  await act(async () => {});
  unmount();
});

test('a sign-out warns of notes and photos of an inspection that was not handed in, and of no others', async () => {
  keepPhoto('kyc/MY/selfie', { uri: 'blob:a', type: 'image/jpeg', name: 'a.jpg' });
  // This creates a row, but one with empty notes, which is nothing to lose.
  await changeNotes('1/start', { isHandedIn: false });
  expect(await hasOpenInspection()).toBe(false);
  await changeNotes('1/start', { mileage: '100' });
  expect(await hasOpenInspection()).toBe(true);
  takePhoto('1/start');
  await markHandedIn('1/start');
  expect(await hasOpenInspection()).toBe(false);
  // The return has no notes at all: a photo without a row is enough to count as open.
  takePhoto('1/end');
  expect(await hasOpenInspection()).toBe(true);
});

test('a guest whose host says no finds photos and notes, until the next inspection is handed in', async () => {
  const names = ['7/start', '7/end', '9/start'];
  for (const name of names) {
    await changeNotes(name, { mileage: '100' });
    takePhoto(name);
  }
  const left = () =>
    names.filter((name) => notesOf(name).mileage && Object.keys(photosOf(photosStart(name))).length > 0);
  await markHandedIn('7/start');
  // Nothing among these three had been handed in earlier, so nothing is dropped yet.
  expect(left()).toEqual(names);
  await markHandedIn('7/end');
  // Handing in "7/end" drops "7/start", which was already handed in, along with its photo.
  // "9/start" stays because it is still open.
  expect(left()).toEqual(['7/end', '9/start']);
});
