/*
 * Puts the guidelines in front of the guest before an inspection and asks for consent. The rows
 * come from the caller as translation keys, and the caller also decides whether the modal is
 * visible. There are two ways out: the close icon and the modal's own hiding lead to `goBack`,
 * while the start button, valid once the box is ticked, leads to `closeModal`. The tick is the one
 * thing kept here, and it isn't reported to the caller.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { ThreePartHeader } from 'App/ui/pages/ThreePartHeader';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Translation keys. */
export interface Guideline {
  /**
   * Also serves as the key of its row, so two guidelines in one list must not share a title.
   */
  title: TextKey;
  subtitle: TextKey;
}

interface InspectionGuidelineModalProps {
  visible: boolean;
  guidelines: readonly Guideline[];
  /**
   * Called by the start button, so it means going on with the inspection, not giving up.
   */
  closeModal: () => void;
  /**
   * Called when the guest leaves without starting.
   */
  goBack: () => void;
}

export function InspectionGuidelineModal(props: InspectionGuidelineModalProps) {
  const { visible, guidelines, closeModal, goBack } = props;
  const t = useT();
  // The top inset goes on the panel, so scrolled content stays below the status bar. The bottom
  // inset goes inside the scrolled content, so the page runs to the lower edge and its end can
  // still be scrolled clear of it.
  const { top, bottom } = useSafeAreaInsets();
  // Starts unticked. Nothing here resets it when `visible` changes, so the tick lasts as long as
  // this component stays mounted.
  const [agrees, setAgrees] = useState(false);
  return (
    <Modal
      visible={visible}
      hideModal={goBack}
      isFirm
      label={t('car_inspection_header')}
      panelStyle={[styles.page, { paddingTop: top }]}
    >
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: Metrics.section + bottom }]}>
        <ThreePartHeader leftIcon={Images.iconHeaderClose} leftAction={goBack} style={styles.header} />
        <PictureView picture={Images.inspect} width="100%" height={180} />
        {guidelines.map((guideline) => (
          <GuidelineRow key={guideline.title} {...guideline} />
        ))}
        <View style={styles.end}>
          <Tappable
            accessibilityRole="checkbox"
            aria-checked={agrees}
            onPress={() => setAgrees(!agrees)}
            style={styles.agree}
          >
            <SelectionCircle isChosen={agrees} />
            <AppText tKey="inspection_popup_agree_label" shrink />
          </Tappable>
          <FormButton title="start_inspection_btn" isValid={agrees} onPress={closeModal} />
        </View>
      </ScrollView>
    </Modal>
  );
}

const GuidelineRow = ({ title, subtitle }: Guideline) => (
  <View style={styles.row}>
    <AppText tKey={title} bold title primaryColor />
    <AppText tKey={subtitle} />
  </View>
);

/**
 * `content` grows to at least the height of the screen and `end` takes up the space left over,
 * which puts the checkbox and button at the bottom when the guidelines are short. When they are
 * long, both simply follow the last row and scroll with it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.snow },
  content: { flexGrow: 1, gap: Metrics.section, paddingHorizontal: Metrics.section },
  header: { minHeight: Metrics.header, marginHorizontal: 0 },
  row: { gap: Metrics.quarterSection },
  end: { flexGrow: 1, justifyContent: 'flex-end', gap: Metrics.halfSection },
  agree: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
});
