import { useAppSelector } from 'App/state';
import { useState } from 'react';
import type { Notice } from './OtpNotice';
import { type OtpParams, useAccountCreation } from './useAccountCreation';
import { useCode } from './useCode';

export function useOtpStep(params: OtpParams) {
  const { email, fullMobileNumber = '' } = useAppSelector(({ registration }) => registration.data) ?? {};
  const [notice, setNotice] = useState<Notice | null>(null);
  const [enteredCode, setEnteredCode] = useState('');
  /** A refused code makes room for the next one, though Verify can still send it again. */
  const [isFieldEmpty, setFieldEmpty] = useState(false);
  const code = useCode(fullMobileNumber, setNotice);
  const { isCreating, isLoggingIn, create } = useAccountCreation(params, {
    hash: async () => {
      const hash = await code.hash();
      // Why there is none stays to be read.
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
