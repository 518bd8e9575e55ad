import { useLayoutEffect } from 'react';
import { endDoubleTap, isSecondTap } from './secondTap';
import type { TapsPort } from './types';

let isTaken = false;

const begin = ({ clientX, clientY, timeStamp }: PointerEvent) => {
  isTaken = isSecondTap({ x: clientX, y: clientY, at: timeStamp });
};

function take(event: MouseEvent): void {
  // Keys and scripts click, too, without any tap; those count no clicks.
  if (!isTaken || event.detail === 0) return;
  // A field that has come under the finger would take the focus.
  event.preventDefault();
  if (event.type === 'click') event.stopImmediatePropagation();
}

function watch(): () => void {
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  window.addEventListener('pointerdown', begin, options);
  window.addEventListener('mousedown', take, options);
  window.addEventListener('click', take, options);
  return () => listening.abort();
}

const port: TapsPort = {
  TapArea: ({ children }) => {
    useLayoutEffect(watch, []);
    return children;
  },
  endDoubleTap,
};

export const { TapArea } = port;
export { endDoubleTap };
