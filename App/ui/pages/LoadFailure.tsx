import type { TextKey } from 'App/base/translations/en';
import { loadAhead } from 'App/platform/image';
import { isReplaced, relaunch } from 'App/platform/updates';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormButton } from '../forms/FormButton';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Images } from '../theme/images/firstPage';
import type { Picture } from '../theme/images/picture';

const { noInternet, leftArrow, warningIconWhite, missingPhoto } = Images;

/** Browsers can't load the pictures of this page, and of the message about a lost connection, once it is lost. */
export const loadFailurePictures = () =>
  loadAhead([noInternet, leftArrow, warningIconWhite, missingPhoto].map(({ source }) => source));

interface LoadFailureProps {
  onRetry: () => void;
  /** Translation key of what went wrong, where that is known. */
  text?: TextKey;
  picture?: Picture;
}

/** Takes the place of a screen or list whose code or data could not be loaded. */
export function LoadFailure({ onRetry, text = 'load_failure_text', picture = noInternet }: LoadFailureProps) {
  return (
    <View accessibilityRole="alert" style={styles.area}>
      <PictureView picture={picture} size={180} />
      <AppText tKey="load_failure_title" bold title dark centered />
      <AppText tKey={text} centered />
      <FormButton title="try_again_btn" onPress={onRetry} style={styles.button} />
    </View>
  );
}

/**
 * For a page whose code did not load: which text it shows, and what its button does. Usually the button loads the code again. If the
 * server has a newer version of the app, the code of this one may be gone: then the button starts the newer version.
 */
export function useMissingCode(onRetry: () => void): { text?: TextKey; onPress: () => void } {
  const [wasReplaced, setReplaced] = useState(false);
  useEffect(() => void isReplaced().then(setReplaced), []);
  return wasReplaced ? { text: 'app_was_updated', onPress: relaunch } : { onPress: onRetry };
}

/** Takes the place of a screen whose code could not be loaded. */
export function CodeFailure({ onRetry }: { onRetry: () => void }) {
  const { text, onPress } = useMissingCode(onRetry);
  return <LoadFailure text={text} onRetry={onPress} />;
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  button: { alignSelf: 'stretch', marginTop: 12 },
});
