import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { type Finding, NOT_CHECKED, statusChecks } from './statusChecks';

type Ask = (isLast: boolean, isCurrent: () => boolean) => Promise<Finding>;

/** Checks that rest while the guest is on another screen, and are over when they leave. */
export function useStatusChecks(ask: Ask) {
  const latest = useRef(ask);
  latest.current = ask;
  const [state, setState] = useState(NOT_CHECKED);
  const [{ check, stop }] = useState(() =>
    statusChecks({ ask: (...given) => latest.current(...given), onChange: setState }),
  );
  const [isProcessing, setProcessing] = useState(false);
  const hasBegun = useRef(false);

  /** The provider has the payment now: from here on the app asks what became of it. */
  const begin = () => {
    hasBegun.current = true;
    setProcessing(true);
    check('itself');
  };
  useFocusEffect(
    useCallback(() => {
      if (hasBegun.current) check('itself');
      return stop;
    }, [check, stop]),
  );
  return { ...state, isProcessing, begin, check };
}
