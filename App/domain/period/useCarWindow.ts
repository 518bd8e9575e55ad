import { local } from 'App/base/time';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { useEffect, useState } from 'react';
import type { CarWindow } from './periodRules';

const momentOf = (instant: string | null | undefined) => {
  const moment = local(instant || Number.NaN);
  return moment.isValid() ? moment : null;
};

/**
 * When one car can be had if the period begins on that day. Null until the service has said so, and where it hasn't:
 * another day's window would close the wrong days.
 */
export function useCarWindow(uuid: string | undefined, startDate: string | null): CarWindow | null {
  const [known, setKnown] = useState<{ of: string; window: CarWindow } | null>(null);

  useEffect(() => {
    if (!uuid || !startDate) return;
    let isCurrent = true;
    api.listingBookingTill(uuid, startDate).then((answer) => {
      if (!isCurrent) return;
      const from = answer.ok ? momentOf(answer.data.startDate) : null;
      if (answer.ok && from) {
        return setKnown({ of: startDate, window: { from, till: momentOf(answer.data.endDate) } });
      }
      logEvent({ key: 'booking_till_error', data: { listing: uuid, startDate } }, ['firebase']);
    });
    return () => {
      isCurrent = false;
    };
  }, [uuid, startDate]);

  return known?.of === startDate ? known.window : null;
}
