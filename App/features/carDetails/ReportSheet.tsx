import { useT } from 'App/base/translations/Translator';
import { ReportListingModal } from 'App/domain/report/ReportListingModal';
import { draftNames, useDraft, useSendDraft } from 'App/requests/drafts';
import { api } from 'App/services/api';
import type { Report } from 'App/services/records';
import { useLater } from 'App/ui/pages/useLater';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface ReportSheetProps {
  /** Uuid of the car. */
  uuid: string;
  visible: boolean;
  hideModal: () => void;
}

/** The form that reports a car. After sending, a word of thanks shows for a second. */
export function ReportSheet({ uuid, visible, hideModal }: ReportSheetProps) {
  const t = useT();
  const later = useLater();
  const { name, draft, write } = useDraft(draftNames.report(uuid));
  const [isThanked, setThanked] = useState(false);
  const { isSending, submit } = useSendDraft({
    name,
    thanks: 'report_sent',
    send: async (report: Report) => {
      const answer = await api.reportListing({ ...report, uuid });
      if (answer.ok) hideModal();
      return answer;
    },
    onDone: (_, isTold) => {
      if (isTold) return;
      later(1000, () => setThanked(true));
      later(2000, () => setThanked(false));
    },
    onRefused: (_, say) => say(t('report_failure')),
    onFailed: (_, say) => say(t('report_failure')),
  });
  return (
    <>
      <ReportListingModal {...{ visible, hideModal, draft, write, submit }} loading={isSending} />
      <BottomModal centered visible={isThanked} hideModal={() => setThanked(false)}>
        <View style={styles.thanks}>
          <PictureView picture={Images.tickCircle} size={80} />
          <AppText tKey="booking_ended" centered bold />
        </View>
      </BottomModal>
    </>
  );
}

const styles = StyleSheet.create({
  thanks: { alignItems: 'center', gap: Metrics.section, padding: Metrics.doubleSection },
});
