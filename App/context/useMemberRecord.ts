import { useAppDispatch, useAppSelector } from 'App/state';
import UserActions from 'App/state/user';
import { useEffect } from 'react';

/** Loads the member's record if it is missing: it may not have come after the log-in. */
export function useMemberRecord(): void {
  const dispatch = useAppDispatch();
  const uuid = useAppSelector((state) => state.user.info?.uuid);
  useEffect(() => {
    if (!uuid) dispatch(UserActions.userRequest());
  }, []);
}
