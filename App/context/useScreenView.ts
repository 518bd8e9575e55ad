import { firebase } from 'App/platform/analytics';
import { streamEvent } from 'App/services/analytics';
import { useEffect } from 'react';

/** Tells analytics that this screen was opened. */
export function useScreenView(screen: string): void {
  useEffect(() => {
    firebase.logScreenView(screen);
    streamEvent({ data: { type: 'set_screen', screen } });
  }, [screen]);
}
