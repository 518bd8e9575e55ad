/*
 * Puts a modal with a picture, a message and two exits over the form. It keeps no state: the
 * parent decides by `visible` whether the modal is up, and hears through `onBack` that it should
 * go. The link under the message and the modal's own hiding call `onBack` alone, which leaves the
 * person where they were. The cross goes through `leave`, which also opens the landing screen.
 */
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { Tappable } from 'App/ui/buttons/Tappable';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Modal } from 'App/ui/windows/Modal';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ForgetPasswordStyles } from './styles';

/** Covers the form once the reset message is on its way. */
export function SentPage({ visible, onBack }: { visible: boolean; onBack: () => void }) {
  const t = useT();
  // The inset at the top becomes the cross's top margin, which keeps it below a status bar or a
  // notch.
  const { top } = useSafeAreaInsets();
  // Opening the route does not change `visible`, so `onBack` has to be called as well, or the
  // parent would still hold the modal as shown.
  const leave = () => {
    onBack();
    openRoute('LandingScreen');
  };
  return (
    <Modal
      visible={visible}
      hideModal={onBack}
      label={t('forgot_password_check_email')}
      panelStyle={styles.page}
    >
      <GradientView style={styles.ground}>
        <View style={ForgetPasswordStyles.textContainer}>
          <PictureView picture={Images.sent} width={240} height={200} style={styles.picture} />
          <AppText tKey="forgot_password_check_email" centered style={ForgetPasswordStyles.emailText} />
          <Tappable reach={12} onPress={onBack} style={ForgetPasswordStyles.linkContainer}>
            <AppText tKey="forgot_password_not_correct" style={ForgetPasswordStyles.linkText} />
          </Tappable>
        </View>
        <Tappable
          onPress={leave}
          accessibilityLabel={t('close_label')}
          style={[ForgetPasswordStyles.closeButtonContainer, { marginTop: top }]}
        >
          <PictureView picture={Images.crossWhite} />
        </Tappable>
      </GradientView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { marginBottom: 17 },
});
