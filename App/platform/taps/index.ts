/*
 * Swallows the second half of a double tap, so that it cannot press what has just appeared under
 * the finger. A listener remembers where and when the last tap ended; endDoubleTap, called right
 * after a tap, compares the next one with it.
 */
import type { TapsPort } from './types';

/** Milliseconds and pixels within which two taps were meant as one. */
const SOON = 400;
const NEAR = 40;

const EVENTS = [
  'pointerdown',
  'mousedown',
  'touchstart',
  'pointerup',
  'mouseup',
  'touchend',
  'click',
  'dblclick',
];

/**
 * Infinitely long ago, so without an earlier tap endDoubleTap returns at once.
 */
let last = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY };

window.addEventListener(
  'pointerup',
  ({ clientX: x, clientY: y, timeStamp: at }) => {
    last = { x, y, at };
  },
  true,
);

const isSecond = ({ clientX, clientY, timeStamp }: PointerEvent, first: typeof last) =>
  timeStamp - first.at < SOON && Math.hypot(clientX - first.x, clientY - first.y) < NEAR;

const port: TapsPort = {
  endDoubleTap: () => {
    // Kept apart, because the second tap's own "pointerup" may replace `last`.
    const first = last;
    if (performance.now() - first.at > SOON) return;
    let isTaken = false;
    const take = (event: Event) => {
      if (event.type === 'pointerdown') isTaken = isSecond(event as PointerEvent, first);
      if (!isTaken) return;
      event.stopImmediatePropagation();
      event.preventDefault();
    };
    for (const name of EVENTS) window.addEventListener(name, take, { capture: true, passive: false });
    // After 800 ms: a second tap may start up to 400 ms after the first and still has to end.
    setTimeout(() => {
      for (const name of EVENTS) window.removeEventListener(name, take, { capture: true });
    }, 2 * SOON);
  },
};

export const { endDoubleTap } = port;
