import type { TextKey } from 'App/base/translations/en';
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Metrics } from '../theme/Metrics';

interface NoticeProps {
  /** Translation keys. */
  text: TextKey;
  button: TextKey;
  onPress: () => void;
  /** Address of the photo that the notice is about. */
  photo?: string;
}

/** Says what went wrong, with a button that may put it right: sending a photo again, for example. */
export function Notice({ text, button, onPress, photo }: NoticeProps) {
  return (
    <View accessibilityRole="alert" style={styles.notice}>
      {photo && <PictureView picture={photo} size={44} fit="cover" style={styles.photo} />}
      <AppText tKey={text} style={styles.text} />
      <Button small primaryReversed title={button} onPress={onPress} buttonStyles={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.section,
    padding: Metrics.halfSection,
    paddingLeft: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.highlightWarning,
  },
  photo: { borderRadius: Metrics.quarterSection },
  text: { flex: 1 },
  button: { minWidth: 110 },
});
