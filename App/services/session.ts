import { sharedValue } from 'App/base/sharedValue';
import { clearCookies } from 'App/platform/cookies';
import type { HttpResponse } from 'App/platform/http/types';
import { forgetPhotos } from './photos';
import type { LoginResult } from './records';
import { followOtherTabs, signInStore } from './signInStore';

const token = sharedValue<string | null>(null);

/** The token that requests are sent with; null for a visitor. */
export const tokenInUse = token.get;

/** Calls the listener with each new token before any request is sent with it, and with null when the sign-in ends. */
export const onToken = token.subscribe;

/** Sends all further requests with this token or, with null, as a visitor's. */
export const setToken = token.set;

const newToken = sharedValue<string | null>(null);

/** Calls the listener with each token that a log-in or a renewal has brought, not with the one that was stored. */
export const onNewToken = newToken.subscribe;

/** As `setToken`, for a token that was not in use on this device before. */
export function setNewToken(next: string): void {
  setToken(next);
  newToken.set(next);
}

/** Goes up whenever somebody else may have come to the phone. */
let people = 0;

/**
 * Remembers who is at the phone. What may end late, such as an answer or a photo, asks the answered function before it
 * acts, so that it does nothing to somebody who has come since. Somebody else may have come when a log-in or a sign-up
 * begins, and after a sign-out. A renewed token changes nobody, and a member whose sign-in was refused is expected back.
 */
export function presentPerson(): () => boolean {
  const present = people;
  return () => present === people;
}

/** As `presentPerson`, but the answer is also false once the service has refused the member's sign-in. */
export function presentSignIn(): () => boolean {
  const isSamePerson = presentPerson();
  return () => isSamePerson() && token.get() !== null;
}

/** What can happen to a sign-in although the member has not signed out here. */
export type MemberChange =
  /** The service takes the sign-in no more. What the device holds of the member waits for their return. */
  | 'refused'
  /** Another tab has signed out, or somebody else in. */
  | 'gone'
  /** Somebody else than the last time signs in here. Told before their log-in is answered. */
  | 'replaced';

/** The last change, until the app's screens have followed it: at the start there are none yet. */
const untold = sharedValue<{ change: MemberChange } | null>(null);

export function onMemberChange(listener: (change: MemberChange) => void): () => void {
  const tell = () => {
    const waiting = untold.get();
    untold.set(null);
    if (waiting) listener(waiting.change);
  };
  tell();
  return untold.subscribe(tell);
}

/** The next member must find neither the last one's photos nor their sign-in on payment pages. */
function forgetPerson(): void {
  people += 1;
  forgetPhotos();
  clearCookies();
}

/** For a log-in, and for what renews the present one. */
export async function storeSignIn(result: LoginResult): Promise<void> {
  setNewToken(result.token.accessToken);
  await signInStore.write(result);
}

export async function signIn(result: LoginResult): Promise<void> {
  const [former] = await Promise.all([signInStore.user(), storeSignIn(result)]);
  if (former?.uuid === result.user.uuid) return;
  forgetPerson();
  if (!former) return;
  untold.set({ change: 'replaced' });
  await signInStore.removeNotes();
}

/** Stands in place of an answer for which nobody waits any more. */
export const OVERTAKEN = { ok: false, status: null, data: null, problem: 'CANCEL_ERROR' } as const;

/**
 * Sends a log-in or a registration, and signs in whom the answer names, even if they have left the screen. The answer is
 * dropped if another log-in has begun since: it must not take the phone away from whoever uses it now.
 */
export async function signInWith<E>(
  send: () => Promise<HttpResponse<LoginResult, E>>,
): Promise<HttpResponse<LoginResult, E>> {
  people += 1;
  const isPresent = presentPerson();
  const answer = await send();
  if (!isPresent()) return OVERTAKEN;
  // Waited for: what follows a log-in goes out on the event stream, which opens with the new token.
  if (answer.ok) await signIn(answer.data);
  return answer;
}

function endSignIn(change: MemberChange): void {
  setToken(null);
  if (change === 'gone') forgetPerson();
  untold.set({ change });
}

export async function signOut(): Promise<void> {
  setToken(null);
  forgetPerson();
  await signInStore.removeAll();
}

/**
 * To be called when somebody begins to log in or to sign up: they may be another person than the one whose log-in still
 * waits for its answer, or was answered and has not opened the member's pages yet. That log-in ends.
 */
export function endEarlierLogIn(): void {
  people += 1;
  if (token.get() === null) return;
  endSignIn('gone');
  void signInStore.removeAll();
}

/** To be called when the service takes the sign-in no more. */
export async function endRefusedSignIn(): Promise<'refused'> {
  endSignIn('refused');
  await signInStore.removeToken();
  return 'refused';
}

followOtherTabs({
  // Also where the sign-in was refused: what waits here for the member must not meet whoever comes next.
  memberGone: () => endSignIn('gone'),
  tokenChanged: (changed) => {
    // A tab that shows the visitors' pages goes on showing them.
    if (token.get() === null) return;
    if (changed) setNewToken(changed.accessToken);
    else endSignIn('refused');
  },
});
