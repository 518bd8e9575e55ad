import type { HttpResponse } from 'App/platform/http/types';
import type { ErrorBody } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';
import { outcomeOfSending } from './useSubmit';

/** Milliseconds after which a request whose answer got lost has arrived, or never will. */
const LATE = 3000;

const CANCELLED = { kind: 'cancelled' } as const;

/** For a `look` that got no good answer: nobody knows what became of the request. */
export const UNKNOWN = { kind: 'failed', isLost: true } as const;

/**
 * Reads whether the back end has what was sent: "done" if so, null if not, `UNKNOWN` if that can't be read now. "refused"
 * means that somebody has said no to it since. `answer` is what came back when it was sent.
 */
export type Look<T> = (answer?: Outcome<T>) => Promise<Outcome<T> | null>;

/** For a request that may still be on its way: if it isn't there, looks again a moment later. */
export async function lookTwice<T>(look: () => ReturnType<Look<T>>): Promise<Outcome<T> | null> {
  const isPresent = presentPerson();
  const first = await look();
  if (first) return first;
  await new Promise((resolve) => setTimeout(resolve, LATE));
  return isPresent() ? look() : CANCELLED;
}

/**
 * Sends something that must count once. An answer may get lost although the request has arrived, and the next try is then
 * refused: so unless the answer is a yes, `look` finds out whether it is there.
 *
 * With `looksFirst` nothing is sent before `look` has answered that it isn't there. That is for a second try of what would
 * count again, such as a booking, when the first one may have arrived.
 */
export async function sendOrLook<T>(
  send: () => Promise<HttpResponse<T, ErrorBody> | Outcome<T>>,
  look: Look<T>,
  looksFirst = false,
): Promise<Outcome<T>> {
  const isPresent = presentPerson();
  const earlier = looksFirst ? await look() : null;
  if (!isPresent()) return CANCELLED;
  if (earlier) return earlier;

  const outcome = await outcomeOfSending(send);
  if (!isPresent()) return CANCELLED;
  if (outcome.kind === 'done' || outcome.kind === 'cancelled') return outcome;

  const isLost = outcome.kind === 'failed' && outcome.isLost;
  const found = await (isLost ? lookTwice(() => look(outcome)) : look(outcome));
  if (!isPresent()) return CANCELLED;
  return found && found.kind !== 'failed' ? found : outcome;
}
