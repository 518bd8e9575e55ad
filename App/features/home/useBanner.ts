import { t } from 'App/base/translations/Translator';
import type { HttpResponse } from 'App/platform/http/types';
import { api } from 'App/services/api';
import type { Banner } from 'App/services/records';
import { showFlashMessage } from 'App/ui/flashMessage';
import { useEffect, useReducer, useState } from 'react';

export interface BannerParams {
  /** Anything but "normal" comes from a link, which knows the banner's id only. */
  type?: string;
  data?: Banner;
  route?: { id?: string | number };
}

const isEnded = (answer: HttpResponse<Banner>) => answer.problem === 'CLIENT_ERROR';

/** The banner that the member pressed, or the one that a link names. */
export function useBanner({ type = 'normal', data, route }: BannerParams, leave: () => void) {
  const isLink = type !== 'normal' && route !== undefined;
  const [answer, setAnswer] = useState<HttpResponse<Banner> | null>(null);
  const [attempt, retry] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (!isLink) return;
    let isCurrent = true;
    setAnswer(null);
    api.getBanner(route?.id ?? '').then((next) => {
      if (!isCurrent) return;
      setAnswer(next);
      if (!isEnded(next)) return;
      showFlashMessage(t('campaign_ended'), 'warning');
      leave();
    });
    return () => {
      isCurrent = false;
    };
  }, [isLink, route?.id, attempt]);

  if (!isLink) return { banner: type === 'normal' ? data : undefined, retry };
  return {
    banner: answer?.ok ? answer.data : undefined,
    isLoading: answer === null,
    isUnreachable: answer?.ok === false && !isEnded(answer),
    retry,
  };
}
