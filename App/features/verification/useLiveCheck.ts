import { onMessage } from 'App/services/answer';
import { KycUpdate } from 'App/services/records';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type LiveCheckEvent, MOST_REJECTIONS, next, START } from './liveCheck';
import { askForManualReview } from './manualReview';
import { report } from './report';
import { type CaptureParams, KYC_UPDATES } from './types';

const NOTICE = 1000;

interface Listeners {
  /** The machine has spoken about the photo. */
  onResult: () => void;
  /** The next step's turn. */
  onDone: () => void;
}

/** Follows a photo from its upload to the machine's word on it. */
export function useLiveCheck({ screen, kycType, socket }: CaptureParams, listeners: Listeners) {
  const latest = useRef(START);
  const [check, setCheck] = useState(START);
  /** False when the event changed nothing. */
  const tell = useCallback((event: LiveCheckEvent) => {
    const before = latest.current;
    latest.current = next(before, event);
    setCheck(latest.current);
    return latest.current !== before;
  }, []);

  const latestListeners = useRef(listeners);
  latestListeners.current = listeners;

  useEffect(() => {
    if (kycType !== 'ml-kyc-a' || !socket) return;
    return onMessage(socket, KYC_UPDATES, KycUpdate, (result) => {
      if (result.type !== screen || !tell({ type: 'result', result })) return;
      latestListeners.current.onResult();
      const { status, error } = result;
      report('ml_kyc_status', { screen, status, ...(status === 'rejected' && { reason: error ?? '' }) });
    });
  }, []);

  const leave = () => {
    tell({ type: 'over' });
    latestListeners.current.onDone();
  };

  const { phase } = check;
  useEffect(() => {
    if (phase === 'waiting') {
      const timer = setInterval(() => tell({ type: 'second passed' }), 1000);
      return () => clearInterval(timer);
    }
    if (phase === 'submitted') {
      const timer = setTimeout(leave, NOTICE);
      return () => clearTimeout(timer);
    }
  }, [phase]);

  return {
    check,
    tell,
    skip: () => {
      report('ml_kyc_skip', { screen, type: kycType });
      askForManualReview(socket);
      leave();
    },
    resubmit: () => {
      if (check.rejections >= MOST_REJECTIONS) {
        askForManualReview(socket);
        report('ml_kyc_switch', { screen, type: kycType, to: 'ml-kyc-c' });
      }
      tell({ type: 'over' });
    },
  };
}
