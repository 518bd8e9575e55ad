/*
 * Checks what useAdditions tells a guest whose inspection was sent before the app started again.
 * The stored notes and the kept files are set up once, then each row mounts the hook for a booking
 * of its own, so that no row changes the notes of another. The answer comes from comparing notes,
 * waiting photos and the trip's state.
 */
import { storage } from 'App/platform/storage';
import type { Booking } from 'App/services/records';
import { OPEN_INSPECTIONS } from 'App/services/signInStore';
import { act, renderHook } from '@testing-library/react';
import type { InspectionNotes } from './notes';
import { textOf } from './submission';
import { useAdditions } from './useAdditions';

const mockKept: string[] = [];
/**
 * Jest lifts jest.mock above the imports and lets its factory use outer names only if they begin
 * with mock.
 */
const mockPause = () => new Promise((done) => setTimeout(done, 20));
jest.mock('App/platform/files', () => ({
  keptFiles: () =>
    mockPause().then(() =>
      mockKept.map((name) => ({ name, file: { uri: 'blob:1', type: 'image/png', name } })),
    ),
}));

const notes: InspectionNotes = {
  ...{ photos: { 'left/1-00': { id: 1, url: '/1' } }, damages: [], condition: '', mileage: '45210' },
  ...{ sent: '', refusals: 0, isHandedIn: false },
};
const withAnother = { ...notes, photos: { ...notes.photos, 'left/1-01': { id: 2, url: '/2' } } };
/**
 * `sent` is the text of what went out, while the photos stay those of `notes`. With `withAnother`,
 * two were sent and one is held: a photo taken back.
 */
const held = (sent: InspectionNotes) => ({ ...notes, sent: textOf('start', sent) });
const inspections = {
  ...{ '6/start': held(notes), '7/start': held(notes) },
  ...{ '8/start': held(withAnother), '9/start': held(withAnother) },
};
const waiting = { status: 'waiting_for_inspection' };
const agreed = { status: 'active', bookingStartAt: '2026-12-01T02:00:00Z' };

beforeAll(() => {
  mockKept.push('inspection/6/start/left/1-01', 'inspection/7/start/left/1-01');
  return storage.set(OPEN_INSPECTIONS, JSON.stringify(inspections));
});

test.each<[string, number, object, ReturnType<typeof useAdditions>, boolean]>([
  ['a photo that still waits on the device is open', 6, waiting, 'open', false],
  ['one that waits when the host has agreed is for a report', 7, agreed, 'unsent', false],
  ['a photo taken back is open', 8, waiting, 'open', false],
  ['one taken back is no news when the host has agreed', 9, agreed, undefined, true],
])('after a new start %s', async (_, id, trip, additions, isHandedIn) => {
  const { result } = renderHook(() => useAdditions({ id, ...trip } as Booking));
  // The first pause covers the delay of the kept files, the second leaves time for `settle` to
  // store `isHandedIn`.
  await act(mockPause);
  await act(mockPause);
  expect(result.current).toBe(additions);
  const stored = JSON.parse((await storage.get(OPEN_INSPECTIONS)) ?? '');
  expect(stored[`${id}/start`].isHandedIn).toBe(isHandedIn);
});
