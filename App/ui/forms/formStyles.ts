/*
 * Holds the layout of an authentication form and the look of its link for a forgotten password,
 * built from the theme's measures.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { Metrics } from '../theme/Metrics';

export const AuthFormStyles = StyleSheet.create({
  container: { flex: 1, marginHorizontal: Metrics.doubleSection, marginBottom: Metrics.section },
  bottomButton: { flex: 1, justifyContent: 'flex-end' },
  dotWrapper: { flexDirection: 'row', marginTop: Metrics.section, marginBottom: Metrics.doubleSection },
});

/**
 * The colour follows the spread font style, so it wins over one set there.
 */
export const ForgotPasswordLinkStyles = StyleSheet.create({
  forgetPassword: { ...Fonts.style.normal, color: Colors.primary },
});
