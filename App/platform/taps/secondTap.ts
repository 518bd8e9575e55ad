/** Milliseconds and points within which two taps were meant as one. */
const SOON = 400;
const NEAR = 40;

interface Tap {
  x: number;
  y: number;
  at: number;
}

let last: Tap = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY };
/** The tap after which something changed under the finger. */
let answered = last;

export function endDoubleTap(): void {
  answered = last;
}

/** To be asked once for each tap, when it begins. */
export function isSecondTap(tap: Tap): boolean {
  last = tap;
  return tap.at - answered.at < SOON && Math.hypot(tap.x - answered.x, tap.y - answered.y) < NEAR;
}
