import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { looking, NEXT_LOOK } from './looking';

/** For what somebody else may change at any moment: reads it again and again while the page is in view. */
export function useNextLooks(load: () => unknown, isUnderWay: boolean) {
  const latest = useRef(load);
  latest.current = load;
  useFocusEffect(
    useCallback(() => {
      if (!isUnderWay) return;
      const { start, stop } = looking({
        read: async () => {
          await latest.current();
          return null;
        },
      });
      start(NEXT_LOOK);
      return stop;
    }, [isUnderWay]),
  );
}
