import { CODE_LENGTH, readCode } from 'App/domain/signIn/readCode';
import { type Notice, useCode } from 'App/domain/signIn/useCode';
import { useAppSelector } from 'App/state';
import { useState } from 'react';
import { type OtpParams, useAccountCreation } from './useAccountCreation';

export function useOtpStep(params: OtpParams) {
  const { email, fullMobileNumber = '' } = useAppSelector(({ registration }) => registration.data) ?? {};
  const [notice, setNotice] = useState<Notice | null>(null);
  const [enteredCode, setEnteredCode] = useState('');
  /** After a refusal the field is empty for the next code, while "Verify" can still send the refused one again. */
  const [isFieldEmpty, setFieldEmpty] = useState(false);
  const code = useCode({ phoneNumber: fullMobileNumber }, setNotice);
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

  const shownCode = isFieldEmpty ? '' : enteredCode;
  return {
    email,
    phoneNumber: fullMobileNumber,
    notice,
    isCreating,
    isLoggingIn,
    codeUntil: code.until,
    field: {
      value: shownCode,
      placeholder: isFieldEmpty ? enteredCode : '',
      onChangeText: (text: string) => {
        const typed = readCode(text, shownCode);
        if (typed === null) return;
        setEnteredCode(typed);
        setFieldEmpty(false);
        if (typed.length === CODE_LENGTH) void create(typed);
      },
    },
    verify: enteredCode.length === CODE_LENGTH ? () => create(enteredCode) : undefined,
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
