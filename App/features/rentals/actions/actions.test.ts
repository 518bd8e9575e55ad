/*
 * Checks the rules behind the buttons of a booking without drawing anything: which buttons a
 * status gives, how many reasons a guest can choose from, and when ending a booking costs a late
 * fee. `buttonsOf` reduces the buttons to their titles, so that the tables can state what they
 * expect as plain text.
 */
import { reasonsFor } from 'App/domain/booking/reasonTables';
import type { Booking, BookingStatus, User } from 'App/services/records';
import { bookingActions } from './bookingActions';
import { cancelOrWithdraw, hasLateFee } from './cancelRules';

/**
 * Meets every condition for being booked again; the tests below spoil one at a time. Only the
 * number of `availability` entries counts, not their dates.
 */
const car = { status: 'approved', deletedAt: null, availability: [{ startDate: '', endDate: '' }] };

/** Buttons that can't be pressed stand in brackets. */
const buttonsOf = (status: BookingStatus, history: boolean, listing: object, kyc?: User['kycStatus']) =>
  bookingActions({ status, listing: listing as Booking['listing'] }, history, kyc).map(
    ({ title, disabled }) => (disabled ? `(${title})` : title),
  );

// Each row is tried twice, as a current booking and as one from the past list. `active` gives a
// disabled button first, because the trip is on, and `book_again_btn` second. `incomplete_profile`
// gives the same both times, as it is decided before `history` is looked at.
test.each<[BookingStatus, current: string, past: string]>([
  ['processing', 'cancel_btn pay_btn', 'book_again_btn'],
  ['requested', 'withdraw_book_btn', 'book_again_btn'],
  ['payment_failed', 'withdraw_book_btn', 'book_again_btn'],
  ['accepted', 'cancel_book_btn', 'book_again_btn'],
  ['active', '(withdraw_book_btn)', 'book_again_btn'],
  ['waiting_for_inspection', '(withdraw_book_btn)', 'book_again_btn'],
  ['return_car', '(withdraw_book_btn)', 'book_again_btn'],
  ['start_driving', '(withdraw_book_btn)', 'book_again_btn'],
  ['cancelled', 'book_again_btn', 'book_again_btn'],
  ['pending_refund', 'book_again_btn', 'book_again_btn'],
  ['incomplete_profile', 'COMPLETE MY PROFILE', 'COMPLETE MY PROFILE'],
])('a booking that is "%s" offers %s, among the past ones %s', (status, current, past) => {
  expect(buttonsOf(status, false, car).join(' ')).toBe(current);
  expect(buttonsOf(status, true, car).join(' ')).toBe(past);
});

test('a guest whose profile is being checked can press nothing', () => {
  for (const history of [false, true]) {
    expect(buttonsOf('incomplete_profile', history, car, 'pending')).toEqual(['(PENDING APPROVAL)']);
  }
});

// `undefined` blocks booking as well, because the rule asks for exactly `null`: a missing field
// doesn't prove that the car still exists.
test.each([
  ['deleted', { deletedAt: '2022-03-07T06:05:00Z' }],
  ['perhaps deleted', { deletedAt: undefined }],
  ['under review', { status: 'processing' }],
  ['never available', { availability: [] }],
])('a car that is %s cannot be booked again', (_, change) => {
  expect(buttonsOf('completed', true, { ...car, ...change })).toEqual(['(book_again_btn)']);
});

// Only `requested` leads to the reasons for withdrawing; the other statuses here get those for
// cancelling. Both lists also depend on the country: 4 against 21 reasons for the same withdrawal.
test.each<[BookingStatus, 'MY' | 'ID', count: number, reason: string]>([
  ['requested', 'MY', 4, 'I have change my mind about the booking'],
  ['requested', 'ID', 21, 'I have change my mind about the booking'],
  ['payment_failed', 'MY', 7, 'I have changed my mind about the booking'],
  ['accepted', 'ID', 25, 'I have change my mind about the booking'],
])(
  'to end a booking that is "%s" in %s, the guest chooses one of %i reasons',
  (status, country, count, reason) => {
    const reasons = reasonsFor(cancelOrWithdraw(status), country);
    expect(reasons).toHaveLength(count);
    expect(reasons.find(({ key }) => key === 'mind_change')?.reason).toBe(reason);
  },
);

// The limit is 24 hours, and 0.1 hour on either side leaves six minutes for the test to run. A
// start in 23.9 hours lies before now plus 24 hours, so it is late; one in 24.1 hours is not. A
// request costs nothing even 5 hours ahead, as only `accepted` can be late.
test.each<[BookingStatus, hours: number, isLate: boolean]>([
  ['accepted', 23.9, true],
  ['accepted', 24.1, false],
  ['requested', 5, false],
])(
  'ending a booking that is "%s", %d hours before it starts, costs a late fee: %s',
  (status, hours, isLate) => {
    const requestStartAt = new Date(Date.now() + hours * 3_600_000).toISOString();
    expect(hasLateFee({ status, requestStartAt })).toBe(isLate);
  },
);
