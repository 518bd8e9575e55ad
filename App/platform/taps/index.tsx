import { useLayoutEffect } from 'react';
import { afterPress, watchPresses } from './afterPress';
import { watchMousePulls } from './mousePull';
import { ignoreQuickTap, isSecondTap } from './secondTap';
import type { TapsPort } from './types';
import { watchWheelBeside } from './wheelBeside';

let isSecond = false;

const onPointerDown = ({ clientX, clientY, timeStamp }: PointerEvent) => {
  isSecond = isSecondTap({ x: clientX, y: clientY, at: timeStamp });
};

function stopSecondTap(event: MouseEvent): void {
  // Clicks by keys and scripts come without a tap, and have a `detail` of 0.
  if (!isSecond || event.detail === 0) return;
  // Else a field that has just appeared under the finger would take the focus.
  event.preventDefault();
  if (event.type === 'click') event.stopImmediatePropagation();
}

function watch(): () => void {
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  window.addEventListener('pointerdown', onPointerDown, options);
  window.addEventListener('mousedown', stopSecondTap, options);
  window.addEventListener('click', stopSecondTap, options);
  watchPresses(listening.signal);
  watchMousePulls(listening.signal);
  watchWheelBeside(listening.signal);
  return () => listening.abort();
}

const port: TapsPort = {
  TapArea: ({ children }) => {
    useLayoutEffect(watch, []);
    return children;
  },
  ignoreQuickTap,
  // Such clicks are stopped before they reach anything.
  unlessQuick: (press) => press,
  afterPress,
};

export const { TapArea, unlessQuick } = port;
export { afterPress, ignoreQuickTap };
