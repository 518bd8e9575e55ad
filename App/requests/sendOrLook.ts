import type { HttpResponse } from 'App/platform/http/types';
import type { ErrorBody } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';
import { outcomeOfSending } from './useSubmit';

/** Milliseconds after which a request whose answer got lost has either arrived or never will. */
const LATEST_ARRIVAL = 3000;

const CANCELLED = { kind: 'cancelled' } as const;

/** What a `look` answers with when its own request has failed: nobody knows yet what became of the first one. */
export const OUTCOME_UNKNOWN = { kind: 'failed', isLost: true } as const;

/**
 * Reads whether the back end has got what was sent. Answers "done" if it has, null if it has not, `OUTCOME_UNKNOWN`
 * if that can't be read now, and "refused" if somebody has said no to it since. `answer` is the outcome of the
 * sending.
 */
export type Look<T> = (answer?: Outcome<T>) => Promise<Outcome<T> | null>;

/** For a request that may still be on its way: looks again after some seconds if the back end has not got it yet. */
export async function lookTwice<T>(look: () => ReturnType<Look<T>>): Promise<Outcome<T> | null> {
  const isPresent = presentPerson();
  const first = await look();
  if (first) return first;
  await new Promise((resolve) => setTimeout(resolve, LATEST_ARRIVAL));
  return isPresent() ? look() : CANCELLED;
}

/**
 * Sends something that must arrive only once, such as a booking. The request may arrive although its answer gets
 * lost, and a second try is then refused. So unless the answer is a yes, `look` finds out whether the back end has
 * got it.
 *
 * `looksFirst` is for a second try where the back end would take the same thing twice: `look` goes first, and only if
 * the first try has not arrived is it sent again.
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
