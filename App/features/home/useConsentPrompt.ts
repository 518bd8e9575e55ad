import { lacksConsent, readConsentMark } from 'App/features/signup/consents';
import { api } from 'App/services/api';
import { useAppSelector } from 'App/state';
import { useEffect, useState } from 'react';

/** Whether to ask for the member's agreement to changed terms: once for each time that home is made. */
export function useConsentPrompt() {
  const member = useAppSelector(({ user }) => user.info?.uuid);
  const [isAsking, setAsking] = useState(false);

  useEffect(() => {
    if (!member) return;
    let isCurrent = true;
    Promise.all([api.getUserConsent(), readConsentMark()])
      .then(([{ ok, data }, mark]) => {
        if (isCurrent && ok && lacksConsent(data, member, mark)) setAsking(true);
      })
      .catch((error) => console.log('The consents could not be read', error));
    return () => {
      isCurrent = false;
    };
  }, [member]);

  return { isAsking, stopAsking: () => setAsking(false) };
}
