import { useEffect, useRef } from 'react';

/** Timers that end with the screen. */
export function useLater() {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>()).current;
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return (milliseconds: number, act: () => void) => {
    timers.add(setTimeout(act, milliseconds));
  };
}
