/*
 * Requests the member and their documents on mount and derives from the stored status what the
 * page may show.
 */
import { useAppDispatch, useAppSelector } from 'App/state';
import KycActions from 'App/state/kyc';
import UserActions from 'App/state/user';
import { useEffect } from 'react';

/** What the member may see and do here, read anew with each page. */
export function useVerification() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(({ user }) => user.info?.kycStatus);
  const isRunning = useAppSelector(({ user, kyc }) => Boolean(user.fetching || kyc.fetching));
  useEffect(() => {
    void dispatch(UserActions.userRequest());
    void dispatch(KycActions.kycGetRequest());
  }, []);
  const isVerified = status === 'approved';
  // Without a known status both isVerified and isClosed are false, so there is neither price
  // footer nor gate.
  return { isRunning, isVerified, isClosed: status !== undefined && !isVerified };
}
