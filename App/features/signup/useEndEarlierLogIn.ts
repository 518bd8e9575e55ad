import { endEarlierLogIn } from 'App/services/session';
import { useEffect } from 'react';

/** For forms that begin a log-in or a sign-up: with the first letter typed, a log-in that is still under way ends. */
export function useEndEarlierLogIn({ values, dirty }: { values: object; dirty: boolean }): void {
  useEffect(() => {
    if (dirty) endEarlierLogIn();
  }, [values]);
}
