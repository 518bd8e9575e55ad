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
 * The next step from the rows that exist to those that should: one row comes, one goes. More at a time would hold up
 * the frame. `inView` is where to begin anew after a leap.
 */
export function towards(rows: Rows, wanted: Rows, inView: number): Rows {
  const { first, last } = rows;
  if (first === wanted.first && last === wanted.last) return rows;
  if (wanted.first > last || wanted.last < first) return { first: inView, last: inView };
  if (last < wanted.last)
    return { first: Math.min(first + 1, Math.max(first, wanted.first)), last: last + 1 };
  if (first > wanted.first) return { first: first - 1, last: Math.max(last - 1, wanted.last) };
  return { first: Math.min(first + 1, wanted.first), last: Math.max(last - 1, wanted.last) };
}
