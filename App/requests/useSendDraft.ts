import type { TextKey } from 'App/base/translations/en';
import type { Outcome } from 'App/services/refusal';
import { draftOf, forgetSentDraft } from './drafts';
import { sendAs, useIsUnderWay } from './underWay';
import { outcomeOfSending, type Submission, useSubmit } from './useSubmit';

interface DraftSubmission<Given extends unknown[], T> extends Submission<Given, T> {
  /** Of `useDraft`. */
  name: string;
  /** Said once it has arrived, to whoever has left the page by then. */
  thanks: TextKey;
}

/**
 * `useSubmit` for what somebody has written: it is forgotten once it has arrived, and while it is on its way no other page
 * or window sends it.
 */
export function useSendDraft<Given extends unknown[], T>(submission: DraftSubmission<Given, T>) {
  const { name, thanks, send } = submission;
  const isOnItsWay = useIsUnderWay(name);

  const deliver = async (given: Given): Promise<Outcome<T>> => {
    const draft = draftOf(name);
    const outcome = await outcomeOfSending(() => send(...given));
    if (outcome.kind === 'done') await forgetSentDraft(name, draft);
    return outcome;
  };
  const { isSending, ...rest } = useSubmit({
    ...submission,
    send: (...given: Given) => sendAs(name, () => deliver(given)),
    elsewhere: { done: thanks, failed: 'draft_not_sent' },
  });
  return { isSending: isSending || isOnItsWay, ...rest };
}
