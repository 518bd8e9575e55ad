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
  const { hash, until, resend } = useCode(fullMobileNumber, setNotice);
  const { create, ...account } = useAccountCreation(params, setNotice);

  const check = (code: string) => {
    if (!hash) return setNotice({ tKey: 'otp_not_sent', value: fullMobileNumber, isError: true });
    setFieldEmpty(true);
    create(code, hash);
  };

  return {
    ...account,
    email,
    phoneNumber: fullMobileNumber,
    notice,
    codeUntil: until,
    field: {
      value: isFieldEmpty ? '' : enteredCode,
      placeholder: isFieldEmpty ? enteredCode : '',
      onChangeText: (typed: string) => {
        setEnteredCode(typed);
        setFieldEmpty(false);
        if (typed.length === 4) check(typed);
      },
    },
    verify: enteredCode.length === 4 ? () => check(enteredCode) : undefined,
    expire: () => setNotice({ tKey: 'otp_expired' }),
    resend: () => {
      setEnteredCode('');
      resend();
    },
  };
}
