import { useSubmit } from 'App/requests/useSubmit';
import { logEvent, streamEvent } from 'App/services/analytics';
import { useAppDispatch } from 'App/state';
import OtpActions from 'App/state/otp';
import { useEffect, useRef, useState } from 'react';
import type { Notice } from './OtpNotice';

const LIFETIME = 100_000;
/** Several quick taps ask for one message. */
const REST = 1000;

const ifAhead = (moment: number | null) => (moment && moment > Date.now() ? moment : null);

/** The one-time code that goes to this phone, asked for when the screen opens and at each `resend`. */
export function useCode(phoneNumber: string, notify: (notice: Notice | null) => void) {
  const dispatch = useAppDispatch();
  const [until, setUntil] = useState<number | null>(null);
  const hash = useRef<Promise<string | null>>(Promise.resolve(null));

  const notSent: Notice = { tKey: 'otp_not_sent', value: phoneNumber, isError: true };

  const { isSending, submit } = useSubmit({
    send: async (isResent: boolean) => {
      const earlier = { hash: hash.current, until };
      setUntil(Date.now() + LIFETIME);
      const request = dispatch(OtpActions.otpRequest({ phoneNumber }));
      // Without a new code, the one that the phone has already still counts.
      hash.current = request.then((answer) => (answer.kind === 'done' ? answer.data.hash : earlier.hash));
      const [answer] = await Promise.all([request, new Promise((end) => setTimeout(end, REST))]);
      if (answer.kind === 'done') return { kind: 'done', data: isResent };
      setUntil(ifAhead(earlier.until));
      return answer;
    },
    onDone: (isResent) => {
      if (isResent) notify({ tKey: 'otp_resent' });
    },
    onRefused: ({ message }) => notify({ ...notSent, text: message }),
    onFailed: (message) => notify({ ...notSent, text: message }),
  });
  useEffect(() => void submit(false), []);

  return {
    /** Comes with the answer: the message can be faster. Null while no code was sent. */
    hash: () => hash.current,
    /** When the clock ends; null without a code on its way. */
    until,
    isSending,
    resend: () => {
      notify(null);
      logEvent({ key: 'otp_resend' }, ['firebase']);
      streamEvent({ data: { type: 'otp_resend' } });
      void submit(true);
    },
  };
}
