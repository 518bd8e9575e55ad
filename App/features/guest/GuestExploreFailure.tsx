/*
 * Fills the page when a guest's cars can't be shown: things to check, a mail link to support and a
 * retry button. Retrying is left to the caller through onRetry, and no state is kept here.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { supportAddress, writeToSupport } from 'App/context/supportMail';
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';

/**
 * Translation keys, listed in the order they are drawn. They also serve as React keys, so none may
 * appear twice.
 */
const CHECKS = ['guest_failure_connection', 'guest_failure_restart', 'guest_failure_reinstall'];

export function GuestExploreFailure({ onRetry }: { onRetry: () => void }) {
  const t = useT();
  const { code } = useCountry();
  // Joins the addresses for both countries into one link text, such as "A or B" in the visitor's
  // language. The whole text is a single link, and the visitor's own country code is what goes to
  // writeToSupport.
  const mailboxes = ['MY', 'ID'].map(supportAddress).join(` ${t('or_text')} `);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PictureView picture={Images.noInternet} size={180} style={styles.picture} />
      <AppText tKey="guest_failure_title" accessibilityRole="header" bold headline primaryColor />
      <AppText tKey="guest_failure_check" />
      <View style={styles.checks}>
        {CHECKS.map((check) => (
          <AppText key={check} tKey={check} />
        ))}
      </View>
      <AppText>
        <AppText tKey="guest_failure_contact" />{' '}
        <AppText accessibilityRole="link" primaryColor underline onPress={() => writeToSupport(code)}>
          {mailboxes}
        </AppText>
      </AppText>
      <Button title="try_again_btn" onPress={onRetry} buttonStyles={styles.button} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', gap: 12, padding: Metrics.doubleSection },
  picture: { alignSelf: 'center' },
  checks: { gap: 4, paddingLeft: Metrics.section },
  button: { marginTop: Metrics.section },
});
