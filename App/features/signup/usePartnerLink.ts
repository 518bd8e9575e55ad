import { storage } from 'App/platform/storage';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { isSpentLink } from './spentLink';

/** Holds the `uid` of a link that was sent and got no answer yet. */
const UNANSWERED_KEY = '@partnerLinkSentFor';

export interface PartnerLink {
  token?: string;
  uid?: string;
}

/** Exchanges the link for a sign-in. A link works once, so it is sent once, and again only when `load` is called. */
export function usePartnerLink({ token, uid = '' }: PartnerLink = {}) {
  const link = `${token} ${uid}`;

  const logIn = async () => {
    const unanswered = await storage.get(UNANSWERED_KEY);
    // Before the link is sent: the app may be closed before the answer comes.
    await storage.set(UNANSWERED_KEY, uid).catch(() => undefined);
    const answer = await api.magicLinkLogin({ token, uid });
    if (answer.ok) {
      await storage.remove(UNANSWERED_KEY);
      return answer;
    }
    // The service refuses a spent link with 401, which counts as "try again" elsewhere; 410 makes it a refusal. But if the
    // answer to an earlier request was lost, that request may have spent the link, and the page must not say that the
    // booking has expired.
    if (!isSpentLink(answer.data) || unanswered === uid) return answer;
    await storage.remove(UNANSWERED_KEY);
    return { ...answer, status: 410 };
  };
  return useLoaded(logIn, token ? link : null);
}
