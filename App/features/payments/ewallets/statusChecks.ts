/** Milliseconds: payment providers tell of a payment a little later than the guest is back. */
const WAIT = 3500;
/** So often in a row the app asks by itself. */
const AUTOMATIC = 3;

/** "open": not settled yet. "unknown": the question failed. "ended": whoever asked has acted on it. */
export type Finding = 'open' | 'unknown' | 'ended';

/** "itself" goes on until it was answered three times; a "return" is that of the guest from another app. */
type Cause = 'itself' | 'press' | 'return';

export interface CheckState {
  isChecking: boolean;
  /** How many of the app's own questions found the payment open. */
  counted: number;
  hasFailed: boolean;
}

export const NOT_CHECKED: CheckState = { isChecking: false, counted: 0, hasFailed: false };

interface Questions {
  /** `isLast`: by hand, after all those of the app. Nothing may be done with an answer when `isCurrent` says no. */
  ask(isLast: boolean, isCurrent: () => boolean): Promise<Finding>;
  onChange(state: CheckState): void;
}

/** Asks how a payment stands, one question at a time. */
export function statusChecks({ ask, onChange }: Questions) {
  let state = NOT_CHECKED;
  let timer: ReturnType<typeof setTimeout>;
  let run = 0;
  /** The guest came back while the answer was on its way: it may be from before they paid. */
  let isOutdated = false;

  const change = (next: Partial<CheckState>) => {
    state = { ...state, ...next };
    onChange(state);
  };

  const answered = (finding: Finding, cause: Cause) => {
    const counted = state.counted + (finding === 'open' && cause === 'itself' ? 1 : 0);
    const goesOn = counted > state.counted && counted < AUTOMATIC;
    change({ counted, isChecking: false, hasFailed: state.hasFailed || finding === 'unknown' });
    if (finding === 'ended') return;
    if (goesOn) check('itself');
    else if (isOutdated) check('return');
  };

  function check(cause: Cause): void {
    if (state.isChecking) {
      isOutdated ||= cause === 'return';
      return;
    }
    isOutdated = false;
    const isLast = cause === 'press' && state.counted >= AUTOMATIC;
    const mine = run;
    const isCurrent = () => mine === run;
    change({ isChecking: true });
    timer = setTimeout(async () => {
      const finding = await ask(isLast, isCurrent);
      if (isCurrent()) answered(finding, cause);
    }, WAIT);
  }

  return {
    check,
    /** For when the guest has left: what is still on its way counts no more. */
    stop: () => {
      run += 1;
      clearTimeout(timer);
      change({ isChecking: false });
    },
  };
}
