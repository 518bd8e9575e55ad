/*
 * Checks which rows a stretch of the list covers, and that the drawn range reaches its goal in the
 * expected number of steps.
 */
import { type Rows, rowsBetween, stepTowards } from './rows';

/**
 * The rows begin at 0, 100, 400, 500 and 600, and the list ends at 700. A row that only touches
 * the edge of the stretch is not in view.
 */
const heights = [100, 300, 100, 100, 100];

test.each([
  ['the top', 0, 150, { first: 0, last: 1 }],
  ['inside a tall row', 150, 200, { first: 1, last: 1 }],
  ['exact edges', 400, 500, { first: 2, last: 2 }],
  ['above the list', -500, 50, { first: 0, last: 0 }],
  ['beyond the end', 650, 9000, { first: 4, last: 4 }],
  ['all of it', -100, 9000, { first: 0, last: 4 }],
])('the right rows are in view at %s', (_, from, to, expected) => {
  expect(rowsBetween(heights, from, to)).toEqual(expected);
});

test.each<[string, Rows, Rows, Rows, number]>([
  ['down', { first: 0, last: 4 }, { first: 4, last: 6 }, { first: 1, last: 9 }, 5],
  ['up', { first: 6, last: 12 }, { first: 5, last: 7 }, { first: 2, last: 10 }, 4],
  ['far away', { first: 0, last: 4 }, { first: 500, last: 502 }, { first: 497, last: 505 }, 4],
  ['nowhere', { first: 0, last: 4 }, { first: 0, last: 2 }, { first: 0, last: 4 }, 0],
])('scrolling %s draws new rows one by one', (_, from, inView, wanted, steps) => {
  let rows = from;
  let taken = 0;
  // Compares identity, not content: the same object back means the goal is reached. "down" goes
  // from 0–4 to 1–5, then adds a row a step up to 1–9.
  for (
    let next = stepTowards(rows, inView, wanted);
    next !== rows;
    next = stepTowards(rows, inView, wanted)
  ) {
    rows = next;
    taken += 1;
  }
  expect(rows).toEqual(wanted);
  expect(taken).toBe(steps);
});
