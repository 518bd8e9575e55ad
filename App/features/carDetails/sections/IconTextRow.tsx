/*
 * Sets a line of small grey text beside an icon of fixed size.
 */
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import type { Picture } from 'App/ui/theme/images/picture';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

interface IconTextRowProps {
  icon: Picture;
  /** Shown as it is. */
  text: string;
  /**
   * Applied after the row's own text style, so a colour or size given here wins while the left
   * margin stays unless it is overridden too.
   */
  textStyle?: StyleProp<TextStyle>;
}

export const IconTextRow = ({ icon, text, textStyle }: IconTextRowProps) => (
  <View style={styles.row}>
    <PictureView picture={icon} size={24} />
    <AppText style={[styles.text, textStyle]}>{text}</AppText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { marginLeft: 12, fontSize: 12, color: '#777777' },
});
