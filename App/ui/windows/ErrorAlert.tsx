/*
 * Shows an error text in a coloured box, with a warning icon unless that is turned off and room
 * for further content below the text. The layout comes from `AlertStyles`; only the background is
 * set here.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import { AlertStyles } from './AlertStyles';

interface ErrorAlertProps {
  /** Translation key, or the text itself. */
  section?: string;
  iconVisible?: boolean;
  customStyles?: StyleProp<ViewStyle>;
  /** Shown under the text. */
  children?: ReactNode;
}

/**
 * `customStyles` comes last in the list, so it can override the background and the padding.
 */
export function ErrorAlert({ section, iconVisible = true, customStyles, children }: ErrorAlertProps) {
  return (
    <View style={[AlertStyles.container, { backgroundColor: Colors.critical }, customStyles]}>
      {iconVisible && <PictureView picture={Images.warningRed} style={AlertStyles.icon} />}
      <View style={AlertStyles.textWrapper}>
        <AppText tKey={section} caption>
          {section}
        </AppText>
        {children}
      </View>
    </View>
  );
}
