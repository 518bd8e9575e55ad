import { api } from 'App/services/api';
import type { LoginResult } from 'App/services/records';
import { useEffect, useState } from 'react';

export interface PartnerLink {
  token?: string;
  uid?: string;
}

type Answer = LoginResult | 'expired' | 'unreachable' | null;

/** Exchanges the link for a sign-in. A link works once, so it is sent once, and again only where no answer came. */
export function usePartnerLink({ token, uid }: PartnerLink = {}) {
  const [answer, setAnswer] = useState<Answer>(null);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    let isCurrent = true;
    setAnswer(null);
    api.magicLinkLogin({ token, uid }).then(({ ok, data, problem }) => {
      if (!isCurrent) return;
      if (ok) return setAnswer(data);
      setAnswer(problem === 'CLIENT_ERROR' ? 'expired' : 'unreachable');
    });
    return () => {
      isCurrent = false;
    };
  }, [token, uid, attempt]);

  return { answer, retry: () => setAttempt(attempt + 1) };
}
