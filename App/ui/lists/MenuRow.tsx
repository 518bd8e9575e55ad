/*
 * Draws a pressable row: an optional picture, a title with an optional subtitle, and a picture at
 * the far end. The texts take the width that the pictures leave.
 */
import type { TextKey } from 'App/base/translations/en';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';

interface MenuRowProps {
  title: TextKey;
  subTitle?: TextKey;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  /**
   * Merged after the row's own style, so it can replace the gap or the minimum height.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Left of the title. */
  sideIcon?: Picture;
  icon: Picture;
  onPress: () => void;
}

export function MenuRow(props: MenuRowProps) {
  const { title, subTitle, sideIcon, icon } = props;
  return (
    <Tappable onPress={props.onPress} style={[styles.row, props.containerStyle]}>
      {sideIcon && <PictureView picture={sideIcon} />}
      <View style={styles.texts}>
        <AppText tKey={title} bold shrink style={props.titleStyle} />
        {subTitle ? <AppText tKey={subTitle} shrink style={props.subTitleStyle} /> : null}
      </View>
      <PictureView picture={icon} />
    </Tappable>
  );
}

/**
 * The height is a minimum, so the row can grow when its texts wrap. A subtitle that doesn't fit
 * beside the title moves below it, and `columnGap` only parts the two while they share a line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection, minHeight: 48 },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
