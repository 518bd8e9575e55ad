/*
 * Draws a row in the warning colour with one text and, unless `iconVisible` is false, the orange
 * hint before it. The same string goes to the text as key and as content, and `customStyles` comes
 * last, so its values win over the shared ones.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import { AlertStyles } from './AlertStyles';

interface WarningAlertProps {
  /** Translation key, or the text itself. */
  section?: string;
  iconVisible?: boolean;
  customStyles?: StyleProp<ViewStyle>;
}

export function WarningAlert({ section, iconVisible = true, customStyles }: WarningAlertProps) {
  return (
    <View style={[AlertStyles.container, { backgroundColor: Colors.warning }, customStyles]}>
      {iconVisible && <PictureView picture={Images.hintOrange} style={AlertStyles.icon} />}
      <View style={AlertStyles.textWrapper}>
        <AppText tKey={section} caption lh={16}>
          {section}
        </AppText>
      </View>
    </View>
  );
}
