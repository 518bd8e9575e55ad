/*
 * Asks members to confirm that they want to sign out, with a warning if an inspection is still
 * open.
 */
import { hasOpenInspection } from 'App/domain/inspection/openInspections';
import { Colors } from 'App/ui/theme/Colors';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSignOut } from './signOut';

export function SignOutDialog({ visible, hide }: { visible: boolean; hide: () => void }) {
  const signOut = useSignOut();
  const [losesInspection, setLosesInspection] = useState(false);
  // Asks anew at each opening, as an inspection may have begun or ended since. If the check fails,
  // the last known answer stays.
  useEffect(() => {
    if (visible) hasOpenInspection().then(setLosesInspection, () => undefined);
  }, [visible]);
  // Hides first: signOut waits 50 milliseconds for the dialog to close before it goes on.
  const onLogout = () => {
    hide();
    signOut();
  };
  return (
    <ConfirmDialog
      visible={visible}
      hideModal={hide}
      title="logout_popup_title"
      subtitle={losesInspection ? 'logout_loses_inspection' : undefined}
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
