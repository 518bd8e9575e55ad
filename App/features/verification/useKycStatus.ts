import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { useAppDispatch, useAppSelector } from 'App/state';
import UserActions from 'App/state/user';
import { useEffect } from 'react';

/**
 * What the back end knows of the member in every country. Whoever comes back from a step has handed something in, and so
 * has a photo that was still on its way: then it is read anew.
 */
export function useKycStatus(photosOnTheirWay: number) {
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
  }, [photosOnTheirWay]);

  return {
    status: data,
    /** The latest look failed: what is shown may have changed. */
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
