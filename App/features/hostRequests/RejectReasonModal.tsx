import { useT } from 'App/base/translations/Translator';
import type { ReasonRow } from 'App/features/rentals/reasonTables';
import { openAddress } from 'App/platform/address';
import { showAlert } from 'App/platform/alert';
import { useCountry } from 'App/shell/country';
import { WEB_LINKS } from 'App/shell/country/webLinks';
import { AppText } from 'App/ui/AppText';
import { BottomModal } from 'App/ui/BottomModal';
import { Button } from 'App/ui/Button';
import { HeaderBar } from 'App/ui/HeaderBar';
import { PictureView } from 'App/ui/Picture';
import { ReportModalStyles } from 'App/ui/ReportModalStyles';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RejectReasons } from './RejectReasons';
import { chosenReason } from './rejectReasons';

interface RejectReasonModalProps {
  visible: boolean;
  rejectReservation: (reason: string) => void;
  closeRejectionModal: () => void;
}

/** Asks a host why they decline; what becomes of the reason is the caller's business. */
export function RejectReasonModal(props: RejectReasonModalProps) {
  const { visible, rejectReservation, closeRejectionModal } = props;
  const t = useT();
  const { code } = useCountry();
  const [selectedOption, selectOption] = useState<ReasonRow | null>(null);
  const [other, setOther] = useState('');
  const [isTextMissing, setTextMissing] = useState(false);

  const dismiss = () => {
    selectOption(null);
    setOther('');
    setTextMissing(false);
    closeRejectionModal();
  };
  const submit = () => {
    const chosen = chosenReason(selectedOption, other);
    if ('reason' in chosen) rejectReservation(chosen.reason);
    else if (chosen.missing === 'text') setTextMissing(true);
    else showAlert(t('error_title'), t('reason_missing'), [{ text: t('cancel_btn') }]);
  };
  return (
    <BottomModal visible={visible} hideModal={dismiss} accessibilityLabel={t('reject_title')}>
      <HeaderBar leftIcon={Images.iconHeaderClose} leftAction={dismiss} title="reject_title" />
      <View style={ReportModalStyles.popupContainer}>
        <RejectReasons
          country={code}
          {...{ selectedOption, selectOption, other, isTextMissing }}
          onChangeOther={setOther}
        />
        <LateFee />
        <Button critical title="reject_btn" onPress={submit} buttonStyles={styles.button} />
      </View>
    </BottomModal>
  );
}

const readPolicy = () =>
  openAddress(WEB_LINKS.CancellationLink).catch(() => console.log('No browser could be opened'));

function LateFee() {
  return (
    <View style={ReportModalStyles.warningBox}>
      <PictureView picture={Images.warningRed} />
      <View style={styles.fee}>
        <AppText tKey="reject_fee" caption lighter />
        <AppText tKey="reject_policy_link" small primaryColor semiBold onPress={readPolicy} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fee: { flex: 1, gap: 4, marginLeft: 12 },
  button: { marginHorizontal: Metrics.section },
});
