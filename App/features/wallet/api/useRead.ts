import type { Failure, HttpResponse } from 'App/platform/http/types';
import { useIsHere } from 'App/requests/useIsHere';
import { useLoaded } from 'App/requests/useLoaded';
import type { ErrorBody } from 'App/services/records';
import { useRef } from 'react';
import { useApi } from './context';
import { useNotices } from './useNotices';
import type { WalletApi } from './WalletApi';

/** `useLoaded` for the wallet. Nothing is read until `load` is called, and nothing at all while nobody is signed in. */
export function useRead<T>(ask: (api: WalletApi) => Promise<HttpResponse<T, ErrorBody>>) {
  const api = useApi();
  const { tellFailure } = useNotices();
  const isHere = useIsHere();
  const failure = useRef<Failure<ErrorBody>>(null);
  const { data, isLoading, isFailed, refusal, ...reading } = useLoaded<T>(async () => {
    const answer = await ask(api as WalletApi);
    failure.current = answer.ok ? null : answer;
    return answer;
  }, null);

  const readAloud = (read: () => Promise<T | null>) => async () => {
    if (!api) return null;
    const found = await read();
    if (!found && failure.current && isHere()) void tellFailure(failure.current);
    return found;
  };
  const hasFailed = isFailed || refusal !== null;
  return {
    data,
    /** After a failed `load` the last good answer is not shown: money may have moved since. */
    view: hasFailed ? ('failed' as const) : isLoading || !data ? ('waiting' as const) : ('shown' as const),
    /** Shows placeholders meanwhile, and says what went wrong to whoever is still on the page. */
    load: readAloud(reading.load),
    /** As `load`, but what is there stays in view meanwhile. */
    reload: readAloud(reading.refresh),
    /** For `useKeepFresh`: nobody hears of a failure. */
    refresh: async () => (api ? reading.refresh() : null),
  };
}
