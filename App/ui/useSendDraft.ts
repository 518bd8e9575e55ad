import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { oneTabAtATime } from 'App/platform/otherTabs';
import { draftToSend } from 'App/services/drafts';
import type { Outcome } from 'App/services/refusal';
import { onToken } from 'App/services/session';
import { useSyncExternalStore } from 'react';
import { showMessage } from './flashMessage';
import { outcomeOfSending, type Submission, useSubmit } from './useSubmit';

/** By name. The page that sends one may have gone, and another one show it. */
const underWay = new Set<string>();
const listeners = new Set<() => void>();

const tellListeners = () => {
  for (const listener of listeners) listener();
};

function mark(name: string, isOnItsWay: boolean): void {
  if (isOnItsWay) underWay.add(name);
  else underWay.delete(name);
  tellListeners();
}

// Whoever comes next may write about the same.
onToken((token) => {
  if (token !== null) return;
  underWay.clear();
  tellListeners();
});

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

interface DraftSubmission<Given extends unknown[], T> extends Submission<Given, T> {
  /** Of `useDraft`. */
  name: string;
  /** Said once it has arrived, to whoever finds the page gone by then. */
  thanks: TextKey;
}

/**
 * `useSubmit` for what somebody has written: it is forgotten once it has arrived, and while it is on its way no other page
 * or window sends it.
 */
export function useSendDraft<Given extends unknown[], T>(submission: DraftSubmission<Given, T>) {
  const { name, thanks, send } = submission;
  const t = useT();
  const isOnItsWay = useSyncExternalStore(subscribe, () => underWay.has(name));

  const deliver = async (given: Given): Promise<Outcome<T>> => {
    const draft = await draftToSend(name);
    return oneTabAtATime(name, async () => {
      if (await draft.wasSentElsewhere()) {
        showMessage({ message: t(thanks) });
        return { kind: 'cancelled' };
      }
      const outcome = await outcomeOfSending(() => send(...given));
      if (outcome.kind === 'done') await draft.forget();
      return outcome;
    });
  };
  const { isSending, ...rest } = useSubmit({
    ...submission,
    send: (...given: Given) => {
      mark(name, true);
      return deliver(given).finally(() => mark(name, false));
    },
    elsewhere: { done: thanks, failed: 'draft_not_sent' },
  });
  return { isSending: isSending || isOnItsWay, ...rest };
}
