import { endEarlierLogIn } from 'App/services/session';
import { useEffect } from 'react';

/** For the forms of a log-in or a sign-up: the first letter typed ends an earlier log-in that has no answer yet. */
export function useEndEarlierLogIn({ values, dirty }: { values: object; dirty: boolean }): void {
  useEffect(() => {
    if (dirty) endEarlierLogIn();
  }, [values]);
}
