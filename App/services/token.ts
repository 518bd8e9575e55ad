import { settings } from 'App/base/settings';
import { readAs } from 'App/base/shape';
import { local } from 'App/base/time';
import { createClient } from 'App/platform/http';
import type { HttpResponse } from 'App/platform/http/types';
import { onNetworkBack } from 'App/platform/network';
import { oneTabAtATime } from 'App/platform/otherTabs';
import { withCredentials } from './credentials';
import { LoginResult, type TokenRecord } from './records';
import { refusalOf } from './refusal';
import * as session from './session';
import { signInStore } from './signInStore';

const RENEWAL_DAYS = 10;

/** A failure tells nothing about the sign-in: its token serves as long as it is good. */
type Renewal = LoginResult | 'refused' | 'failed';

/** A page in place of an answer comes from somewhere on the way. */
const isRefused = (answer: HttpResponse<unknown>) =>
  typeof answer.data !== 'string' && (answer.status === 401 || refusalOf(answer) !== null);

async function renew(spent: string): Promise<Renewal> {
  const isPresent = session.presentSignIn();
  const [token, user] = await Promise.all([signInStore.token(), signInStore.user()]);
  if (!isPresent()) return 'failed';
  if (!token || !user) return session.refuse();
  if (token.accessToken !== spent) {
    // Another tab was faster, and a refresh token serves once.
    session.carryNew(token.accessToken);
    return { token, user };
  }
  const answer = await createClient({ baseAddress: settings.API_URL }).post(
    'auth/refresh-token/',
    withCredentials({ email: user.email, refreshToken: token.refreshToken }),
  );
  if (!isPresent()) return 'failed';
  if (answer.status === null) renewWhenNetworkIsBack();
  if (isRefused(answer) || (answer.ok && answer.status !== 200)) return session.refuse();
  const renewed = readAs(LoginResult, answer.data);
  if (!answer.ok || !renewed.ok) return 'failed';
  await session.keep(renewed.data);
  return renewed.data;
}

let renewal: Promise<Renewal> | null = null;

/** A refresh token serves once: whoever asks meanwhile gets the same answer. */
function sharedRenewal(spent: string): Promise<Renewal> {
  renewal ??= oneTabAtATime('korvi-renewal', () => renew(spent)).finally(() => {
    renewal = null;
  });
  return renewal;
}

let stopWaiting: (() => void) | null = null;

function renewWhenNetworkIsBack(): void {
  stopWaiting ??= onNetworkBack(() => {
    stopWaiting?.();
    stopWaiting = null;
    if (session.tokenInUse()) void getValidToken();
  });
}

/** An end that can't be read counts as far away. */
const endsWithin = ({ expiresIn }: TokenRecord, days: number) =>
  local(expiresIn).isBefore(local().add(days, 'day'));

async function usableToken(): Promise<string | null> {
  const stored = await signInStore.token();
  if (!stored || !endsWithin(stored, RENEWAL_DAYS)) return stored?.accessToken ?? session.tokenInUse();
  const renewed = await sharedRenewal(stored.accessToken);
  if (typeof renewed === 'object') return renewed.token.accessToken;
  return renewed === 'refused' || endsWithin(stored, 0) ? null : stored.accessToken;
}

/** The token that may be used now, renewed first when it ends within ten days; null for a visitor. */
async function getValidToken(): Promise<string | null> {
  const isPresent = session.presentSignIn();
  const token = await usableToken();
  if (!isPresent()) return session.tokenInUse() && getValidToken();
  if (token) session.carry(token);
  return token;
}

/** As `getValidToken`, but nobody waits for a renewal while the stored token is good: it goes on behind the screens. */
async function currentToken(): Promise<string | null> {
  const isPresent = session.presentSignIn();
  const stored = await signInStore.token();
  if (!stored) return null;
  if (!isPresent() || endsWithin(stored, 0)) return getValidToken();
  session.carry(stored.accessToken);
  void getValidToken();
  return stored.accessToken;
}

const PAUSE = 60_000;
/** A fresh token that one service refuses as well: for a while, renewing it is no help. */
let unhelpful = { token: '', until: 0 };

/**
 * Sends a request as whoever is signed in. A member whose token is not taken gets a new one, once for all requests under
 * way, and the request goes out again. An answer to somebody who has left since is kept from whoever has come.
 */
export async function asPresentMember<T, E>(
  send: () => Promise<HttpResponse<T, E>>,
): Promise<HttpResponse<T, E>> {
  const token = session.tokenInUse();
  if (token === null) return send();
  const isPresent = session.presentSignIn();
  const answer = await send();
  if (!isPresent()) return answer.status === 401 || session.tokenInUse() ? session.OVERTAKEN : answer;
  if (answer.status !== 401 || (token === unhelpful.token && Date.now() < unhelpful.until)) return answer;
  const isRenewed = token !== session.tokenInUse() || typeof (await sharedRenewal(token)) === 'object';
  if (!isPresent()) return session.OVERTAKEN;
  if (!isRenewed) return answer;
  const fresh = session.tokenInUse() ?? '';
  const second = await send();
  if (second.status === 401) unhelpful = { token: fresh, until: Date.now() + PAUSE };
  return isPresent() ? second : session.OVERTAKEN;
}

/** The member's sign-in, kept on the device over restarts. Nothing here rejects. */
export const TokenService = {
  setToken: session.enter,
  getValidToken,
  currentToken,
  newToken: async (): Promise<LoginResult | null> => {
    const stored = await signInStore.token();
    const renewed = stored && (await sharedRenewal(stored.accessToken));
    return typeof renewed === 'object' ? renewed : null;
  },
  clearToken: session.leave,
};
