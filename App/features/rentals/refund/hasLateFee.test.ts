/*
 * Checks both sides of the 24-hour limit, and that a mere request has no late fee.
 */
import type { BookingStatus } from 'App/services/records';
import { hasLateFee } from './hasLateFee';

test.each<[BookingStatus, hours: number, isLate: boolean]>([
  ['accepted', 23.9, true],
  ['accepted', 24.1, false],
  ['requested', 5, false],
])('calling off a booking that is "%s", %d hours before it starts', (status, hours, isLate) => {
  // Counted from now; 0.1 hour leaves six minutes on either side of the limit.
  const requestStartAt = new Date(Date.now() + hours * 3_600_000).toISOString();
  expect(hasLateFee({ status, requestStartAt })).toBe(isLate);
});
