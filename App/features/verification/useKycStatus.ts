import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { useAppDispatch, useAppSelector } from 'App/state';
import UserActions from 'App/state/user';
import { useEffect } from 'react';

/**
 * What the back end knows of the member's documents in each country. It is read anew when the member comes back from a
 * step, and when a photo that was being sent has arrived or failed.
 */
export function useKycStatus(photosBeingSent: number) {
  const dispatch = useAppDispatch();
  const member = useAppSelector(({ user }) => user.info);
  const { data, isLoading, isFailed, refusal, load, refresh } = useLoaded(
    () => api.getCommonKycStatus(),
    null,
  );
  const isUnknown = isFailed || refusal !== null;

  useEffect(() => void dispatch(UserActions.userRequest()), []);
  useKeepFresh(refresh, { onVisit: load });
  useEffect(() => {
    if (data || isUnknown) void load();
  }, [photosBeingSent]);

  return {
    status: data,
    /** The last reading failed, so the documents may have changed since. */
    isUnknown,
    isLoading: data === null && !isUnknown,
    load,
    /** The member and their status as they are now, or null where they can't be read. */
    readNow: async () => {
      const status = isLoading || isUnknown ? await load() : data;
      const outcome = member ? null : await dispatch(UserActions.userRequest());
      const known = outcome?.kind === 'done' ? outcome.data : member;
      return status && known ? { status, member: known } : null;
    },
  };
}
