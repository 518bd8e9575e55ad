import { api } from 'App/services/api';
import { useLoaded } from 'App/services/useLoaded';
import { isSpent } from './spentLink';

export interface PartnerLink {
  token?: string;
  uid?: string;
}

/** A spent link is refused as a wrong password is, with a status that elsewhere says nothing about what was sent. */
async function logIn(link: PartnerLink) {
  const answer = await api.magicLinkLogin(link);
  return !answer.ok && isSpent(answer.data) ? { ...answer, status: 410 } : answer;
}

/** Exchanges the link for a sign-in. A link works once, so it is sent once, and again only when `load` is called. */
export const usePartnerLink = ({ token, uid }: PartnerLink = {}) =>
  useLoaded(() => logIn({ token, uid }), `${token} ${uid}`);
