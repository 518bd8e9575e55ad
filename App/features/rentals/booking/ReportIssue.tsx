import { useT } from 'App/base/translations/Translator';
import { ReportListingModal } from 'App/features/carDetails/sheets/ReportListingModal';
import type { ReportDraft } from 'App/features/carDetails/sheets/report';
import type { HttpResponse } from 'App/platform/http/types';
import type { ErrorBody, Report } from 'App/services/records';
import { Button } from 'App/ui/Button';
import { showFlashMessage } from 'App/ui/flashMessage';
import type { RadioOption } from 'App/ui/RadioOptions';
import { useSubmit } from 'App/ui/useSubmit';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface ReportIssueProps {
  send: (report: Report) => Promise<HttpResponse<unknown, ErrorBody>>;
  reportOptions?: readonly RadioOption[];
  /** What is known of the issue already. */
  draft?: ReportDraft;
  onSent?: () => void;
  buttonStyles?: StyleProp<ViewStyle>;
}

/** Guest and host each have a place of their own to complain to. */
export function ReportIssue(props: ReportIssueProps) {
  const { send, reportOptions, draft, onSent, buttonStyles } = props;
  const t = useT();
  const [isOpen, setOpen] = useState(false);
  const [sent, setSent] = useState(0);
  const { isSending, submit } = useSubmit({
    send: async (report: Report) => {
      const answer = await send(report);
      if (answer.ok) onSent?.();
      return answer;
    },
    onDone: () => {
      setOpen(false);
      setSent(sent + 1);
      showFlashMessage(t('report_sent'), 'success');
    },
    waitsForReturn: true,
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
        key={`${sent}/${Boolean(draft)}`}
        visible={isOpen}
        hideModal={() => setOpen(false)}
        submit={submit}
        loading={isSending}
        reportOptions={reportOptions}
        firstDraft={draft}
      />
    </>
  );
}
