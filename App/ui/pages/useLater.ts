import { useEffect, useRef } from 'react';

/** Answers with a `setTimeout` whose timers end when the screen closes. */
export function useLater() {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>()).current;
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return (milliseconds: number, act: () => void) => {
    timers.add(setTimeout(act, milliseconds));
  };
}
