import { useT } from 'App/base/translations/Translator';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { WheelMateHours } from 'App/services/records/chauffeur';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';

/** What a driver costs. The last known price stays when a later request fails, which `onFailure` hears of. */
export function useDriverPrice(onFailure?: () => void) {
  const t = useT();
  const asked = useRef<WheelMateHours>(undefined);
  const { data, refusal, isFailed, load } = useLoaded(
    () => api.getWMPricing(asked.current ?? { bookingStartAt: '', bookingEndAt: '' }),
    null,
  );
  useEffect(() => {
    if (!refusal && !isFailed) return;
    showFlashMessage(refusal?.message || t('network_error'), 'danger');
    onFailure?.();
  }, [refusal, isFailed]);
  const askPrice = (hours: WheelMateHours) => {
    asked.current = hours;
    return load();
  };
  return { price: data, askPrice };
}
