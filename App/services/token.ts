import { settings } from 'App/base/settings';
import { local } from 'App/base/time';
import { createClient } from 'App/platform/http';
import { onNetworkBack } from 'App/platform/network';
import { secureStorage, storage } from 'App/platform/storage';
import { withCredentials } from './credentials';
import type { LoginResult, TokenRecord, User } from './records';
import { forgetUnsent } from './unsentPhotos';

const TOKEN = 'tokenObj';
const USER = 'userObj';
/** The wallet reads the sign-in under names of its own. */
const WALLET_TOKEN = '@AUTH/TOKEN';
const WALLET_USER = '@USER/DATA';
/** What screens keep for the member who is signed in. */
const MEMBER_NOTES = ['@userConsents', '@homeFeeds'];

const RENEWAL_DAYS = 10;

type TokenListener = (token: string | null) => void;
type SignInListener = (token: string, country: string | null) => void;

const tokenListeners = new Set<TokenListener>();
const signInListeners = new Set<SignInListener>();

/** Hears the token before anyone can send a request with it, and null at sign-out. */
export const onToken = (listener: TokenListener) => tokenListeners.add(listener);

/** Hears each new sign-in and renewal, with the country found last. */
export const onSignedIn = (listener: SignInListener) => signInListeners.add(listener);

const announce: TokenListener = (token) => {
  for (const listener of tokenListeners) listener(token);
};

/** Counts sign-ins and sign-outs: what was read or asked for before one must not undo it. */
let changes = 0;
let lastJob: Promise<unknown> = Promise.resolve();

/** Storage is slow on phones: a sign-out must not overtake the storing of the sign-in before it. */
function inOrder<T>(job: () => Promise<T>): Promise<T | null> {
  const done = lastJob.then(job).catch(({ name }: Error) => {
    console.error('The stored sign-in could not be reached:', name);
    return null;
  });
  lastJob = done;
  return done;
}

const read = <T>(key: string) =>
  inOrder(async (): Promise<T | null> => JSON.parse((await secureStorage.get(key)) ?? 'null'));

async function keep({ token, user }: LoginResult): Promise<void> {
  announce(token.accessToken);
  storage.get('@countryCode').then((country) => {
    for (const listener of signInListeners) listener(token.accessToken, country);
  });
  await inOrder(async () => {
    await secureStorage.set(TOKEN, JSON.stringify(token));
    await secureStorage.set(USER, JSON.stringify(user));
    await secureStorage.set(WALLET_TOKEN, JSON.stringify(token));
    await secureStorage.set(WALLET_USER, JSON.stringify(user));
  });
}

type Renewal = LoginResult | 'refused' | 'unanswered';

async function renew(): Promise<Renewal> {
  const asked = changes;
  const [token, user] = await Promise.all([read<TokenRecord>(TOKEN), read<User>(USER)]);
  if (!token || !user) return 'refused';
  const answer = await createClient({ baseAddress: settings.API_URL }).post<LoginResult | null>(
    'auth/refresh-token/',
    withCredentials({ email: user.email, refreshToken: token.refreshToken }),
  );
  if (asked !== changes) return 'refused';
  if (!answer.ok) return answer.status === null ? 'unanswered' : 'refused';
  if (answer.status !== 200) await clearToken();
  if (answer.status !== 200 || !answer.data?.token) return 'refused';
  await keep(answer.data);
  return answer.data;
}

let renewal: Promise<Renewal> | null = null;

/** A refresh token serves once: whoever asks meanwhile gets the same answer. */
function sharedRenewal(): Promise<Renewal> {
  renewal ??= renew().finally(() => {
    renewal = null;
  });
  return renewal;
}

let stopWaiting: (() => void) | null = null;

function renewWhenNetworkIsBack(): void {
  stopWaiting ??= onNetworkBack(() => {
    stopWaiting?.();
    stopWaiting = null;
    getValidToken();
  });
}

/** An end that can't be read counts as far away. */
const endsWithin = ({ expiresIn }: TokenRecord, days: number) =>
  local(expiresIn).isBefore(local().add(days, 'day'));

async function usableToken(): Promise<string | null> {
  const stored = await read<TokenRecord>(TOKEN);
  if (!stored || !endsWithin(stored, RENEWAL_DAYS)) return stored?.accessToken ?? null;
  const renewed = await sharedRenewal();
  if (typeof renewed === 'object') return renewed.token.accessToken;
  if (renewed === 'refused' || endsWithin(stored, 0)) return null;
  renewWhenNetworkIsBack();
  return stored.accessToken;
}

async function getValidToken(): Promise<string | null> {
  const asked = changes;
  const token = await usableToken();
  if (asked !== changes) return getValidToken();
  if (token) announce(token);
  return token;
}

async function clearToken(): Promise<void> {
  changes += 1;
  announce(null);
  await inOrder(async () => {
    await secureStorage.remove(TOKEN, USER, WALLET_TOKEN, WALLET_USER);
    await storage.remove(...MEMBER_NOTES);
  });
  forgetUnsent();
}

/** The member's sign-in, kept on the device over restarts. Nothing here rejects. */
export const TokenService = {
  setToken: (result: LoginResult): Promise<void> => {
    changes += 1;
    return keep(result);
  },
  /** The token that may be used now, renewed first when it ends within ten days; null for a guest. */
  getValidToken,
  newToken: async (): Promise<LoginResult | null> => {
    const renewed = await sharedRenewal();
    return typeof renewed === 'object' ? renewed : null;
  },
  clearToken,
};
