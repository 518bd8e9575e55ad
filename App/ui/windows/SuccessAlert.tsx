/*
 * Draws a green row with a picture and one text; the tick stands in when the caller names no
 * picture. The same string goes to the text as key and as content, and `customStyle` comes last,
 * so its values win over the shared ones.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import type { Picture } from '../theme/images/picture';
import { AlertStyles } from './AlertStyles';

interface SuccessAlertProps {
  /** Translation key, or the text itself. */
  section?: string;
  icon?: Picture;
  customStyle?: StyleProp<ViewStyle>;
}

export function SuccessAlert({ section, icon = Images.tick, customStyle }: SuccessAlertProps) {
  return (
    <View style={[AlertStyles.container, { backgroundColor: Colors.greenHiglight }, customStyle]}>
      <PictureView picture={icon} />
      <View style={AlertStyles.textWrapper}>
        <AppText tKey={section}>{section}</AppText>
      </View>
    </View>
  );
}
