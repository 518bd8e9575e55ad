/*
 * Checks which inspection the two lookups choose from a list in which rejected ones stay beside
 * later ones. Each inspection is written as two words and gets its index as id, so an expected id
 * is a position in the list.
 */
import type { BookingInspection } from 'App/services/records';
import { pendingOf, standingInspection } from './inspections';

/** "start rejected" … in the order of the list, which gives them their ids. */
const listOf = (...inspections: string[]) =>
  inspections.map((words, id) => {
    const [type, status] = words.split(' ');
    return { id, type, status } as BookingInspection;
  });

// In the last case the pending return must not be taken for a pick-up.
test.each([
  ['one that was done again', listOf('start rejected', 'start pending'), 1],
  ['the first of two that stand', listOf('end accepted', 'start accepted', 'start pending'), 1],
  ['none while the only one is rejected', listOf('start rejected', 'end pending'), undefined],
])('the pick-up shows %s', (_, inspections, id) => {
  expect(standingInspection(inspections, 'start')?.id).toBe(id);
});

test('the host is shown the inspection that waits, not an earlier one', () => {
  const [refused, waiting] = listOf('start rejected', 'start pending');
  expect(pendingOf({ id: 7, bookingInspection: [refused, waiting] as BookingInspection[] })).toBe(waiting);
  expect(pendingOf({ id: 7 })).toBeUndefined();
});
