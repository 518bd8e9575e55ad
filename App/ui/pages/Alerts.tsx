/*
 * Draws coloured boxes with an optional icon on the left and text on the right. The error, warning
 * and success variants only choose colour, default icon and text style, and leave the layout to
 * one shared box. That box takes its measures from the exported styles, so a change there shifts
 * the variants together.
 */
import type { KnownKey } from 'App/base/translations/en';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';

/** Boxes inside a page that say what went wrong, or well. `section` is a translation key, or the text itself. */
export const AlertStyles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', padding: 15, borderRadius: 8 },
  icon: { width: 24, height: 24 },
  textWrapper: { flex: 1, marginHorizontal: Metrics.section },
});

interface AlertBoxProps {
  color: string;
  /**
   * False leaves the icon out, which lets callers write `visible && picture` without a conditional
   * of their own.
   */
  icon?: Picture | false;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The caller's style comes last in the list, so it can override the padding and even the
 * background colour. Without an icon the text keeps its left margin, in addition to the box's
 * padding of 15.
 */
const AlertBox = ({ color, icon, style, children }: AlertBoxProps) => (
  <View style={[AlertStyles.container, { backgroundColor: color }, style]}>
    {icon && <PictureView picture={icon} style={AlertStyles.icon} />}
    <View style={AlertStyles.textWrapper}>{children}</View>
  </View>
);

interface ErrorAlertProps<Text extends string> {
  section?: KnownKey<Text>;
  iconVisible?: boolean;
  customStyles?: StyleProp<ViewStyle>;
  /** Shown under the text. */
  children?: ReactNode;
}

export const ErrorAlert = <Text extends string>({
  section,
  iconVisible = true,
  customStyles,
  children,
}: ErrorAlertProps<Text>) => (
  <AlertBox color={Colors.critical} icon={iconVisible && Images.warningRed} style={customStyles}>
    <AppText tKey={section} caption />
    {children}
  </AlertBox>
);

/**
 * Warnings take no children: their box holds the text alone.
 */
type WarningAlertProps<Text extends string> = Omit<ErrorAlertProps<Text>, 'children'>;

export const WarningAlert = <Text extends string>({
  section,
  iconVisible = true,
  customStyles,
}: WarningAlertProps<Text>) => (
  <AlertBox color={Colors.warning} icon={iconVisible && Images.hintOrange} style={customStyles}>
    <AppText tKey={section} caption lh={16} />
  </AlertBox>
);

interface SuccessAlertProps<Text extends string> {
  section?: KnownKey<Text>;
  /**
   * There is no switch to hide this icon: leaving it undefined brings the tick.
   */
  icon?: Picture;
  customStyle?: StyleProp<ViewStyle>;
}

export const SuccessAlert = <Text extends string>({
  section,
  icon = Images.tick,
  customStyle,
}: SuccessAlertProps<Text>) => (
  <AlertBox color={Colors.greenHiglight} icon={icon} style={customStyle}>
    <AppText tKey={section} />
  </AlertBox>
);
