import { useT } from 'App/base/translations/Translator';
import { AppText } from 'App/ui/AppText';
import { BottomModal } from 'App/ui/BottomModal';
import { PictureView } from 'App/ui/Picture';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

export function SubmittedNotice() {
  const [visible, setVisible] = useState(true);
  const label = useT()('kyc_documents_submitted');
  return (
    <BottomModal
      centered
      visible={visible}
      hideModal={() => setVisible(false)}
      accessibilityLabel={label}
      contentStyle={styles.box}
    >
      <PictureView picture={Images.sent} width={180} height={150} />
      <AppText tKey="kyc_documents_submitted" title bold primaryColor centered />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: Metrics.section, padding: Metrics.doubleSection },
});
