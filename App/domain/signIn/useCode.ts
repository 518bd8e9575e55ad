import type { TextKey } from 'App/base/translations/en';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent, streamEvent } from 'App/services/analytics';
import { useAppDispatch } from 'App/state';
import OtpActions from 'App/state/otp';
import type { Argument } from 'App/state/tasks';
import { useEffect, useRef, useState } from 'react';

/** What the screen says about the code. */
export interface Notice {
  /** The service's own words, if it gave any. */
  text?: string;
  tKey: TextKey;
  value?: string;
  isError?: boolean;
}

const CODE_LIFETIME = 100_000;
/** Several quick taps on "Resend code" ask for one message. */
const MIN_WAIT = 1000;

const ifAhead = (moment: number | null) => (moment && moment > Date.now() ? moment : null);

/**
 * Asks for the one-time code that goes to a phone: when the screen opens, and at each `resend`. Where the page before has
 * asked already, `firstHash` is what the back end gave for that code.
 */
export function useCode(
  phone: Argument<'getOtp'>,
  setNotice: (notice: Notice | null) => void,
  firstHash: string | null = null,
) {
  const dispatch = useAppDispatch();
  const [until, setUntil] = useState(() => (firstHash ? Date.now() + CODE_LIFETIME : null));
  const hash = useRef<Promise<string | null>>(Promise.resolve(firstHash));

  const notSent: Notice = { tKey: 'otp_not_sent', value: phone.phoneNumber, isError: true };

  const { isSending, submit } = useSubmit({
    send: async (isResent: boolean) => {
      const earlier = { hash: hash.current, until };
      setUntil(Date.now() + CODE_LIFETIME);
      const request = dispatch(OtpActions.otpRequest(phone));
      // Without a new code, the one that the phone has already still counts.
      hash.current = request.then((answer) => (answer.kind === 'done' ? answer.data.hash : earlier.hash));
      const [answer] = await Promise.all([request, new Promise((end) => setTimeout(end, MIN_WAIT))]);
      if (answer.kind === 'done') return { kind: 'done', data: isResent };
      setUntil(ifAhead(earlier.until));
      return answer;
    },
    onDone: (isResent) => {
      if (isResent) setNotice({ tKey: 'otp_resent' });
    },
    onRefused: ({ message }) => setNotice({ ...notSent, text: message }),
    onFailed: (message) => setNotice({ ...notSent, text: message }),
  });
  useEffect(() => {
    if (!firstHash) void submit(false);
  }, []);

  return {
    /** Waits for the answer, as the message with the code can be faster. Null while no code was sent. */
    getHash: () => hash.current,
    /** The moment when the code expires, in milliseconds; null when none is on its way. */
    until,
    isSending,
    resend: () => {
      setNotice(null);
      logEvent({ key: 'otp_resend' }, ['firebase']);
      streamEvent({ data: { type: 'otp_resend' } });
      void submit(true);
    },
  };
}
