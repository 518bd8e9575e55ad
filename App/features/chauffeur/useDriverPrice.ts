import { useT } from 'App/base/translations/Translator';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { WheelMateHours } from 'App/services/records/chauffeur';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';

/** What a driver costs. Calls `onRefused` when the service refuses the hours, the car or the promo. */
export function useDriverPrice(onRefused?: () => void) {
  const t = useT();
  const asked = useRef<WheelMateHours>(undefined);
  const { data, refusal, isFailed, isLoading, load } = useLoaded(
    () => api.getWMPricing(asked.current ?? { bookingStartAt: '', bookingEndAt: '' }),
    null,
  );
  useEffect(() => {
    if (!refusal && !isFailed) return;
    showFlashMessage(refusal?.message || t('network_error'), 'danger');
    if (refusal) onRefused?.();
  }, [refusal, isFailed]);
  useKeepFresh(() => isFailed && load());
  const askPrice = (hours: WheelMateHours) => {
    asked.current = hours;
    return load();
  };
  /** Null until the price of what was asked last has come: nobody should pay by an older one. */
  const price = isLoading || isFailed || refusal ? null : data;
  return { price, lastPrice: data, isLoading, askPrice, reload: load };
}
