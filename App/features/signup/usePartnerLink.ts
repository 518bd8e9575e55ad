import { storage } from 'App/platform/storage';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { isSpent } from './spentLink';

/** Whose link was sent and got no answer yet. */
const SENT_FOR = '@partnerLinkSentFor';

export interface PartnerLink {
  token?: string;
  uid?: string;
}

/** Exchanges the link for a sign-in. A link works once, so it is sent once, and again only when `load` is called. */
export function usePartnerLink({ token, uid = '' }: PartnerLink = {}) {
  const link = `${token} ${uid}`;

  const logIn = async () => {
    const unanswered = await storage.get(SENT_FOR);
    // Until there is an answer: the app may be closed meanwhile.
    await storage.set(SENT_FOR, uid).catch(() => undefined);
    const answer = await api.magicLinkLogin({ token, uid });
    if (answer.ok) {
      await storage.remove(SENT_FOR);
      return answer;
    }
    // A spent link is refused as a wrong password is, with a status that elsewhere says nothing about what was sent.
    // Where an answer was lost before, that very request may have spent it: then nothing is known of the booking.
    if (!isSpent(answer.data) || unanswered === uid) return answer;
    await storage.remove(SENT_FOR);
    return { ...answer, status: 410 };
  };
  return useLoaded(logIn, token ? link : null);
}
