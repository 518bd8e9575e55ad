/*
 * Asks a guest for a rating in the app store, with one button to decline and one to go there. Both
 * call leave, so the dialog closes either way.
 */
import { APP_INFO } from 'App/base/appInfo';
import { openStorePage } from 'App/context/openStorePage';
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/**
 * Fills the placeholder in the translated sentence; every platform but iOS gets the Play store
 * name.
 */
const STORE = APP_INFO.PLATFORM_OS === 'ios' ? 'App store' : 'Play store';

export function StorePrompt({ leave }: { leave: () => void }) {
  const rate = () => {
    // Leaves first, so that the prompt is already closed when the guest comes back from the store.
    leave();
    openStorePage();
  };
  return (
    <View style={styles.prompt}>
      <PictureView picture={Images.ratingIllustration} width="100%" height={140} />
      <AppText tKey="we_would_love_your_feedback" accessibilityRole="header" display primaryColor centered />
      <AppText tKey="give_us_rating_store" value={{ value: STORE }} centered lh={21} />
      <View style={styles.buttons}>
        <Button small transparent title="no_thanks" onPress={leave} buttonStyles={styles.button} />
        <Button small title="sure_btn" onPress={rate} buttonStyles={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { gap: Metrics.section },
  buttons: { flexDirection: 'row', gap: Metrics.halfSection },
  button: { flex: 1 },
});
