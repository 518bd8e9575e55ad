import type { HttpResponse } from 'App/platform/http/types';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLoaded } from './useLoaded';

/** Loads anew whenever somebody comes back to the screen, as from a form that has changed it. */
export function useLoadedInView<T>(ask: () => Promise<HttpResponse<T>>) {
  const loaded = useLoaded<T, unknown>(ask);
  const load = useRef(loaded.load);
  load.current = loaded.load;
  const wasHere = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasHere.current) void load.current();
      wasHere.current = true;
    }, []),
  );
  return loaded;
}
