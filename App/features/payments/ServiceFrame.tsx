import { networkState } from 'App/platform/network';
import { WebFrame } from 'App/platform/webFrame';
import type { WebFrameProps } from 'App/platform/webFrame/types';
import { useIsHere } from 'App/requests/useIsHere';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useState } from 'react';

/** Milliseconds. */
const BACK_AFTER = 400;

/** Goes back a moment later, unless the member has left the page by then. */
export function useGoBackSoon(goBack: (() => void) | undefined): () => void {
  const isHere = useIsHere();
  return () => void setTimeout(() => isHere() && goBack?.(), BACK_AFTER);
}

interface ServiceFrameProps extends Omit<WebFrameProps, 'loadingView' | 'onError'> {
  goBack: (() => void) | undefined;
}

/**
 * A page of the payment service, or of a wallet's provider. Offers to try again when it does not load. Without a connection
 * it goes back by itself.
 */
export function ServiceFrame({ goBack, ...page }: ServiceFrameProps) {
  const goBackSoon = useGoBackSoon(goBack);
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  const showFailure = async () => {
    const { connected, reachable } = await networkState();
    if (connected || reachable) setFailedAttempt(attempt);
    else goBackSoon();
  };
  return failedAttempt === attempt ? (
    <LoadFailure onRetry={() => setAttempt(attempt + 1)} />
  ) : (
    <WebFrame key={attempt} {...page} loadingView={<LoadingIndicator />} onError={showFailure} />
  );
}
