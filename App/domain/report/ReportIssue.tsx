/*
 * Joins a button, a report window and a stored draft. The draft is looked up by a name made from
 * `subject`; the window edits it through `draft` and `write`, and its `submit` leads through
 * useSendDraft to the `send` prop. A good answer closes the window, a refusal gets a message.
 */
import { useT } from 'App/base/translations/Translator';
import type { HttpResponse } from 'App/platform/http/types';
import { draftNames, useDraft, useSendDraft } from 'App/requests/drafts';
import type { ErrorBody, Id, Report } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import type { RadioOption } from 'App/ui/forms/RadioOptions';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ReportListingModal } from './ReportListingModal';

interface ReportIssueProps {
  /** What the report is about. The app keeps one draft for each. */
  subject: Id;
  send: (report: Report) => Promise<HttpResponse<unknown, ErrorBody>>;
  reportOptions?: readonly RadioOption[];
  buttonStyles?: StyleProp<ViewStyle>;
}

/** The button and the window to report something about a booking. `send` differs for guest and host. */
export function ReportIssue({ subject, send, reportOptions, buttonStyles }: ReportIssueProps) {
  const t = useT();
  const [isOpen, setOpen] = useState(false);
  const { name, draft, write } = useDraft(draftNames.report(subject));
  const { isSending, submit } = useSendDraft({
    name,
    thanks: 'report_sent',
    // Wraps the caller's `send` to close the window as soon as the answer is ok. The answer must
    // still be returned, because useSendDraft works on with it. After a refusal the window stays
    // open.
    send: async (report: Report) => {
      const answer = await send(report);
      if (answer.ok) setOpen(false);
      return answer;
    },
    // When `isTold` is true the flash message is left out, so the person isn't thanked twice.
    onDone: (_, isTold) => {
      if (!isTold) showFlashMessage(t('report_sent'), 'success');
    },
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
