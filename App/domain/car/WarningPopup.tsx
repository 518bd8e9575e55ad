/*
 * Shows a title, a message and one button in a centred modal. It keeps no state of its own, so the
 * parent has to change `warningVisible` when `onClosePopup` is called.
 */
import type { TextKey } from 'App/base/translations/en';
import { Button } from 'App/ui/buttons/Button';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { StyleSheet, View } from 'react-native';

/** Texts are translation keys. */
interface WarningPopupProps {
  title?: TextKey;
  subtitle: TextKey;
  btnText?: TextKey;
  /**
   * Left out, it counts as false, and the popup stays hidden.
   */
  warningVisible?: boolean;
  /**
   * Called by the button and by the modal's own `hideModal` alike.
   */
  onClosePopup: () => void;
}

export function WarningPopup(props: WarningPopupProps) {
  const {
    title = 'warning_title',
    subtitle,
    btnText = 'okay_btn',
    warningVisible = false,
    onClosePopup,
  } = props;
  return (
    <BottomModal centered visible={warningVisible} hideModal={onClosePopup}>
      <View style={styles.content}>
        <AppText tKey={title} accessibilityRole="header" headline bold primaryColor centered uppercase />
        <AppText tKey={subtitle} subheader centered lh={21} />
        <Button small title={btnText} onPress={onClosePopup} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({ content: { gap: Metrics.section, padding: Metrics.section } });
