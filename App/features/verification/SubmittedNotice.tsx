/*
 * Tells the member that the documents were submitted, in a modal that is open from the moment it
 * is mounted.
 */
import { useT } from 'App/base/translations/Translator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

export function SubmittedNotice() {
  // The parent is not told when the notice closes. To show it again, it has to be unmounted and
  // mounted anew, which sets this back to true.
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
