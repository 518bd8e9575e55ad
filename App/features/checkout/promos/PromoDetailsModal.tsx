/*
 * Draws a window with the picture, title, description and code of a promo above two buttons, one
 * to dismiss it and one to add it. It keeps no state and sends no request. The owner opens and
 * closes it through `visible` and does the work in the two callbacks.
 */
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PromoLink } from '../params';

interface PromoDetailsModalProps {
  route: PromoLink;
  visible: boolean;
  closeModal: () => void;
  /**
   * The button calls nothing else, so this has to close the window as well, as `add` in
   * AddPromoRow does before it sends the code.
   */
  addPromo: () => void;
}

/** Shows the promo of a link or a push, in the words that came with it. */
export function PromoDetailsModal({ route, visible, closeModal, addPromo }: PromoDetailsModalProps) {
  // Each field of a PromoLink is optional, but only the cover gets a replacement here. The caller
  // has to make sure of the texts beforehand, as AddPromoRow does with completeLink.
  const { cover, title, description, code } = route;
  return (
    <Modal
      visible={visible}
      hideModal={closeModal}
      isFirm
      label={title}
      areaStyle={styles.area}
      panelStyle={styles.panel}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <PictureView
          picture={cover ?? Images.promoPlaceholder}
          fallback={Images.promoPlaceholder}
          width="100%"
          height={170}
          fit="cover"
        />
        <AppText accessibilityRole="header" title bold dark centered>
          {title}
        </AppText>
        <AppText centered style={styles.text}>
          {description}
        </AppText>
        <AppText tKey="promo_code_of_link" value={{ code }} bold centered style={styles.text} />
      </ScrollView>
      <View style={styles.buttons}>
        <Button title="dismiss_btn" transparent onPress={closeModal} buttonStyles={styles.button} />
        <Button title="add_promo_btn" onPress={addPromo} buttonStyles={styles.button} />
      </View>
    </Modal>
  );
}

/**
 * The panel may shrink to the height that is left, so a long description scrolls while the
 * buttons, which stand outside the ScrollView, stay in view.
 */
const styles = StyleSheet.create({
  area: { justifyContent: 'flex-end', margin: Metrics.section },
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.snow,
  },
  content: { gap: Metrics.section, overflow: 'hidden' },
  text: { paddingHorizontal: Metrics.section },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: Metrics.section },
  button: { width: 120, borderRadius: 8 },
});
