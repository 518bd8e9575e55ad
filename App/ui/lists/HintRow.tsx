/*
 * Shows a title with an optional icon, in a row that can be pressed only if it is given a handler.
 * The same content goes into a plain view or a pressable one, with the same styles, so both kinds
 * are laid out alike.
 */
import type { TextKey } from 'App/base/translations/en';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';

interface HintRowProps {
  title: TextKey;
  icon?: Picture;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Without it, the row is a plain title, which screen readers don't take for a button. */
  onHintPress?: () => void;
}

export function HintRow({ title, icon, titleStyle, style, onHintPress }: HintRowProps) {
  const content = (
    <>
      <AppText tKey={title} fwBold primaryColor style={[styles.title, titleStyle]} />
      {icon && <PictureView picture={icon} style={styles.icon} />}
    </>
  );
  // The handler decides, not the icon: a row with an icon but no handler can't be pressed.
  if (!onHintPress) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <Tappable reach={12} onPress={onHintPress} style={[styles.row, style]}>
      {content}
    </Tappable>
  );
}

/**
 * With `flex: 1` the title takes the free width, which pushes the icon to the far end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: Metrics.section },
  title: { flex: 1 },
  icon: { marginLeft: 12 },
});
