/*
 * Checks where a moved thumb lands, on a slider with one thumb or two, and which of two thumbs a
 * press means.
 */
import { moveThumb, nearestThumb } from './sliderRules';

const prices = { minimumValue: 0, maximumValue: 1500, step: 50 };

// 474 is 9.48 steps of 50, which rounds to 9 and gives 450.
test.each([
  ['goes to the nearest step', [100], 0, 474, [450]],
  ['stays within its ends', [100], 0, 9999, [1500]],
  ['stops a step below the upper one', [100, 500], 0, 800, [450, 500]],
  ['stops a step above the lower one', [100, 500], 1, -20, [100, 150]],
] as const)('a thumb %s', (_, values, thumb, to, expected) => {
  expect(moveThumb(values, thumb, to, prices)).toEqual(expected);
});

test.each([
  [[100, 500], 250, 0],
  [[100, 500], 350, 1],
  [[450, 500], 300, 0],
  [[0, 50], 900, 1],
])('of %j the thumb nearest to %i is %i', (values, to, thumb) => {
  expect(nearestThumb(values, to)).toBe(thumb);
});
