import { useT } from 'App/base/translations/Translator';
import { ReportListingModal } from 'App/features/carDetails/sheets/ReportListingModal';
import { api } from 'App/services/api';
import type { Id, Report } from 'App/services/records';
import { Button } from 'App/ui/Button';
import { showFlashMessage } from 'App/ui/flashMessage';
import { useSubmit } from 'App/ui/useSubmit';
import { useState } from 'react';

export function ReportIssue({ bookingId }: { bookingId: Id }) {
  const t = useT();
  const [isOpen, setOpen] = useState(false);
  const [sent, setSent] = useState(0);
  const { isSending, submit } = useSubmit({
    send: (report: Report) => api.reportBooking({ ...report, id: bookingId }),
    onDone: () => {
      setOpen(false);
      setSent(sent + 1);
      showFlashMessage(t('report_sent'), 'success');
    },
    onRefused: (_, say) => say(t('report_failure')),
  });
  return (
    <>
      <Button small secondary title="report_issue_btn" onPress={() => setOpen(true)} />
      <ReportListingModal
        key={sent}
        visible={isOpen}
        hideModal={() => setOpen(false)}
        submit={submit}
        loading={isSending}
      />
    </>
  );
}
