import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Milliseconds from the end of one reading to the next: on a slow line none may overtake the one before. */
const NEXT_LOOK = 10_000;

/** For what somebody else may change at any moment: reads it again and again while the page is in view. */
export function useNextLooks(load: () => unknown, isUnderWay: boolean) {
  const latest = useRef(load);
  latest.current = load;
  useFocusEffect(
    useCallback(() => {
      if (!isUnderWay) return;
      let timer: ReturnType<typeof setTimeout> | undefined;
      const wait = () => {
        timer = setTimeout(async () => {
          const mine = timer;
          await latest.current();
          if (mine === timer) wait();
        }, NEXT_LOOK);
      };
      wait();
      return () => {
        clearTimeout(timer);
        timer = undefined;
      };
    }, [isUnderWay]),
  );
}
