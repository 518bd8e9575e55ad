/*
 * Shows the tips that come before photographing a document, in a window with example pictures and
 * a camera button. One shared window does the layout, and the exported variants differ only in
 * their title and samples. Whether a window is open is the caller's state: the window reports a
 * wish to close or to open the camera and changes nothing itself.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { FormButton } from 'App/ui/forms/FormButton';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CaptureSamples } from './CaptureSamples';
import type { Samples } from './captureGuide';

interface TipsModalProps {
  modalVisible: boolean;
  /**
   * Used only for closing, from the header icon and from the window itself.
   */
  toggleModal: () => void;
  /**
   * Does not close the window here. The caller does that once it has a photo.
   */
  openCamera: () => void;
}

interface TipsProps extends TipsModalProps {
  title: TextKey;
  samples: Samples;
}

/**
 * The camera button stands outside the scrolling part, so it stays in reach when the tips are
 * longer than the screen. Its bottom margin adds the safe area inset to the normal one: an inset
 * of 34 gives 34 plus Metrics.section.
 */
function TipsModal({ modalVisible, toggleModal, openCamera, title, samples }: TipsProps) {
  const label = useT()(title);
  const { top, bottom } = useSafeAreaInsets();
  const paddingTop = Math.max(top, Metrics.navBarHeight);
  return (
    <Modal
      visible={modalVisible}
      hideModal={toggleModal}
      label={label}
      panelStyle={[styles.page, { paddingTop }]}
    >
      <ThreePartHeader leftIcon={Images.iconHeaderClose} leftAction={toggleModal} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <AppText tKey={title} accessibilityRole="header" bold title lh={24} primaryColor />
        <AppText tKey="kyc_rules_references_to_follow" />
        <CaptureSamples samples={samples} marks={{ right: 'tick', wrong: 'bigCross' }} />
      </ScrollView>
      <FormButton
        title="kyc_launch_camera_btn"
        onPress={openCamera}
        style={{ margin: Metrics.section, marginBottom: bottom + Metrics.section }}
      />
    </Modal>
  );
}

/**
 * The title is a translation key of its own: it differs in capitals from the title on the card for
 * the same document, so the two are not interchangeable.
 */
export const SelfieTipsModal = (props: TipsModalProps) => (
  <TipsModal
    {...props}
    title="Selfie time with IC/passport"
    samples={{ tips: 'selfieTips', right: 'selfieRight', wrong: 'selfieWrong' }}
  />
);

export const IcPassportTipsModal = (props: TipsModalProps) => (
  <TipsModal
    {...props}
    title="IC / Passport"
    samples={{ tips: 'mykadTips', right: 'mykadRight', wrong: 'mykadWrong' }}
  />
);

export const LicenseTipsModal = (props: TipsModalProps) => (
  <TipsModal
    {...props}
    title="Driver license"
    samples={{ tips: 'licenseTips', right: 'licenceRight', wrong: 'licenceWrong' }}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.halfSection, padding: Metrics.section },
});
