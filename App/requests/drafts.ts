import { list, maybe, number, type Of, or, record, text } from 'App/base/shape';
import type { TextKey } from 'App/base/translations/en';
import { memberTable } from 'App/services/memberTable';
import { Media } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { OPEN_DRAFTS } from 'App/services/signInStore';
import { trackSending, useIsBeingSent } from './trackSending';
import { outcomeOfSending, type Submission, useSubmit } from './useSubmit';

/** What somebody is writing in a window: a report, a review, or the reason of a cancellation. */
const Draft = record({
  words: or(text, ''),
  /** Key of the chosen row. */
  choice: maybe(text),
  stars: or(number, 0),
  /** Undefined as long as no photo was added. */
  media: maybe(list(Media)),
});
export type Draft = Of<typeof Draft>;

const drafts = memberTable(OPEN_DRAFTS, Draft);

/** When there are more drafts, the oldest is deleted. */
const MOST_DRAFTS = 20;

const NONE: Draft = { words: '', stars: 0 };

type Changes = Partial<Draft> | ((draft: Draft) => Partial<Draft>);

const writeDraft = (name: string, changes: Changes): void =>
  void drafts.change(({ [name]: known = NONE, ...others }) => ({
    ...Object.fromEntries(Object.entries(others).slice(1 - MOST_DRAFTS)),
    [name]: { ...known, ...(typeof changes === 'function' ? changes(known) : changes) },
  }));

export const forgetDraft = (name: string): Promise<void> =>
  drafts.change(({ [name]: _ended, ...others }) => others);

/** Forgets a draft that has been sent, unless the person has changed it since. */
export const forgetSentDraft = (name: string, sent: Draft | undefined): Promise<void> =>
  drafts.change((all) => {
    const { [name]: known, ...others } = all;
    return JSON.stringify(known) === JSON.stringify(sent) ? others : all;
  });

export interface OpenDraft {
  name: string;
  draft: Draft;
  write: (changes: Changes) => void;
}

/**
 * Keeps what somebody writes in a window on the device until it has been sent: a link may close the page below the
 * window, and the system may close the app.
 */
export function useDraft(name: string): OpenDraft {
  const draft = drafts.useRow(name) ?? NONE;
  return { name, draft, write: (changes) => writeDraft(name, changes) };
}

export const draftNames = {
  report: (of: string | number) => `report/${of}`,
  /** For calling a booking off. */
  reason: (booking: string | number) => `reason/${booking}`,
  /** For turning an inspection down. */
  refusal: (inspection: string | number) => `refusal/${inspection}`,
  /** What a host says of a car. */
  description: (listing: string) => `description/${listing}`,
  review: (writer: 'renter' | 'host', booking: string | number) => `review/${writer}/${booking}`,
};

interface DraftSubmission<Given extends unknown[], T> extends Submission<Given, T> {
  /** The name that `useDraft` has for the draft. */
  name: string;
  /** Shown when the draft has been sent and the person has left the page. */
  thanks: TextKey;
}

/**
 * `useSubmit` for a draft, which is forgotten once it has been sent. While it is being sent, `isSending` is true in
 * every window that shows the draft, so that nobody sends it twice.
 */
export function useSendDraft<Given extends unknown[], T>(submission: DraftSubmission<Given, T>) {
  const { name, thanks, send } = submission;
  const isBeingSent = useIsBeingSent(name);

  const deliver = async (given: Given): Promise<Outcome<T>> => {
    const draft = drafts.row(name);
    const outcome = await outcomeOfSending(() => send(...given));
    if (outcome.kind === 'done') await forgetSentDraft(name, draft);
    return outcome;
  };
  const { isSending, ...rest } = useSubmit({
    ...submission,
    send: (...given: Given) => trackSending(name, () => deliver(given)),
    elsewhere: { done: thanks, failed: 'draft_not_sent' },
  });
  return { isSending: isSending || isBeingSent, ...rest };
}
