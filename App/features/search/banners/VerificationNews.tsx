/*
 * Shows a window for as long as the shared `newResult` holds a value, and nothing otherwise. The
 * window has no state of its own: its texts and picture are looked up by the result, and it goes
 * away because closing sets the shared value back to null. A rejection adds a button and a further
 * step, the route to the verification.
 */
import { useSharedValue } from 'App/base/sharedValue';
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { StyleSheet, View } from 'react-native';
import { newResult } from './verificationResult';

/** Shows the result that an opened push has brought. After a rejection, closing the window opens the verification again. */
export function VerificationNews() {
  // Subscribes to the value, so a result that arrives while the search is already open shows as
  // well.
  const result = useSharedValue(newResult);
  if (!result) return null;
  const close = () => {
    // Clears the shared value first, so the window is gone when the route opens. The check below
    // still works, because `result` is the constant of this render and keeps "rejected".
    newResult.set(null);
    if (result === 'rejected') openRoute('OnboardingKycScreen', { skipTo: 'ExploreScreen' });
  };
  return <MlKycModal visible status={result} closeModal={close} />;
}

/**
 * The keys are the statuses that the window can show, and `status` is typed by them. A new result
 * needs an entry here before it can be passed on.
 */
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
  status: keyof typeof CONTENT;
  closeModal: () => void;
}

/**
 * The cross, the button and the modal's own way of hiding all call the same `closeModal`, so after
 * a rejection each of them leads to the verification.
 */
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
