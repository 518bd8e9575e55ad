import { api } from 'App/services/api';
import { useLoaded } from 'App/services/useLoaded';
import { useRef } from 'react';
import { isSpent } from './spentLink';

export interface PartnerLink {
  token?: string;
  uid?: string;
}

/** Exchanges the link for a sign-in. A link works once, so it is sent once, and again only when `load` is called. */
export function usePartnerLink({ token, uid }: PartnerLink = {}) {
  const link = `${token} ${uid}`;
  const unanswered = useRef('');

  const logIn = async () => {
    const answer = await api.magicLinkLogin({ token, uid });
    if (answer.ok) return answer;
    // A spent link is refused as a wrong password is, with a status that elsewhere says nothing about what was sent.
    // Where an answer was lost before, that very request may have spent it: then nothing is known of the booking.
    if (isSpent(answer.data) && unanswered.current !== link) return { ...answer, status: 410 };
    unanswered.current = link;
    return answer;
  };
  return useLoaded(logIn, token ? link : null);
}
