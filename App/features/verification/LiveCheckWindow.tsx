/*
 * Shows a modal over the photo step in two of the check's phases, 'waiting' and 'rejected', and
 * keeps it hidden in the others. The phase, the seconds left and the reasons come in with the
 * check, so nothing here holds state of its own. A rejection lists its reasons, each turned into
 * texts by reasonTexts, and its only way on is onResubmit. A wait is handed to WaitingView, which
 * gets the countdown and the way to skip.
 */
import { useT } from 'App/base/translations/Translator';
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type LiveCheck, reasonTexts } from './liveCheck';
import type { KycDocumentType } from './types';
import { WaitingView } from './WaitingView';

/**
 * The two callbacks belong to different phases: onSkip is reachable only from the waiting view,
 * onResubmit only after a rejection.
 */
interface LiveCheckWindowProps {
  document: KycDocumentType;
  check: LiveCheck;
  onSkip: () => void;
  onResubmit: () => void;
}

/**
 * Covers the step while the machine checks its photo. The back button does nothing during the wait; after a rejection it
 * leads to a new photo.
 */
export function LiveCheckWindow({ document, check, onSkip, onResubmit }: LiveCheckWindowProps) {
  const { phase, secondsLeft, reasons } = check;
  // This one flag picks the label, the back action and the content, so the three cannot disagree.
  // While the window is hidden it is false, and the content is then the waiting view.
  const isRejected = phase === 'rejected';
  const label = useT()(isRejected ? 'kyc_document_rejected' : 'kyc_verify_your_documents');
  return (
    <Modal
      visible={isRejected || phase === 'waiting'}
      hideModal={isRejected ? onResubmit : undefined}
      label={label}
      panelStyle={styles.page}
    >
      {isRejected ? (
        <RejectionView document={document} reasons={reasons} onResubmit={onResubmit} />
      ) : (
        <WaitingView secondsLeft={secondsLeft} onSkip={onSkip} />
      )}
    </Modal>
  );
}

interface RejectionViewProps {
  document: KycDocumentType;
  /**
   * Codes serve as React keys below, so the list must not hold the same code twice.
   */
  reasons: readonly string[];
  onResubmit: () => void;
}

/**
 * Fills the whole window, so it adds the safe area insets itself. The reasons scroll while the
 * button stays outside the ScrollView, which keeps it in reach however long the list gets.
 */
function RejectionView({ document, reasons, onResubmit }: RejectionViewProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.rejection, { paddingTop: top, paddingBottom: bottom + Metrics.section }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <PictureView picture={Images.verificationReject} width={240} height={200} style={styles.picture} />
        <View accessibilityLiveRegion="polite" style={styles.texts}>
          <AppText
            tKey="kyc_document_rejected"
            accessibilityRole="header"
            bold
            display
            primaryColor
            centered
          />
          <AppText tKey="kyc_address_issue" centered />
        </View>
        {reasons.map((code) => (
          <Reason key={code} texts={reasonTexts(document, code)} />
        ))}
      </ScrollView>
      <Button title="kyc_resubmit_btn" onPress={onResubmit} />
    </View>
  );
}

/**
 * Takes the pair from reasonTexts apart into a title and a hint. Without a hint only the title is
 * drawn, and no gap is left below it.
 */
function Reason({ texts: [title, hint] }: { texts: ReturnType<typeof reasonTexts> }) {
  return (
    <View style={styles.reason}>
      <AppText bold error>
        {'•'}
      </AppText>
      <View style={styles.reasonTexts}>
        <AppText tKey={title} bold error />
        {hint ? <AppText tKey={hint} error /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rejection: { flex: 1, paddingHorizontal: Metrics.section, backgroundColor: Colors.background },
  content: { flexGrow: 1, justifyContent: 'center', gap: Metrics.section, paddingVertical: Metrics.section },
  picture: { alignSelf: 'center' },
  texts: { gap: Metrics.halfSection, marginBottom: Metrics.halfSection },
  reason: { flexDirection: 'row', gap: Metrics.halfSection },
  reasonTexts: { flex: 1, gap: Metrics.quarterSection },
});
