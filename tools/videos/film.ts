export interface Film {
  /** Of the file, without its ending. */
  name: string;
  seconds: number;
  width: number;
  height: number;
  /** The SVG picture at that second. */
  draw: (second: number) => string;
}

type Moment = readonly [second: number, value: number];

/** Moves gently from moment to moment, and rests before the first and after the last. */
export function between(second: number, moments: readonly Moment[]): number {
  const after = moments.findIndex(([at]) => at > second);
  const [from, to] = [moments[after - 1], moments[after]];
  if (!from || !to) return (after === 0 ? moments[0] : moments.at(-1))?.[1] ?? 0;
  const share = (second - from[0]) / (to[0] - from[0]);
  return from[1] + (to[1] - from[1]) * share * share * (3 - 2 * share);
}
