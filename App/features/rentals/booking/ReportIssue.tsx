/*
 * Offers a button that opens a modal for writing a report, and sends what was written. The text
 * lives in a draft named after the subject, not in this component, which itself remembers only
 * whether the modal is open. Sending runs through `useSendDraft`, which wraps the caller's `send`
 * and reports back through `onDone` or `onRefused`.
 */
import { useT } from 'App/base/translations/Translator';
import { ReportListingModal } from 'App/features/carDetails/sheets/ReportListingModal';
import type { HttpResponse } from 'App/platform/http/types';
import { type Draft, draftNames, useDraft } from 'App/services/drafts';
import type { ErrorBody, Id, Report } from 'App/services/records';
import { Button } from 'App/ui/Button';
import { showFlashMessage } from 'App/ui/flashMessage';
import type { RadioOption } from 'App/ui/RadioOptions';
import { useSendDraft } from 'App/ui/useSendDraft';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface ReportIssueProps {
  /** What it tells of: each has a draft of its own. */
  subject: Id;
  send: (report: Report) => Promise<HttpResponse<unknown, ErrorBody>>;
  reportOptions?: readonly RadioOption[];
  /** What is known of the issue already. */
  known?: Draft;
  onSent?: (draft: Draft) => void;
  buttonStyles?: StyleProp<ViewStyle>;
}

/** Guest and host each have a place of their own to complain to. */
export function ReportIssue(props: ReportIssueProps) {
  const { subject, send, reportOptions, known, onSent, buttonStyles } = props;
  const t = useT();
  const [isOpen, setOpen] = useState(false);
  // The same `name` goes to `useSendDraft` below, so that writing and sending concern one draft.
  const { name, draft, write } = useDraft(draftNames.report(subject), known);
  const { isSending, submit } = useSendDraft({
    name,
    thanks: 'report_sent',
    send: async (report: Report) => {
      const answer = await send(report);
      // A refusal skips `onSent`, and so does a rejected promise, because the `await` above throws
      // first. The caller gets the draft as it stood in the render that this function belongs to.
      if (answer.ok) onSent?.(draft);
      return answer;
    },
    onDone: () => {
      setOpen(false);
      showFlashMessage(t('report_sent'), 'success');
    },
    // One text serves for whatever reason came back. The modal stays open, since only `onDone`
    // closes it.
    onRefused: (_, say) => say(t('report_failure')),
  });
  return (
    <>
      <Button
        small
        secondary
        title="report_issue_btn"
        onPress={() => setOpen(true)}
        buttonStyles={buttonStyles}
      />
      <ReportListingModal
        visible={isOpen}
        hideModal={() => setOpen(false)}
        {...{ draft, write, submit, reportOptions }}
        loading={isSending}
      />
    </>
  );
}
