import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

/** Milliseconds before each check: the payment provider reports a payment a little after the guest has come back. */
const DELAY = 3500;
/** The app checks by itself until so many answers have found the payment open. */
const MAX_AUTOMATIC = 3;

/** "unknown": there was no good answer. "ended": paid or failed, and `readStatus` has acted on it. */
export type PaymentFinding = 'open' | 'unknown' | 'ended';

/** "press": the guest has pressed the button. "return": they have come back from the wallet's app. */
type Cause = 'automatic' | 'press' | 'return';

export interface CheckState {
  isChecking: boolean;
  /** How many automatic checks have found the payment open. */
  openCount: number;
  hasFailed: boolean;
}

export const NOT_CHECKED: CheckState = { isChecking: false, openCount: 0, hasFailed: false };

/**
 * Reads how the payment stands, and acts on it. `isLast`: the guest has pressed the button after all automatic checks. When
 * `isCurrent` answers false, the guest has left the page, and the answer must do nothing.
 */
type ReadStatus = (isLast: boolean, isCurrent: () => boolean) => Promise<PaymentFinding>;

/** Checks a payment, never twice at the same time. */
export function statusChecks(readStatus: ReadStatus, onChange: (state: CheckState) => void) {
  let state = NOT_CHECKED;
  let timer: ReturnType<typeof setTimeout>;
  let stops = 0;
  /** The guest has come back from the wallet's app during a check, whose answer may be from before they paid. */
  let isOutdated = false;

  const change = (next: Partial<CheckState>) => {
    state = { ...state, ...next };
    onChange(state);
  };

  const finish = (finding: PaymentFinding, cause: Cause) => {
    const isCounted = finding === 'open' && cause === 'automatic';
    const openCount = state.openCount + (isCounted ? 1 : 0);
    change({ openCount, isChecking: false, hasFailed: state.hasFailed || finding === 'unknown' });
    if (finding === 'ended') return;
    if (isCounted && openCount < MAX_AUTOMATIC) check('automatic');
    else if (isOutdated) check('return');
  };

  function check(cause: Cause): void {
    if (state.isChecking) {
      isOutdated ||= cause === 'return';
      return;
    }
    isOutdated = false;
    const isLast = cause === 'press' && state.openCount >= MAX_AUTOMATIC;
    const stopsBefore = stops;
    const isCurrent = () => stops === stopsBefore;
    change({ isChecking: true });
    timer = setTimeout(async () => {
      const finding = await readStatus(isLast, isCurrent);
      if (isCurrent()) finish(finding, cause);
    }, DELAY);
  }

  return {
    check,
    stop: () => {
      stops += 1;
      clearTimeout(timer);
      change({ isChecking: false });
    },
  };
}

/** Checks a payment while its page is in view, from `start` on. */
export function useStatusChecks(readStatus: ReadStatus) {
  const latest = useRef(readStatus);
  latest.current = readStatus;
  const [state, setState] = useState(NOT_CHECKED);
  const [{ check, stop }] = useState(() => statusChecks((...given) => latest.current(...given), setState));
  const [isProcessing, setProcessing] = useState(false);
  const hasStarted = useRef(false);

  /** Call when the guest has come back from the provider's page, or the wallet's app has opened. */
  const start = () => {
    hasStarted.current = true;
    setProcessing(true);
    check('automatic');
  };
  useFocusEffect(
    useCallback(() => {
      if (hasStarted.current) check('automatic');
      return stop;
    }, [check, stop]),
  );
  return { ...state, isProcessing, start, check };
}
