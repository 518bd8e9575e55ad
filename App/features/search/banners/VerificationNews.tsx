import { readAs, record, word } from 'App/base/shape';
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { onPushOpened } from 'App/platform/push';
import type { PushNotification } from 'App/platform/push/types';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type VerificationResult = 'approved' | 'rejected';

const ResultPush = record({ type: word<'ml-type-b'>(), status: word<VerificationResult>() });
const RESULTS: readonly string[] = ['approved', 'rejected'];

/** The result of the check of the member's documents. Null for pushes about something else. */
export function verificationResult({ additionalData }: PushNotification): VerificationResult | null {
  const reading = readAs(ResultPush, additionalData);
  if (!reading.ok || reading.data.type !== 'ml-type-b') return null;
  return RESULTS.includes(reading.data.status) ? reading.data.status : null;
}

/** Shows the result that an opened push brings. After a rejection, closing the window opens the verification again. */
export function VerificationNews() {
  const [result, setResult] = useState<VerificationResult | null>(null);
  useEffect(
    () =>
      onPushOpened((push) => {
        const newResult = verificationResult(push);
        if (newResult) setResult(newResult);
      }),
    [],
  );
  if (!result) return null;
  const close = () => {
    setResult(null);
    if (result === 'rejected') openRoute('OnboardingKycScreen', { skipTo: 'ExploreScreen' });
  };
  return <MlKycModal visible status={result} closeModal={close} />;
}

const CONTENT = {
  approved: {
    picture: Images.verificationSucess,
    title: 'verification_approved_title',
    text: 'verification_approved_text',
  },
  rejected: {
    picture: Images.verificationReject,
    title: 'verification_rejected_title',
    text: 'verification_rejected_text',
  },
} as const;

interface MlKycModalProps {
  visible: boolean;
  status: VerificationResult;
  closeModal: () => void;
}

function MlKycModal({ visible, status, closeModal }: MlKycModalProps) {
  const t = useT();
  const { picture, title, text } = CONTENT[status];
  return (
    <BottomModal centered visible={visible} hideModal={closeModal} accessibilityLabel={t(title)}>
      <View style={styles.content}>
        <Tappable reach={12} onPress={closeModal} accessibilityLabel={t('close_label')} style={styles.close}>
          <PictureView picture={Images.iconHeaderClose} />
        </Tappable>
        <PictureView picture={picture} width={scale(200)} height={scale(160)} />
        <AppText tKey={title} accessibilityRole="header" bold display primaryColor centered />
        <AppText tKey={text} centered lh={20} />
        {status === 'rejected' && (
          <Button small title="TELL ME MORE" onPress={closeModal} buttonStyles={styles.button} />
        )}
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Metrics.section, padding: Metrics.section * 1.5 },
  close: { alignSelf: 'flex-start' },
  button: { paddingHorizontal: Metrics.doubleSection },
});
