import { ConfirmDialog } from 'App/ui/ConfirmDialog';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet } from 'react-native';
import { useSignOut } from './signOut';

export function SignOutDialog({ visible, hide }: { visible: boolean; hide: () => void }) {
  const signOut = useSignOut();
  const onLogout = () => {
    hide();
    signOut();
  };
  return (
    <ConfirmDialog
      visible={visible}
      hideModal={hide}
      title="logout_popup_title"
      noBtn
      noBtnText="cancel_btn"
      btnText="yes_btn"
      onConfirmation={onLogout}
      btnStyle={styles.yes}
      btnTextStyle={styles.yesText}
    />
  );
}

const styles = StyleSheet.create({
  yes: { borderWidth: 0, backgroundColor: Colors.error },
  yesText: { color: Colors.snow },
});
