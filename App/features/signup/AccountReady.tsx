/*
 * Tells the member that the account exists although signing in failed, and offers two ways on. The
 * first button leaves the next step to the owner through `onLogIn`, the second opens the landing
 * screen itself. Texts are given as translation keys.
 */
import { openRoute } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';
import { Button } from 'App/ui/Button';
import { PictureView } from 'App/ui/Picture';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { FormPage } from './FormPage';

/** For the account that was created, but could not be signed in. */
export function AccountReady({ onLogIn }: { onLogIn: () => void }) {
  // The buttons go to `FormPage` as a property, apart from the picture and texts, which are its
  // children.
  return (
    <FormPage
      button={
        <View style={styles.buttons}>
          <Button large title="otp_login_again" onPress={onLogIn} />
          <Button
            large
            primaryReversed
            title="otp_login_otherwise"
            onPress={() => openRoute('LandingScreen')}
          />
        </View>
      }
    >
      <PictureView picture={Images.tickCircle} size={96} style={styles.picture} />
      <AppText tKey="otp_account_exists" accessibilityRole="header" title bold dark centered />
      <AppText tKey="otp_login_failed" centered lh={20} style={styles.text} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: Metrics.section },
  picture: { alignSelf: 'center', marginVertical: Metrics.doubleSection },
  text: { marginTop: Metrics.halfSection },
});
