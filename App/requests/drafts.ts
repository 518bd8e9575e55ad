import { list, maybe, number, type Of, or, record, text } from 'App/base/shape';
import { memberTable } from 'App/services/memberTable';
import { Media } from 'App/services/records';
import { OPEN_DRAFTS } from 'App/services/signInStore';

/** What somebody has begun to tell, in any window that asks for it. */
const Draft = record({
  words: or(text, ''),
  /** The key of the row that they chose. */
  choice: maybe(text),
  stars: or(number, 0),
  /** Stays away as long as no photo was added. */
  media: maybe(list(Media)),
  /** What else has been told when it has arrived: an inspection's notes, or another draft. */
  about: maybe(text),
});
export type Draft = Of<typeof Draft>;

const drafts = memberTable(OPEN_DRAFTS, Draft);

/** More are hardly begun at once; the oldest go. */
const KEPT = 20;

const NONE: Draft = { words: '', stars: 0 };

type Changes = Partial<Draft> | ((draft: Draft) => Partial<Draft>);

const writeDraft = (name: string, changes: Changes): void =>
  void drafts.change(({ [name]: known = NONE, ...others }) => ({
    ...Object.fromEntries(Object.entries(others).slice(1 - KEPT)),
    [name]: { ...known, ...(typeof changes === 'function' ? changes(known) : changes) },
  }));

/** It is not wanted any more. */
export const forgetDraft = (name: string): Promise<void> =>
  drafts.change(({ [name]: _ended, ...others }) => others);

/** For when it has arrived. What was changed while it was on its way stays. */
export const forgetSentDraft = (name: string, sent: Draft | undefined): Promise<void> =>
  drafts.change((all) => {
    const { [name]: known, ...others } = all;
    return JSON.stringify(known) === JSON.stringify(sent) ? others : all;
  });

export const draftOf = drafts.row;

export interface OpenDraft {
  name: string;
  draft: Draft;
  write: (changes: Changes) => void;
}

/** Holds what is written in a window until it has been sent: a link may close the page below it, and the system the app. */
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
  review: (writer: 'renter' | 'host', booking: string | number) => `review/${writer}/${booking}`,
};
