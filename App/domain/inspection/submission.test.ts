/*
 * Checks the path of an inspection from notes to outcome: which operation takes it, what its body
 * holds, what the booking later says of it, and what becomes a report if something was added after
 * sending. The functions under test work on plain values, so the cases pass in literal notes and
 * bookings.
 */
import type { Booking } from 'App/services/records';
import { lateReport } from './lateReport';
import type { InspectionNotes } from './notes';
import { fateOf, OPERATIONS, pendingOf, roadOf, submissionOf } from './submission';

// Only a type is imported from the notes here, so an empty module will do.
jest.mock('./notes', () => ({}));

type Trip = Partial<Pick<Booking, 'meta' | 'deliveryAddress'>>;

// Only the driver add-on or an address leads to the direct road, where both ends share one
// operation. The delivery add-on by itself changes nothing.
test.each<[string, Trip, string, string]>([
  ['no add-on', {}, 'inspectionWithAddon', 'returnCarInspectionWithAddon'],
  [
    'a delivery without an address',
    { meta: { bookingAddon: { slug: 'with-delivery' } } },
    'inspectionWithAddon',
    'returnCarInspectionWithAddon',
  ],
  ['a driver', { meta: { bookingAddon: { slug: 'with-driver' } } }, 'inspection', 'inspection'],
  ['an address alone', { deliveryAddress: { name: 'Home' } }, 'inspection', 'inspection'],
])('with %s', (_, booking, start, end) => {
  expect(OPERATIONS.start[roadOf(booking)]).toBe(start);
  expect(OPERATIONS.end[roadOf(booking)]).toBe(end);
});

const media = (id: number) => ({ id, url: `https://cdn.test/${id}.jpg`, bucket: 'photos' });
const bonnet = { slug: 'bonnet', side: 'front' as const, label: 'Bonnet' };
/**
 * The covers stand here in the reverse of their name order. Sorted by name, 10-00, 10-01 and 20-00
 * give the ids 1, 2 and 3 that the body must show.
 */
const notes: InspectionNotes = {
  photos: {
    'covers/20-00': media(3),
    'covers/10-01': media(2),
    'covers/10-00': media(1),
    'left/15-00': media(4),
    'odometer/30-00': media(5),
    'return/40-00': media(6),
  },
  damages: [bonnet],
  condition: 'Wet',
  mileage: '012345',
  sent: '',
  refusals: 0,
  isHandedIn: false,
};
const HERE = { lat: 3.139, lng: 101.6869 };
/**
 * Longitude comes first in the coordinates, the other way round from `HERE`.
 */
const shared = {
  mileage: '012345',
  condition: 'Wet',
  bookingId: 7,
  location: { type: 'Point', coordinates: [101.6869, 3.139] },
};

test('the body of a pick-up and of a return, photos as they were taken', () => {
  expect(submissionOf('start', 7, notes, HERE)).toEqual({
    ...shared,
    damages: [bonnet],
    media: {
      covers: [media(1), media(2), media(3)],
      back: [],
      front: [],
      left: [media(4)],
      right: [],
      odometer: [media(5)],
    },
  });
  // A return leaves out the damages even though the notes have one, and a kind without photos is
  // still sent as an empty list.
  expect(submissionOf('end', 7, notes, HERE)).toEqual({
    ...shared,
    media: { return: [media(6)], odometer: [media(5)], highlights: [] },
  });
});

const inspection = (type: 'start' | 'end', status: 'pending' | 'accepted' | 'rejected') => ({
  id: 42,
  type,
  status,
  inspectionMedia: [],
  damages: [],
});

/**
 * The start time alone settles the pick-up as agreed, without any inspection in the list.
 */
const began = { bookingStartAt: '2026-01-03T01:00:00Z' };

test.each([
  ['nothing', {}, 'unknown', 'unknown'],
  ['one that waits', { bookingInspection: [inspection('start', 'pending')] }, 'waiting', 'unknown'],
  [
    'one that the host refused',
    { bookingInspection: [inspection('start', 'rejected')] },
    'refused',
    'unknown',
  ],
  ['a trip under way', began, 'agreed', 'unknown'],
  [
    'a return that waits',
    { ...began, bookingInspection: [inspection('end', 'pending')] },
    'agreed',
    'waiting',
  ],
  ['both', { ...began, bookingEndAt: '2026-01-05T10:00:00Z' }, 'agreed', 'agreed'],
])('of a booking with %s', (_, booking, start, end) => {
  // With 0 known refusals, a single rejected inspection is already news.
  const now = { id: 7, ...booking };
  expect([fateOf(now, 0, 'start'), fateOf(now, 0, 'end')]).toEqual([start, end]);
});

test('a refusal that the guest knows of says nothing about the next inspection', () => {
  const known = { id: 7, bookingInspection: [inspection('start', 'rejected')] };
  // One refusal is in the list and one is known: 1 is not greater than 1, so the fate stays open.
  expect(fateOf(known, 1, 'start')).toBe('unknown');
});

test('what the host has agreed to without it becomes a report', () => {
  // The whole notes serve as the sent text here, which is enough because the report only searches
  // it for the JSON of each part.
  const sent = { ...notes, sent: JSON.stringify(notes) };
  // The line break in the label has to become a space, as the report gives each damage a line of
  // its own.
  const rim = { slug: 'left-rim-front', side: 'left' as const, label: 'Rim\n(front)' };
  const added = {
    ...sent,
    photos: { ...notes.photos, 'left/50-00': media(7) },
    damages: [bonnet, rim],
    condition: 'Wet, and a "scratch"',
  };
  // The bonnet, the mileage and photos 1 to 6 are found in the sent text and drop out. The longer
  // condition, the rim and photo 7 are not, so they make up the report.
  expect(lateReport('start', added)).toMatchObject({
    words: 'Wet, and a "scratch"\nRim (front) (left)',
    media: [media(7)],
  });
});

test('the host is shown the inspection that waits, not an earlier one', () => {
  const waiting = { ...inspection('start', 'pending'), id: 43 };
  // `toBe` asks for the very object from the list, not for an equal one.
  expect(pendingOf({ id: 7, bookingInspection: [inspection('start', 'rejected'), waiting] })).toBe(waiting);
  expect(pendingOf({ id: 7 })).toBeUndefined();
});
