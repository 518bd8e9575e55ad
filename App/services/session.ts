import { clearCookies } from 'App/platform/cookies';
import type { HttpResponse } from 'App/platform/http/types';
import { storage } from 'App/platform/storage';
import type { LoginResult } from './records';
import { followOtherTabs, signInStore } from './signInStore';
import { forgetUnsent } from './unsentPhotos';

/** What can happen to the member apart from this app's own sign-out. */
export type MemberChange =
  /** The service takes the sign-in no more. What the device holds of the member waits for their return. */
  | 'refused'
  /** Another tab has signed out, or somebody else in. */
  | 'gone'
  /** Somebody else than the last time signs in here. Told before their sign-in is answered. */
  | 'replaced';

function listeners<Told extends unknown[]>() {
  const all = new Set<(...told: Told) => void>();
  return {
    add: (listener: (...told: Told) => void) => {
      all.add(listener);
      return () => void all.delete(listener);
    },
    tell: (...told: Told) => {
      for (const listener of all) listener(...told);
      return all.size > 0;
    },
  };
}

const tokens = listeners<[token: string | null]>();
const signIns = listeners<[token: string, country: string | null]>();
const memberChanges = listeners<[change: MemberChange]>();

/** Hears the token before anyone can send a request with it, and null when it ends. */
export const onToken = tokens.add;

/** Hears each new sign-in and renewal, with the country found last. */
export const onSignedIn = signIns.add;

/** At the start a sign-in can end before there is a screen to say so. */
let untold: MemberChange | null = null;

export function onMemberChange(listener: (change: MemberChange) => void) {
  if (untold) listener(untold);
  untold = null;
  return memberChanges.add(listener);
}

let inUse: string | null = null;
/** Counts sign-ins and their ends. */
let changes = 0;
/** Counts attempts to sign in. */
let attempts = 0;
/** Counts the people at this phone, as far as it can tell. */
let people = 0;

/** The token that requests carry. */
export const tokenInUse = () => inUse;

export function carry(token: string | null): void {
  inUse = token;
  tokens.tell(token);
}

/** Remembers the present sign-in. The answered function tells whether it still holds: nothing older may undo a newer. */
export function presentSignIn(): () => boolean {
  const present = changes;
  return () => present === changes;
}

/**
 * Remembers who is at the phone. Whatever may end late asks the answered function first: it must not act on somebody who
 * has come since. A member whose sign-in was refused is expected back.
 */
export function presentPerson(): () => boolean {
  const present = people;
  return () => present === people;
}

/** Nothing of a member stays for the next one. */
function forgetPerson(): void {
  people += 1;
  forgetUnsent();
  clearCookies();
}

/** A token that the device has not used yet. */
export function carryNew(token: string): void {
  carry(token);
  storage.get('@countryCode').then((country) => signIns.tell(token, country));
}

/** Stores a sign-in, or what renews the present one. */
export async function keep(result: LoginResult): Promise<void> {
  carryNew(result.token.accessToken);
  await signInStore.write(result);
}

export async function enter(result: LoginResult): Promise<void> {
  attempts += 1;
  changes += 1;
  const [former] = await Promise.all([signInStore.user(), keep(result)]);
  if (former?.uuid === result.user.uuid) return;
  forgetPerson();
  if (!former) return;
  memberChanges.tell('replaced');
  await signInStore.removeNotes();
}

/** The answer to a request that nobody waits for any more. */
export const OVERTAKEN = { ok: false, status: null, data: null, problem: 'CANCEL_ERROR' } as const;

/**
 * All ways to sign in lead through here. Only the latest attempt counts, and none once somebody is signed in or has begun
 * to type: an answer that comes late must not take over the device. Whoever has just left the screen is signed in all the
 * same.
 */
export async function attempt<E>(
  send: () => Promise<HttpResponse<LoginResult, E>>,
): Promise<HttpResponse<LoginResult, E>> {
  attempts += 1;
  const own = attempts;
  const isPresent = presentPerson();
  const answer = await send();
  if (own !== attempts || !isPresent()) return OVERTAKEN;
  // Waited for: what follows a sign-in goes out on the event stream, which opens with the new token.
  if (answer.ok) await enter(answer.data);
  return answer;
}

function end(change: MemberChange): void {
  changes += 1;
  carry(null);
  if (change === 'gone') forgetPerson();
  if (!memberChanges.tell(change)) untold = change;
}

export async function leave(): Promise<void> {
  changes += 1;
  carry(null);
  forgetPerson();
  await signInStore.removeAll();
}

/** Somebody begins a log-in or a sign-up. It may be another person than the one who began the last. */
export function beginAnew(): void {
  people += 1;
  if (inUse === null) return;
  // Visitors' screens are open: the answer that signed somebody in has not been shown yet.
  end('gone');
  void signInStore.removeAll();
}

/** The service takes the sign-in no more. */
export async function refuse(): Promise<'refused'> {
  end('refused');
  await signInStore.removeToken();
  return 'refused';
}

followOtherTabs({
  // Also where the sign-in was refused: what waits here for the member must not meet whoever comes next.
  memberGone: () => end('gone'),
  tokenChanged: (token) => {
    if (token) attempts += 1;
    // A visitor's tab stays one.
    if (inUse === null) return;
    if (token) carryNew(token.accessToken);
    else end('refused');
  },
});
