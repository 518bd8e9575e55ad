/*
 * Checks how an inspection is handed in: which operation takes it, what is sent, and how often it
 * is sent when answers get lost. Notes, photos, alerts and the service are mocked, while
 * `sendOrLook` and the choice of photos by kind run as they are. The last table pairs an answer to
 * the sending with an answer to reading the booking, and expects one outcome from the two.
 */
import { inspectionName, notesOf } from 'App/domain/inspection/openInspections';
import { showAlert } from 'App/platform/alert';
import { api } from 'App/services/api';
import { type Photo, photosOf } from 'App/services/photos';
import type { Booking, BookingInspection } from 'App/services/records';
import { handIn, OPERATIONS, roadOf, submissionOf } from './handIn';

jest.mock('App/domain/inspection/openInspections');
jest.mock('App/services/api', () => ({ api: { inspectionWithAddon: jest.fn(), getBooking: jest.fn() } }));
jest.mock('App/services/photos');
jest.mock('App/platform/alert');

type Trip = Partial<Pick<Booking, 'meta' | 'deliveryAddress'>>;

// Either a driver or a delivery address is enough for the direct road. The delivery add-on alone
// is not: without an address the booking stays on the dispatch road.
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
])('which operation takes the inspections of a booking with %s', (_, booking, start, end) => {
  expect(OPERATIONS.start[roadOf(booking)]).toBe(start);
  expect(OPERATIONS.end[roadOf(booking)]).toBe(end);
});

const media = (id: number) => ({ id, url: `https://cdn.test/${id}.jpg`, bucket: 'photos' });
const arrived = (id: number): Photo => ({ uri: '', media: media(id) });
/**
 * The covers are listed out of order on purpose: 10-00, 10-01 and 20-00 must come out as media 1,
 * 2 and 3.
 */
const photos = {
  'covers/20-00': arrived(3),
  'covers/10-01': arrived(2),
  'covers/10-00': arrived(1),
  'left/15-00': arrived(4),
  'odometer/30-00': arrived(5),
  'return/40-00': arrived(6),
};
const bonnet = { slug: 'bonnet', side: 'front' as const, label: 'Bonnet' };
const notes = { damages: [bonnet], condition: 'Wet', mileage: '012345', isHandedIn: false };
const HERE = { lat: 3.139, lng: 101.6869 };
/**
 * GeoJSON puts the longitude first, so `HERE` turns round: 101.6869 comes before 3.139.
 */
const shared = {
  mileage: '012345',
  condition: 'Wet',
  bookingId: 7,
  location: { type: 'Point', coordinates: [101.6869, 3.139] },
};

test('a pick-up and a return are sent with their own photos, in the order in which they were taken', () => {
  expect(submissionOf('start', 7, notes, photos, HERE)).toEqual({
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
  // The same notes and photos give a return without `damages` and without the pick-up's covers and
  // sides. The odometer photo belongs to both, and a kind without photos is sent as an empty list.
  expect(submissionOf('end', 7, notes, photos, HERE)).toEqual({
    ...shared,
    media: { return: [media(6)], odometer: [media(5)], highlights: [] },
  });
});

/**
 * Serves as a lost answer to the sending and to the reading of the booking alike.
 */
const LOST = { ok: false, status: null, problem: 'TIMEOUT_ERROR', data: null };
const answer = (data: object) => ({ ok: true, status: 200, problem: null, data });
const booking = (...states: BookingInspection['status'][]) =>
  answer({ id: 7, bookingInspection: states.map((status) => ({ type: 'start', status })) });

// After the name come `isRepeated`, the answer to the sending, the booking as read, the outcome
// and the number of sendings. With `isRepeated` the booking is read first: a pending inspection
// there means 0 sendings, an empty list means 1.
test.each<[string, boolean, sent: object, found: object, outcome: string, sendings: number]>([
  ['its answer comes', false, booking('pending'), LOST, 'done', 1],
  ['its answer is lost, but it waits for the host', false, LOST, booking('rejected', 'pending'), 'done', 1],
  ['its answer is lost, but the host has agreed', false, LOST, booking('accepted'), 'done', 1],
  ['it has not arrived', false, LOST, booking('rejected'), 'failed', 1],
  ['nobody knows', false, LOST, LOST, 'failed', 1],
  ['the one before had arrived', true, booking('pending'), booking('pending'), 'done', 0],
  ['the one before had not arrived', true, booking('pending'), booking(), 'done', 1],
])('an inspection is handed in: %s', async (_, isRepeated, sent, found, outcome, sendings) => {
  jest.useFakeTimers();
  jest.mocked(inspectionName).mockReturnValue('7/start');
  jest.mocked(notesOf).mockReturnValue(notes);
  jest.mocked(photosOf).mockReturnValue(photos);
  // A booking with only an id takes the dispatch road, so this is the operation that a pick-up
  // calls.
  const send = jest.mocked<() => Promise<unknown>>(api.inspectionWithAddon as never);
  send.mockReset().mockResolvedValue(sent);
  jest.mocked<() => Promise<unknown>>(api.getBooking as never).mockResolvedValue(found);
  jest.mocked(showAlert).mockReset();
  // Not awaited yet: the fake clock has to run first, or a wait inside would never end.
  const result = handIn({ id: 7 } as Booking, 'start', HERE, isRepeated);
  await jest.runAllTimersAsync();
  expect((await result).kind).toBe(outcome);
  // The alert belongs to the case with 0 sendings, where the booking showed the inspection before
  // anything was sent.
  expect(send).toHaveBeenCalledTimes(sendings);
  // What the guest has changed since is not part of it.
  expect(showAlert).toHaveBeenCalledTimes(sendings === 0 ? 1 : 0);
});
