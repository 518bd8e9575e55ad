import { type RefObject, useEffect, useRef } from 'react';

/** Milliseconds without movement that end a scroll. */
const PAUSE = 200;

/** Answers with a function to call at each scroll event and when rows were added. It calls `onNearEnd` near the end. */
export function useNearEnd(scroller: RefObject<HTMLElement | null>, data: unknown, onNearEnd?: () => void) {
  const told = useRef<{ of?: unknown; pause?: ReturnType<typeof setTimeout> }>({});
  useEffect(() => () => clearTimeout(told.current.pause), []);

  return () => {
    const view = scroller.current;
    if (!view || !onNearEnd) return;
    clearTimeout(told.current.pause);
    told.current.pause = setTimeout(() => {
      told.current.of = undefined;
    }, PAUSE);
    const below = view.scrollHeight - view.scrollTop - view.clientHeight;
    if (told.current.of === data || below > view.clientHeight / 2) return;
    told.current.of = data;
    onNearEnd();
  };
}
