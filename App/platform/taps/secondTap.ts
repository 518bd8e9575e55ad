/** Milliseconds and points between two taps that were meant as one. */
const SOON = 400;
const NEAR = 40;

interface Tap {
  x: number;
  y: number;
  at: number;
}

let last: Tap = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY };
/** The latest tap after which something has changed under the finger. */
let effective = last;

export function endDoubleTap(): void {
  effective = last;
}

/** To be called once for each tap, when it begins. */
export function isSecondTap(tap: Tap): boolean {
  last = tap;
  return tap.at - effective.at < SOON && Math.hypot(tap.x - effective.x, tap.y - effective.y) < NEAR;
}
