/*
 * Checks the arithmetic behind the photo gestures with plain numbers, without a screen or touches.
 * Points are measured from the middle of a window, so a tap at its centre is 0, 0. Placements are
 * compared after a limit, a pinch and double taps, and swipes by the index they end at.
 */
import {
  indexAfterSwipe,
  limitPlacement,
  placeAfterDoubleTap,
  placeAfterPinch,
  WHOLE,
} from './photoGestures';

const window = { width: 400, height: 800 };

test.each([
  ['keeps its edges outside the window', { scale: 2, x: 900, y: -900 }, { scale: 2, x: 200, y: -400 }],
  ['is never smaller than the window', { scale: 0.4, x: 30, y: 30 }, WHOLE],
])('a photo %s', (_, placement, expected) => {
  // Adding 0 turns a -0 into 0, which `toEqual` tells apart; at scale 1 a negative offset is
  // clamped to -0.
  const { scale, x, y } = limitPlacement(placement, window);
  expect({ scale, x: x + 0, y: y + 0 }).toEqual(expected);
});

test('a pinch enlarges around the fingers, wherever they go', () => {
  const before = { x: 100, y: 40 };
  const placed = placeAfterPinch(
    WHOLE,
    [
      { x: before.x - 20, y: before.y },
      { x: before.x + 20, y: before.y },
    ],
    [
      { x: 90, y: 50 },
      { x: 170, y: 50 },
    ],
  );
  // The fingers go from 40 to 80 apart, hence twice the size.
  expect(placed.scale).toBe(2);
  // The point of the photo that was under the fingers' middle is under it still.
  expect({ x: placed.x + before.x * placed.scale, y: placed.y + before.y * placed.scale }).toEqual({
    x: 130,
    y: 50,
  });
});

test('two taps enlarge the tapped place, two more show the whole photo', () => {
  const enlarged = placeAfterDoubleTap(WHOLE, { x: 60, y: -20 });
  expect(enlarged.x + 60 * enlarged.scale).toBe(60);
  expect(placeAfterDoubleTap(enlarged, { x: 0, y: 0 })).toEqual(WHOLE);
});

test.each([
  ['far to the left', 1, -150, 0, 2],
  ['quickly to the right', 1, 30, 0.8, 0],
  ['a little', 1, -30, -0.1, 1],
  ['back again in the end', 1, -60, 0.8, 1],
  ['beyond the last', 2, -150, -1, 2],
  ['before the first', 0, 150, 1, 0],
])('a swipe %s', (_, index, distance, speed, expected) => {
  // Three photos, 400 wide: a slow swipe must pass 133.3 to turn.
  expect(indexAfterSwipe(index, 3, distance, speed, 400)).toBe(expected);
});
