import { lacksConsent, readConsentMark } from 'App/features/signup/consents';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { useAppSelector } from 'App/state';
import { useEffect, useState } from 'react';

/** Whether to ask for the member's agreement to changed terms: once for each time that home is made. */
export function useConsentPrompt() {
  const member = useAppSelector(({ user }) => user.info?.uuid);
  const { data } = useLoaded(api.getUserConsent, member ?? null);
  const [isAsking, setAsking] = useState(false);

  useEffect(() => {
    if (!data || !member) return;
    let isCurrent = true;
    readConsentMark().then((mark) => {
      if (isCurrent && lacksConsent(data, member, mark)) setAsking(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [data]);

  return { isAsking, stopAsking: () => setAsking(false) };
}
