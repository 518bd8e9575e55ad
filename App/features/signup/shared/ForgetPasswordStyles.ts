/*
 * Holds the text and layout styles for a forgotten password, including the page that covers the
 * whole screen. Where a shared font style is spread, the members after it win, so a spread moved
 * to the end could undo them.
 */
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

export const ForgetPasswordStyles = StyleSheet.create({
  Or: {
    ...Fonts.style.normal,
    fontFamily: Fonts.type.baseBold,
    textAlign: 'center',
    marginBottom: Metrics.section,
  },
  /** The cross and the middle of a page that covers the whole screen. */
  closeButtonContainer: { position: 'absolute', top: 20, left: 2, padding: 20 },
  textContainer: { alignItems: 'center', justifyContent: 'center' },
  emailText: { color: Colors.snow, fontFamily: Fonts.type.boldLight, fontSize: Fonts.size.input },
  linkContainer: { flexDirection: 'row', alignItems: 'center', marginTop: 20 },
  linkText: { ...Fonts.style.normal, color: Colors.snow, textDecorationLine: 'underline' },
});
