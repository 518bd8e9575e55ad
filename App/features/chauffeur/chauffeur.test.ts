/*
 * Checks the rules of the chauffeur feature that work without a screen: start times, trip points,
 * address names, the booking list, labels, amounts and tracking. The functions under test take the
 * present time as an argument where they need it, so fixed times give the same results on any day.
 * Small builders make the records, with only the fields the rules look at.
 */
import { local } from 'App/base/time';
import type { WheelMateAddress, WheelMateBooking } from 'App/services/records/chauffeur';
import { bookingAddress } from './driverBooking';
import { readLine } from './mapLines';
import { isTodayClosed, moveToDay, releaseStart, startAtStep, stepOfStart } from './startRules';
import { ringgit, statusLabel } from './tripRules';
import { addPage, arrangeBookings } from './useDriverBookings';
import { addUpdate, NOT_SET_OUT } from './useTracking';
import { placeOwn, placePoint } from './useTripPoints';

/** A time in Kuala Lumpur. */
const at = (text: string) => local(`${text}:00+08:00`);
/**
 * Compares times as text to the minute, so a failing test shows a readable date.
 */
const shown = (time: ReturnType<typeof at>) => time.format('YYYY-MM-DD HH:mm');

// Steps are ten minutes long, counted from midnight. With now at 15:47 the earliest start is
// 16:47: step 100 is 16:40 and moves there, step 101 is 16:50 and stays, and step 3 is 00:30, long
// past.
test.each([
  ['an hour or less ahead, it moves', 100, '2026-04-30 16:47'],
  ['more than an hour ahead, it stays', 101, '2026-04-30 16:50'],
  ['in the past, it moves', 3, '2026-04-30 16:47'],
])('a start that is released today: %s', (_, step, expected) => {
  const now = at('2026-04-30T15:47');
  expect(shown(releaseStart(now.add(1, 'hour'), step, now))).toBe(expected);
});

test('a start keeps its time on another day, in a longer month too, and today begins an hour from now', () => {
  const now = at('2026-04-30T09:10');
  // April has no 31st, so changing the day before the month would run over into May 1 and then go
  // wrong. The next line covers the way from a 31st into a shorter month.
  expect(shown(moveToDay(at('2026-04-30T14:30'), '2026-05-31', now))).toBe('2026-05-31 14:30');
  expect(shown(moveToDay(at('2026-05-31T14:30'), '2026-06-01', now))).toBe('2026-06-01 14:30');
  // Moving to today does not keep 14:30, though it is still ahead: the start becomes 09:10 plus
  // one hour.
  expect(shown(moveToDay(at('2026-05-31T14:30'), '2026-04-30', now))).toBe('2026-04-30 10:10');
  expect(shown(startAtStep(at('2026-05-31T14:30'), 143))).toBe('2026-05-31 23:50');
  // 16:47 is 1007 minutes, or 100.7 steps, and gives 101; 16:30 is exactly 99. For closing, 20:00
  // itself is still open and 20:05 is not.
  expect([stepOfStart(at('2026-04-30T16:47')), stepOfStart(at('2026-04-30T16:30'))]).toEqual([101, 99]);
  expect([isTodayClosed(at('2026-04-30T20:00')), isTodayClosed(at('2026-04-30T20:05'))]).toEqual([
    false,
    true,
  ]);
});

/**
 * All addresses share one position, so only `geofenceID` can make two of them differ in area.
 */
const address = (name: string, geofenceID: number): WheelMateAddress => ({
  name,
  geofenceID,
  geo: { type: 'Point', coordinates: [101, 3] },
});

test('a point in another area takes away the one at the other end', () => {
  const points = { pickup: address('KLCC', 1), dropoff: address('Bangsar', 1) };
  // The point placed last wins: a dropoff in area 2 removes the pickup in area 1. In the same
  // area, as on the next line, the other end stays.
  expect(placePoint(points, 'dropoff', address('Gurney', 2))).toEqual({ dropoff: address('Gurney', 2) });
  expect(placePoint(points, 'pickup', address('Subang', 1))).toMatchObject({ dropoff: { name: 'Bangsar' } });
  const { dropoff } = points;
  // The device's own position is weaker than a chosen point: in another area it is not used and
  // the dropoff stays. In the same area it becomes the pickup.
  expect(placeOwn({ dropoff }, address('Gurney', 2))).toEqual({ dropoff });
  expect(placeOwn({ dropoff }, points.pickup)).toEqual(points);
});

