/*
 * Checks the count of twelve-hour blocks: 17 hours give floor(23 / 12) = 1 and 18 give floor(24 /
 * 12) = 2, while negative hours and NaN give 0.
 */
import { getBlocks, getBlocksByHour } from './hourBlocks';

test.each([
  [0, 1],
  [17, 1],
  [18, 2],
  [29.5, 2],
  [30, 3],
  [36, 3],
  [-1, 0],
  [Number.NaN, 0],
])('%d hours with a driver are %i blocks', (hours, blocks) => {
  expect(getBlocksByHour(hours)).toBe(blocks);
});

test('an hour that has only begun does not count', () => {
  const end = (time: string) => ({
    requestStartAt: '2026-03-05T00:00:00Z',
    requestEndAt: `2026-03-05T${time}:00Z`,
  });
  expect([getBlocks(end('17:59')), getBlocks(end('18:00'))]).toEqual([1, 2]);
});
