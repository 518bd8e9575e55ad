import { type Rows, rowsBetween, towards } from './rows';

const heights = [100, 300, 100, 100, 100];

test.each([
  ['the top', 0, 150, { first: 0, last: 1 }],
  ['inside a tall row', 150, 200, { first: 1, last: 1 }],
  ['exact edges', 400, 500, { first: 2, last: 2 }],
  ['above the list', -500, 50, { first: 0, last: 0 }],
  ['beyond the end', 650, 9000, { first: 4, last: 4 }],
  ['all of it', -100, 9000, { first: 0, last: 4 }],
])('the rows at %s', (_, from, to, expected) => {
  expect(rowsBetween(heights, from, to)).toEqual(expected);
});

test.each<[string, Rows, Rows]>([
  ['down', { first: 0, last: 4 }, { first: 3, last: 9 }],
  ['up', { first: 6, last: 12 }, { first: 2, last: 8 }],
  ['wider', { first: 5, last: 5 }, { first: 2, last: 8 }],
  ['narrower', { first: 0, last: 12 }, { first: 4, last: 7 }],
  ['far away', { first: 0, last: 4 }, { first: 500, last: 507 }],
])('goes %s row by row and arrives', (_, from, wanted) => {
  let rows = from;
  for (let steps = 0; steps < 20; steps += 1) {
    const next = towards(rows, wanted, wanted.first + 1);
    const added = [next.first, next.last].filter((row) => row < rows.first || row > rows.last);
    expect(new Set(added).size).toBeLessThanOrEqual(1);
    rows = next;
  }
  expect(rows).toEqual(wanted);
});