test('the dispatch service gets an address by its own names, and nothing else', () => {
  const { geo, ...rest } = address('KLCC', 1);
  const state = { stateRegionProvince: 'Selangor', region: 'KL' };
  // `id` and `geofenceID` must vanish, while the empty `notes` must stay. In `state` the region
  // comes last, so KL wins; the record further down has the reverse order and gives Selangor.
  const sent = bookingAddress({
    ...rest,
    id: 7,
    geo,
    ...state,
    addressLine1: 'Jalan Ampang',
    notes: '',
  } as never);
  expect(sent).toEqual({ name: 'KLCC', geo, region: 'KL', addressLine_1: 'Jalan Ampang', notes: '' });
  expect(bookingAddress({ geo, region: 'KL', stateRegionProvince: 'Selangor' } as never).region).toBe(
    'Selangor',
  );
});

/**
 * A fixed moment for the tests below. The first two tests have a `now` of their own that hides
 * this one.
 */
const now = Date.parse('2026-04-30T10:00:00Z');
/**
 * `startsIn` counts hours from `now`, and each booking lasts two. So -1 is under way with an hour
 * left, and -9 ended seven hours ago.
 */
const booking = (id: number, startsIn: number, status = 'accepted') =>
  ({
    id,
    status,
    bookingStartAt: new Date(now + startsIn * 3_600_000).toISOString(),
    bookingEndAt: new Date(now + (startsIn + 2) * 3_600_000).toISOString(),
  }) as WheelMateBooking;

test('the booking under way stands above the others, and the last page ends the list', () => {
  // Ten rows, of which only id 2 has begun; the others start one to ten hours ahead. A page of ten
  // leaves a next page to ask for.
  const rows = Array.from({ length: 10 }, (_, id) => booking(id, id === 2 ? -1 : id + 1));
  const first = addPage({ rows: [], next: 1 }, 1, rows);
  const { active, others } = arrangeBookings(first.rows, 'accepted', now);
  expect([active?.id, others.length, first.next]).toEqual([2, 9, 2]);
  // Id 9 comes twice, as when rows shift between two requests, and is kept once: 10 + 2 - 1 = 11.
  // Two rows don't fill a page, so the list ends.
  const second = addPage(first, 2, [booking(9, 10), booking(10, 11)]);
  expect([second.rows.length, second.next]).toEqual([11, null]);
  // With none under way, past bookings run from the latest start to the earliest.
  const past = arrangeBookings([booking(1, -50), booking(2, -9)], 'cancelled', now);
  expect(past.others.map(({ id }) => id)).toEqual([2, 1]);
});

// A booking that starts at this very moment still reads as upcoming, and a status the app doesn't
// know gets a label of its own.
test.each([
  ['wm_status_active', booking(1, -1)],
  ['wm_status_upcoming', booking(1, 0)],
  ['wm_status_cancelled', booking(1, -1, 'cancelled')],
  ['wm_status_unknown', booking(1, -1, 'lost')],
])('a booking reads %s', (label, row) => {
  expect(statusLabel(row, now)).toBe(label);
});

test('amounts have no decimals, or two', () => {
  expect([45, 45.5, 45.25].map(ringgit)).toEqual(['RM45', 'RM45.50', 'RM45.25']);
});

const LINE = '_p~iF~ps|U_ulLnnqC_mqNvxq`@';

test('a driver is followed along the way, and what an update leaves out stays', () => {
  const way = [
    { latitude: 38.5, longitude: -120.2 },
    { latitude: 40.7, longitude: -120.95 },
    { latitude: 43.252, longitude: -126.453 },
  ];
  expect(readLine(LINE)).toEqual(way);
  // Builds just the parts of a directions answer that the update reads: the line and the legs.
  const route = (legs: object[]) => ({ routes: [{ overview_polyline: { points: LINE }, legs }] });
  const location = { latitude: 3, longitude: 101 };
  const first = addUpdate(NOT_SET_OUT, { direction: route([{ duration: { text: '5 mins' } }]), location });
  expect(first).toEqual({ isUnderWay: true, way, arrival: '5 mins', driver: location });
  // Neither the missing leg nor the missing location may wipe the arrival time and driver known
  // before.
  expect(addUpdate(first, { direction: route([]) })).toEqual(first);
  expect(addUpdate(first, {})).toEqual(first);
});
