/*
 * Checks the rules that decide what a guest sees of their bookings: the tab, the tag, the next
 * inspection, the places of hand-over and the ways of a refund. Nothing is rendered and no request
 * is made; the functions get small made-up bookings and their results are compared. Most tests are
 * tables in which a row holds the input followed by the expected result.
 */
import type { Booking } from 'App/services/records';
import { bookingsByTab, firstTab, getStatusTag, type RentalTab, tabAfter } from './bookingStages';
import { handOverBoxes } from './cards/HandOver';
import { inspectionNote, nextInspection } from './cards/NextInspection';
import type { RentParams } from './params';
import { refundWays } from './refund/useRefund';

/**
 * Sets only the fields that these rules read, hence the cast through `unknown`. `more` is spread
 * last and replaces whole fields: a row that passes its own `listing` loses the location named
 * "car".
 */
const booking = (status: Booking['status'], more: object = {}) =>
  ({
    status,
    pickupDropoffAddress: [],
    listing: { location: { name: 'car' } },
    ...more,
  }) as unknown as Booking;

// A `refNo` outweighs the usual preference for trips under way: "KV0" is the accepted booking, so
// the guest arrives at "upcoming" although another one is active. Without any booking the first
// tab is "active".
test.each<[Booking['status'][], NonNullable<RentParams>, string]>([
  [[], {}, 'active'],
  [['accepted'], {}, 'upcoming'],
  [['accepted', 'return_car'], {}, 'active'],
  [['accepted', 'active'], { tab: 'upcoming' }, 'upcoming'],
  [['start_driving'], { tab: 'history' }, 'upcoming'],
  [['accepted', 'active'], { refNo: 'KV0' }, 'upcoming'],
  [['accepted', 'active'], { refNo: 'KV1' }, 'active'],
])('with bookings that are %j, and asked for %j, the guest arrives at %s', (statuses, wanted, tab) => {
  // The number in the reference is the place in the list, so "KV1" means the second status of the
  // row.
  const list = statuses.map((status, place) => booking(status, { refNo: `KV${place}` }));
  expect(firstTab(wanted, list)).toBe(tab);
});

// The open tab follows a booking that moves, but not while another booking remains in it: in the
// third row one of two accepted bookings becomes active and the guest stays. In the last row the
// accepted booking disappears without moving, and the tab stays too.
test.each<[RentalTab, Booking['status'][], Booking['status'][], RentalTab]>([
  ['upcoming', ['accepted'], ['active'], 'active'],
  ['active', ['waiting_for_inspection'], ['start_driving'], 'upcoming'],
  ['upcoming', ['accepted', 'accepted'], ['active', 'accepted'], 'upcoming'],
  ['upcoming', ['active', 'accepted'], ['active'], 'upcoming'],
])('on the tab "%s", bookings that go from %j to %j lead to "%s"', (open, before, now, tab) => {
  // The id is the place in the list, so equal places before and after stand for the same booking.
  const list = (statuses: Booking['status'][]) =>
    statuses.map((status, id) => booking(status, { id, refNo: `KV${id}` }));
  expect(tabAfter(open, list(before), list(now))).toBe(tab);
});

// The third row fixes an order of rules: what was paid from the wallet goes back there, even for a
// guest in Indonesia, where a card payment leaves only "payment".
test.each([
  ['myr', 'credit-card', 'MY', ['wallet', 'payment']],
  ['myr', 'credit-card', 'ID', ['payment']],
  ['myr', 'wallet', 'ID', ['wallet']],
  ['idr', 'virtual-account', 'MY', ['payment']],
] as const)(
  'a refund in %s, paid by %s, of a guest in %s can go to %j',
  (currency, channel, country, ways) => {
    const item = booking('pending_refund', { listing: { pricing: { currency } } });
    expect(refundWays({ item, data: { channel } }, country)).toEqual(ways);
  },
);

test('only trips that are under way stand in the first tab', () => {
  // The first booking is merely requested, so it belongs to "upcoming", and the other two must
  // keep their order.
  const list = [booking('requested'), booking('waiting_for_inspection'), booking('active')];
  expect(bookingsByTab(list, [])).toEqual({ active: list.slice(1), upcoming: [list[0]], history: [] });
});

