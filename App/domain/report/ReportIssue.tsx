import { useT } from 'App/base/translations/Translator';
import type { HttpResponse } from 'App/platform/http/types';
import { type Draft, draftNames, useDraft } from 'App/requests/drafts';
import { useSendDraft } from 'App/requests/useSendDraft';
import type { ErrorBody, Id, Report } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import type { RadioOption } from 'App/ui/forms/RadioOptions';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ReportListingModal } from './ReportListingModal';
import { OWN_REASON } from './report';

interface ReportIssueProps {
  /** What it tells of: each has a draft of its own. */
  subject: Id;
  send: (report: Report) => Promise<HttpResponse<unknown, ErrorBody>>;
  reportOptions?: readonly RadioOption[];
  /** What is known of the issue already. */
  known?: Draft;
  /** It has been told. */
  onSent?: (draft: Draft) => void;
  buttonStyles?: StyleProp<ViewStyle>;
}

/** Guest and host each have a place of their own to complain to. */
export function ReportIssue(props: ReportIssueProps) {
  const { send, reportOptions, onSent, buttonStyles } = props;
  const t = useT();
  /** Whatever happens meanwhile, an open window goes on about the same. */
  const [opened, setOpened] = useState<Id>();
  const subject = opened ?? props.subject;
  const known = subject === props.subject ? props.known : undefined;
  const { name, draft, write } = useDraft(draftNames.report(subject), known);
  const { isSending, submit } = useSendDraft({
    name,
    thanks: 'report_sent',
    send: async (report: Report) => {
      const answer = await send(report);
      if (answer.ok && draft.choice === OWN_REASON) onSent?.(draft);
      // They have told something else: this is for the next report.
      else if (answer.ok && known) write({ choice: OWN_REASON });
      return answer;
    },
    onDone: () => {
      setOpened(undefined);
      showFlashMessage(t('report_sent'), 'success');
    },
    onRefused: (_, say) => say(t('report_failure')),
  });
  return (
    <>
      <Button
        small
        secondary
        title="report_issue_btn"
        onPress={() => setOpened(subject)}
        buttonStyles={buttonStyles}
      />
      <ReportListingModal
        visible={opened !== undefined}
        hideModal={() => setOpened(undefined)}
        {...{ draft, write, submit, reportOptions }}
        loading={isSending}
      />
    </>
  );
}
