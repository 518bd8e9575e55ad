/** Positions of rows, both ends included. */
export interface Rows {
  first: number;
  last: number;
}

/** The rows that lie between two heights of the list. */
export function rowsBetween(heights: readonly number[], from: number, to: number): Rows {
  let [top, first] = [0, 0];
  while (first < heights.length - 1 && top + (heights[first] ?? 0) <= from) top += heights[first++] ?? 0;
  let last = first;
  top += heights[last] ?? 0;
  while (last < heights.length - 1 && top < to) top += heights[++last] ?? 0;
  return { first, last };
}

/**
 * The next step from the rows that are drawn to those that should be. Rows in view come at once, those around them
 * one by one: several together would take so long that scrolling would stop for a moment.
 */
export function stepTowards(rows: Rows, inView: Rows, wanted: Rows): Rows {
  if (inView.first > rows.last || inView.last < rows.first) return inView;
  const first = Math.max(wanted.first, rows.first - 1);
  const last = Math.min(wanted.last, rows.last + 1);
  return first === rows.first && last === rows.last ? rows : { first, last };
}
