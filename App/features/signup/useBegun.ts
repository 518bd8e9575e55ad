import { beginAnew } from 'App/services/session';
import { useEffect } from 'react';

/** For the first step of a log-in or sign-up: from the first letter on, it counts more than any that was left. */
export function useBegun({ values, dirty }: { values: object; dirty: boolean }): void {
  useEffect(() => {
    if (dirty) beginAnew();
  }, [values]);
}
