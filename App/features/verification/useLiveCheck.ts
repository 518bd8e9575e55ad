import { onMessage } from 'App/services/answer';
import { KycUpdate } from 'App/services/records';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type LiveCheckEvent, MAX_REJECTIONS, NEW_CHECK, updateCheck } from './liveCheck';
import { askForManualReview } from './manualReview';
import { report } from './report';
import { type CaptureParams, KYC_UPDATES } from './types';

/** How long the notice that a document was submitted stays. */
const NOTICE_TIME = 1000;

interface Listeners {
  /** The machine has approved or rejected the photo. */
  onResult: () => void;
  /** The next step can open. */
  onDone: () => void;
}

/** Follows a photo from its upload to the result of the machine check. */
export function useLiveCheck({ screen, kycType, socket }: CaptureParams, listeners: Listeners) {
  const latest = useRef(NEW_CHECK);
  const [check, setCheck] = useState(NEW_CHECK);
  /** Answers false when the event changed nothing, such as a result that came too late. */
  const handleEvent = useCallback((event: LiveCheckEvent) => {
    const before = latest.current;
    latest.current = updateCheck(before, event);
    setCheck(latest.current);
    return latest.current !== before;
  }, []);

  const latestListeners = useRef(listeners);
  latestListeners.current = listeners;

  useEffect(() => {
    if (kycType !== 'ml-kyc-a' || !socket) return;
    return onMessage(socket, KYC_UPDATES, KycUpdate, (result) => {
      if (result.type !== screen || !handleEvent({ type: 'result', result })) return;
      latestListeners.current.onResult();
      const { status, error } = result;
      report('ml_kyc_status', { screen, status, ...(status === 'rejected' && { reason: error ?? '' }) });
    });
  }, []);

  const openNext = () => {
    handleEvent({ type: 'reset' });
    latestListeners.current.onDone();
  };

  const { phase } = check;
  useEffect(() => {
    if (phase === 'waiting') {
      const timer = setInterval(() => handleEvent({ type: 'second passed' }), 1000);
      return () => clearInterval(timer);
    }
    if (phase === 'submitted') {
      const timer = setTimeout(openNext, NOTICE_TIME);
      return () => clearTimeout(timer);
    }
  }, [phase]);

  return {
    check,
    handleEvent,
    skip: () => {
      report('ml_kyc_skip', { screen, type: kycType });
      askForManualReview(socket);
      openNext();
    },
    resubmit: () => {
      if (check.rejections >= MAX_REJECTIONS) {
        askForManualReview(socket);
        report('ml_kyc_switch', { screen, type: kycType, to: 'ml-kyc-c' });
      }
      handleEvent({ type: 'reset' });
    },
  };
}