test('which bookings have a tag on their card, among the current ones and among the past ones', () => {
  // Asks for each status twice, first as a current booking and then as a past one. "withdrawn" has
  // no tag in either case.
  const tags = (['processing', 'payment_failed', 'completed', 'withdrawn', 'pending_refund'] as const).map(
    (status) => [getStatusTag(status), getStatusTag(status, true)],
  );
  expect(tags).toEqual([
    ['pending_payment', undefined],
    ['payment_failed', undefined],
    [undefined, 'completed'],
    [undefined, undefined],
    [undefined, 'rejected'],
  ]);
});

/**
 * Each is a fragment to spread into a booking. A trip with both moments counts as ended, because
 * the end is checked first.
 */
const [began, ended] = [{ bookingStartAt: '2022-01-03T01:00Z' }, { bookingEndAt: '2022-01-05T10:00Z' }];
const refused = { reason: 'Car damage' };

// After the status and the extra fields come the expected note, button title and screen. A reason
// wins over the usual note even while the host has to look, but the button is withheld then:
// "waiting_for_inspection" with a reason gives the note and no next step.
test.each<[Booking['status'], object, string | undefined, string | undefined, string | undefined]>([
  ['active', {}, 'booking_inspection_notes', 'start_driving_btn', 'CarInspectionScreen'],
  ['active', began, 'inspect_before_return', 'return_car_btn', 'CarInspectionReturnScreen'],
  ['active', refused, 'inspection_reject_reason', 'inspect_car_btn', 'CarInspectionScreen'],
  [
    'active',
    { ...refused, ...began },
    'inspection_reject_reason',
    'inspect_car_btn',
    'CarInspectionReturnScreen',
  ],
  ['waiting_for_inspection', refused, 'inspection_reject_reason', undefined, undefined],
  ['return_car', began, 'inspection_awaits_host', undefined, undefined],
  ['active', { ...began, ...ended }, undefined, undefined, undefined],
])(
  'the card of a trip that is "%s" with %j says what comes next, and opens it',
  (status, more, note, title, opens) => {
    const trip = booking(status, more);
    // Undefined when there is nothing to do, so the optional chaining below turns a missing step
    // into two undefined values.
    const next = nextInspection(trip);
    expect([inspectionNote(trip), next?.title, next?.opens]).toEqual([note, title, opens]);
  },
);

/**
 * The type doubles as the name of the place, so the expected names show which address went into
 * which box.
 */
const rows = (...types: string[]) => ({
  pickupDropoffAddress: types.map((type) => ({ type, delivery: { name: type } })),
});
const driven = { meta: { bookingAddon: { slug: 'with-driver' } } };
const home = { deliveryAddress: { name: 'home' } };

// Expected boxes are written as title and place names. A disabled location must not reveal its
// name, hence the undefined. In Malaysia a delivery address alone changes nothing, while in
// Indonesia it becomes the only place. The addresses are given in one order and expected in
// another, which shows that the result doesn't depend on how they arrive.
test.each<['MY' | 'ID', object, Record<string, (string | undefined)[]>]>([
  [
    'MY',
    { listing: { location: { name: 'hidden', disableLocation: true } } },
    { self_collect_dropoff: [undefined] },
  ],
  ['MY', home, { self_collect_dropoff: ['car'] }],
  ['MY', rows('car-pick-up'), { self_collect: ['car'], delivery_details: ['car-pick-up'] }],
  ['MY', rows('car-drop-off'), { delivery_details: ['car-drop-off'], self_drop_off: ['car'] }],
  ['MY', rows('car-pick-up', 'car-drop-off'), { delivery_details: ['car-drop-off', 'car-pick-up'] }],
  ['ID', { ...rows('drop-off', 'pick-up'), ...driven }, { pickup_drop_off_details: ['pick-up', 'drop-off'] }],
  ['ID', { ...rows('pick-up'), ...home }, { pickup_drop_off_details: ['home'] }],
  ['ID', {}, {}],
])(
  'the card tells the guest in %s where to get the car and where to leave it, with %j',
  (country, more, expected) => {
    const boxes = handOverBoxes(booking('active', more), country);
    const places = boxes.map(({ title, rows }) => [title, rows.map(({ place }) => place.name)]);
    // `Object.entries` keeps the written order, so the order of the boxes is checked along with
    // their contents. An empty object stands for no boxes.
    expect(places).toEqual(Object.entries(expected));
  },
);
