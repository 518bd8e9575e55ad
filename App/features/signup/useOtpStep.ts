import { useSubmit } from 'App/requests/useSubmit';
import { logEvent, streamEvent } from 'App/services/analytics';
import { useAppDispatch, useAppSelector } from 'App/state';
import OtpActions from 'App/state/otp';
import { useEffect, useRef, useState } from 'react';
import { type OtpParams, useAccountCreation } from './useAccountCreation';

/** What the screen says about the code. */
export interface Notice {
  /** The service's own words, if it gave any. */
  text?: string;
  /** Translation key of ours. */
  tKey: string;
  value?: string;
  isError?: boolean;
}

const CODE_LIFETIME = 100_000;
/** Several quick taps on "Resend code" ask for one message. */
const MIN_WAIT = 1000;

const ifAhead = (moment: number | null) => (moment && moment > Date.now() ? moment : null);

/** Asks for the one-time code that goes to this phone: when the screen opens, and at each `resend`. */
function useCode(phoneNumber: string, setNotice: (notice: Notice | null) => void) {
  const dispatch = useAppDispatch();
  const [until, setUntil] = useState<number | null>(null);
  const hash = useRef<Promise<string | null>>(Promise.resolve(null));

  const notSent: Notice = { tKey: 'otp_not_sent', value: phoneNumber, isError: true };

  const { isSending, submit } = useSubmit({
    send: async (isResent: boolean) => {
      const earlier = { hash: hash.current, until };
      setUntil(Date.now() + CODE_LIFETIME);
      const request = dispatch(OtpActions.otpRequest({ phoneNumber }));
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
  useEffect(() => void submit(false), []);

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

export function useOtpStep(params: OtpParams) {
  const { email, fullMobileNumber = '' } = useAppSelector(({ registration }) => registration.data) ?? {};
  const [notice, setNotice] = useState<Notice | null>(null);
  const [enteredCode, setEnteredCode] = useState('');
  /** After a refusal the field is empty for the next code, while "Verify" can still send the refused one again. */
  const [isFieldEmpty, setFieldEmpty] = useState(false);
  const code = useCode(fullMobileNumber, setNotice);
  const { isCreating, isLoggingIn, create } = useAccountCreation(params, {
    getHash: async () => {
      const hash = await code.getHash();
      // Without a hash no code was sent, and the notice that says so stays.
      if (hash) setNotice(null);
      return hash;
    },
    onRefused: ({ message }) => {
      setFieldEmpty(true);
      setNotice({ text: message, tKey: 'otp_wrong', isError: true });
    },
  });

  return {
    email,
    phoneNumber: fullMobileNumber,
    notice,
    isCreating,
    isLoggingIn,
    codeUntil: code.until,
    field: {
      value: isFieldEmpty ? '' : enteredCode,
      placeholder: isFieldEmpty ? enteredCode : '',
      onChangeText: (typed: string) => {
        setEnteredCode(typed);
        setFieldEmpty(false);
        if (typed.length === 4) void create(typed);
      },
    },
    verify: enteredCode.length === 4 ? () => create(enteredCode) : undefined,
    expire: () => setNotice({ tKey: 'otp_expired' }),
    /** Undefined while a code is asked for, or checked. */
    resend:
      code.isSending || isCreating
        ? undefined
        : () => {
            setEnteredCode('');
            code.resend();
          },
  };
}
