import { logEvent, streamEvent } from 'App/services/analytics';
import { useAppSelector } from 'App/state';
import OtpActions from 'App/state/otp';
import { useAnswer } from 'App/state/useAnswer';
import { useEffect, useState } from 'react';
import type { Notice } from './OtpNotice';

const LIFETIME = 100_000;

/** The one-time code that goes to this phone, asked for when the screen opens and at each `resend`. */
export function useCode(phoneNumber: string, notify: (notice: Notice | null) => void) {
  const otp = useAppSelector((state) => state.otp);
  const [isResent, setResent] = useState(false);
  const [until, setUntil] = useState<number | null>(null);

  const { send } = useAnswer(otp, ({ hash }) => {
    if (hash && isResent) notify({ tKey: 'otp_resent' });
    if (hash) return;
    setUntil(null);
    notify({ tKey: 'otp_not_sent', value: phoneNumber, isError: true });
  });
  const request = () => {
    setUntil(Date.now() + LIFETIME);
    send(OtpActions.otpRequest({ phoneNumber }));
  };
  useEffect(request, []);

  return {
    hash: otp.hash?.hash,
    /** When the clock ends; null without a code on its way. */
    until,
    resend: () => {
      setResent(true);
      notify(null);
      logEvent({ key: 'otp_resend' }, ['firebase']);
      streamEvent({ data: { type: 'otp_resend' } });
      request();
    },
  };
}
