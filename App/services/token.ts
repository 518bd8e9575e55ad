import { settings } from 'App/base/settings';
import { readAs } from 'App/base/shape';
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

/** "refused": the member has to log in again. "failed": the old token serves as long as it is good. */
type Renewal = LoginResult | 'refused' | 'failed';

/** A web page in place of JSON comes from something between, such as a hotel's network, and not from the service. */
const isRefused = (answer: HttpResponse<unknown>) =>
  typeof answer.data !== 'string' && (answer.status === 401 || refusalOf(answer) !== null);

/** Exchanges the stored refresh token for a new sign-in, unless another tab has renewed the `spent` token already. */
async function renew(spent: string): Promise<Renewal> {
  const isPresent = session.presentPerson();
  const [token, user] = await Promise.all([signInStore.token(), signInStore.user()]);
  if (!isPresent()) return 'failed';
  if (!token || !user) return session.endRefusedSignIn();
  if (token.accessToken !== spent) {
    session.setNewToken(token.accessToken);
    return { token, user };
  }
  const answer = await createClient({ baseAddress: settings.API_URL }).post(
    'auth/refresh-token/',
    withCredentials({ email: user.email, refreshToken: token.refreshToken }),
  );
  if (!isPresent()) return 'failed';
  if (answer.status === null) renewWhenNetworkIsBack();
  if (isRefused(answer) || (answer.ok && answer.status !== 200)) return session.endRefusedSignIn();
  const renewed = readAs(LoginResult, answer.data);
  if (!answer.ok || !renewed.ok) return 'failed';
  await session.storeSignIn(renewed.data);
  return renewed.data;
}

let renewal: Promise<Renewal> | null = null;

/** The service takes a refresh token once. So there is one renewal at a time, and all who ask meanwhile share it. */
function renewOnce(spent: string): Promise<Renewal> {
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

/** A date that can't be read counts as far away. */
const endsWithin = ({ expiresIn }: TokenRecord, days: number) =>
  Date.parse(expiresIn) < Date.now() + days * 86_400_000;

async function readOrRenewToken(): Promise<string | null> {
  const stored = await signInStore.token();
  if (!stored || !endsWithin(stored, RENEWAL_DAYS)) return stored?.accessToken ?? session.tokenInUse();
  const renewed = await renewOnce(stored.accessToken);
  if (typeof renewed === 'object') return renewed.token.accessToken;
  return renewed === 'refused' || endsWithin(stored, 0) ? null : stored.accessToken;
}

/** The token that may be used now, renewed first when it ends within ten days; null for a visitor. */
async function getValidToken(): Promise<string | null> {
  const isPresent = session.presentPerson();
  const token = await readOrRenewToken();
  if (!isPresent()) return session.tokenInUse() && getValidToken();
  if (token) session.setToken(token);
  return token;
}

/** As `getValidToken`, but a token that is still good is answered at once, and renewed while the app goes on. */
async function currentToken(): Promise<string | null> {
  const isPresent = session.presentPerson();
  const stored = await signInStore.token();
  if (!stored) return null;
  if (!isPresent() || endsWithin(stored, 0)) return getValidToken();
  session.setToken(stored.accessToken);
  void getValidToken();
  return stored.accessToken;
}

const PAUSE = 60_000;
/** A token that was refused although it had just been renewed. For a while, a 401 with it leads to no further renewal. */
let refusedAnew = { token: '', until: 0 };

/**
 * Sends a request in the name of whoever is signed in. When the service does not take the member's token, the token is
 * renewed, once for all requests under way, and the request sent again. An answer that comes after its member has left
 * is not given to the next one.
 */
export async function sendAsMember<T, E>(
  send: () => Promise<HttpResponse<T, E>>,
): Promise<HttpResponse<T, E>> {
  const token = session.tokenInUse();
  if (token === null) return send();
  const isSignedIn = session.presentSignIn();
  const answer = await send();
  if (!isSignedIn()) return answer.status === 401 || session.tokenInUse() ? session.OVERTAKEN : answer;
  if (answer.status !== 401 || (token === refusedAnew.token && Date.now() < refusedAnew.until)) return answer;
  const isRenewed = token !== session.tokenInUse() || typeof (await renewOnce(token)) === 'object';
  if (!isSignedIn()) return session.OVERTAKEN;
  if (!isRenewed) return answer;
  const renewed = session.tokenInUse() ?? '';
  const second = await send();
  if (second.status === 401) refusedAnew = { token: renewed, until: Date.now() + PAUSE };
  return isSignedIn() ? second : session.OVERTAKEN;
}

/** The member's sign-in, stored on the device over restarts. Nothing here rejects. */
export const TokenService = {
  setToken: session.signIn,
  getValidToken,
  currentToken,
  newToken: async (): Promise<LoginResult | null> => {
    const stored = await signInStore.token();
    const renewed = stored && (await renewOnce(stored.accessToken));
    return typeof renewed === 'object' ? renewed : null;
  },
  clearToken: session.signOut,
};
