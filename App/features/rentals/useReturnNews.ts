import { useT } from 'App/base/translations/Translator';
import type { Id } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { useIsInView } from 'App/ui/pages/useIsInView';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';

/** Tells guests who wait beside their bookings that the car is back: its card goes without a word. */
export function useReturnNews() {
  const t = useT();
  const isInView = useIsInView();
  const { list, history } = useAppSelector((state) => state.rent);
  const waiting = useRef(new Set<Id>()).current;
  useEffect(() => {
    // Other pages tell it themselves.
    if (!isInView) return waiting.clear();
    for (const { id, status } of list) if (status === 'return_car') waiting.add(id);
    const back = history.find(({ id, status }) => status === 'completed' && waiting.delete(id));
    if (back && !back.reviews.renter) showMessage({ message: t('return_confirmed') });
  }, [list, history, isInView]);
}
