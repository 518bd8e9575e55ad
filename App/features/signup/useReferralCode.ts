import { useAppSelector } from 'App/state';
import { useEffect } from 'react';

interface ReferralForm {
  setFieldValue: (field: 'referralCode', code: string) => unknown;
}

/** Puts the code of a friend's link into the form when somebody opens the link during the sign-up. */
export function useReferralCode({ setFieldValue }: ReferralForm): void {
  const code = useAppSelector(({ registration }) => registration.data?.referralCode);
  useEffect(() => {
    if (code) void setFieldValue('referralCode', code);
  }, [code]);
}
