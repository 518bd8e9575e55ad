import { t } from 'App/base/translations/Translator';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Banner } from 'App/services/records';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect } from 'react';

export interface BannerParams {
  /** Anything but "normal" comes from a link, which knows the banner's id only. */
  type?: string;
  data?: Banner;
  route?: { id?: string | number };
}

/** The banner that the member pressed, or the one that a link names. */
export function useBanner({ type = 'normal', data, route }: BannerParams, leave: () => void) {
  const id = type === 'normal' || !route ? null : (route.id ?? '');
  const { data: found, isLoading, isFailed, refusal, load } = useLoaded(() => api.getBanner(id ?? ''), id);

  useEffect(() => {
    if (!refusal) return;
    showFlashMessage(t('campaign_ended'), 'warning');
    leave();
  }, [refusal]);

  const content = type === 'normal' ? data?.content : found?.content;
  return { content, isLoading: isLoading || refusal !== null, isFailed, load };
}
