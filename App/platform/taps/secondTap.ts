/** Milliseconds that people need to see a change and hold back a tap. */
const SOON = 500;
/** Points between two taps at the same place. */
const NEAR = 40;

interface Tap {
  x: number;
  y: number;
  /** By the clock of the events, which browsers and phones start at different moments. */
  at: number;
}

/** `seenAt` is by the app's own clock. A busy app sees taps late. */
let last = { x: Number.NEGATIVE_INFINITY, y: 0, at: 0, seenAt: 0 };
/** When something has last changed under the finger, by both clocks. */
let change = { at: 0, seenAt: 0 };

export function ignoreQuickTap(): void {
  const seenAt = performance.now();
  change = { at: last.at + seenAt - last.seenAt, seenAt };
}

/** To be called once for each tap, when it begins. */
export function isSecondTap(tap: Tap): boolean {
  const isNear = Math.hypot(tap.x - last.x, tap.y - last.y) < NEAR;
  last = { ...tap, seenAt: performance.now() };
  // The time since the change, by both clocks. The first is too long if the app was busy and saw the tap before the change
  // late, the second if it saw this one late.
  const since = Math.min(Math.abs(tap.at - change.at), last.seenAt - change.seenAt);
  return isNear && since < SOON;
}
