import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { forgetDraft } from 'App/services/drafts';
import { presentPerson } from 'App/services/session';
import { useSyncExternalStore } from 'react';
import { showMessage } from './flashMessage';
import { useReturn } from './useReturn';
import { outcomeOfSending, type Submission, useSubmit } from './useSubmit';

/** By name. The page that sends one may have gone, and another one show it. */
const underWay = new Set<string>();
const listeners = new Set<() => void>();

function mark(name: string, isOnItsWay: boolean): void {
  if (isOnItsWay) underWay.add(name);
  else underWay.delete(name);
  for (const listener of listeners) listener();
}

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
 * sends it. Whoever has left hears the result when they are back, or where they are if the page has gone.
 */
export function useSendDraft<Given extends unknown[], T>(submission: DraftSubmission<Given, T>) {
  const { name, thanks, send } = submission;
  const t = useT();
  const comesBack = useReturn();
  const isOnItsWay = useSyncExternalStore(subscribe, () => underWay.has(name));

  const deliver = async (...given: Given) => {
    const isPresent = presentPerson();
    const outcome = await outcomeOfSending(() => send(...given));
    if (outcome.kind === 'done') forgetDraft(name);
    return { outcome, isPresent };
  };
  const { isSending, ...rest } = useSubmit({
    ...submission,
    send: async (...given: Given) => {
      mark(name, true);
      const { outcome, isPresent } = await deliver(...given).finally(() => mark(name, false));
      if ((await comesBack()) === 'back' || !isPresent()) return outcome;
      if (outcome.kind === 'done') showMessage({ message: t(thanks) });
      else if (outcome.kind !== 'cancelled') {
        const description = outcome.kind === 'refused' ? outcome.refusal.message : outcome.message;
        showMessage({ message: t('draft_not_sent'), description, type: 'danger' });
      }
      return outcome;
    },
  });
  return { isSending: isSending || isOnItsWay, ...rest };
}
