/*
 * Shows a fixed list of facts about refunds in a centred window. The parent owns the open state:
 * the window reads `infoModal`, and asks for a change through `setInfoModal`. The facts scroll
 * while the button stays below them, within reach on a small screen.
 */
import { useT } from 'App/base/translations/Translator';
import { Button } from 'App/ui/buttons/Button';
import { ScrollingContent } from 'App/ui/pages/ScrollingContent';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { StyleSheet, View } from 'react-native';

/**
 * Translation keys in reading order. Each also serves as the React key of its line, so none may
 * occur twice.
 */
const FACTS = ['refund_info_choice', 'refund_info_prompt', 'refund_info_card', 'refund_info_wallet'] as const;

interface RefundInfoModalProps {
  infoModal: boolean;
  setInfoModal: (isOpen: boolean) => void;
}

export function RefundInfoModal({ infoModal, setInfoModal }: RefundInfoModalProps) {
  // The accessibility label takes a finished string, whereas `AppText` is given the key.
  const t = useT();
  // Shared by the button and the window's own way of closing, so both leave the parent with the
  // same state.
  const close = () => setInfoModal(false);
  return (
    <BottomModal
      centered
      visible={infoModal}
      hideModal={close}
      accessibilityLabel={t('refund_info_title')}
      contentStyle={styles.panel}
    >
      <PictureView picture={Images.hintGray} size={32} style={styles.picture} />
      <ScrollingContent>
        <View style={styles.facts}>
          {FACTS.map((fact) => (
            <View key={fact} style={styles.fact}>
              <AppText>•</AppText>
              <AppText tKey={fact} shrink />
            </View>
          ))}
        </View>
      </ScrollingContent>
      <Button small secondary title="okay_btn" onPress={close} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  panel: { gap: Metrics.section, padding: Metrics.section },
  picture: { alignSelf: 'center' },
  facts: { gap: Metrics.section },
  fact: { flexDirection: 'row', gap: 8 },
});
