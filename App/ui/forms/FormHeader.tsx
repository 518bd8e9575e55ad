/*
 * Shows a form's heading with an optional subtitle, and below them whatever children the caller
 * adds.
 */
import type { TextKey } from 'App/base/translations/en';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '../text/AppText';
import { Fonts } from '../theme/Fonts';
import { Metrics } from '../theme/Metrics';

interface FormHeaderProps {
  title: TextKey;
  subtitle?: TextKey;
  styles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The caller's `styles` come after the box's own, so they can replace the margin below. The prop
 * takes the usual name, hence `own` for the styles of this component.
 */
export function FormHeader({ title, subtitle, styles, children }: FormHeaderProps) {
  return (
    <View style={[own.box, styles]}>
      <AppText tKey={title} accessibilityRole="header" title bold primaryColor />
      {subtitle && <AppText tKey={subtitle} style={own.subtitle} />}
      {children}
    </View>
  );
}

const own = StyleSheet.create({
  box: { marginBottom: Metrics.section },
  subtitle: { ...Fonts.style.section, marginTop: 10 },
});
