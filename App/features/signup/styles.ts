/*
 * Holds two separate style sheets, one for the sign-up pages and one for the forgotten password.
 * Both take colours, fonts and spacing from the theme, and shared font styles are spread first so
 * that the members after them can override them.
 */
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/**
 * The two circle states hold only colours and border, so they need circle for the size. Laid over
 * it, the unchecked one widens the border from 1 to 2, while the checked one keeps 1; the outer
 * size stays 36, as React Native counts the border within the width.
 */
export const SignUpStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.primary },
  passwordGuide: Fonts.style.normal,
  termsText: { ...Fonts.style.normal, lineHeight: 16 },
  links: { color: Colors.primary, textDecorationLine: 'underline' },
  dotContainer: { marginLeft: Metrics.doubleSection },
  circle: {
    width: 36,
    height: 36,
    marginRight: 8,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: Colors.lightGreyDark,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checkedCircle: { backgroundColor: Colors.primary, borderColor: Colors.primary },
  uncheckedCircle: { backgroundColor: Colors.snow, borderWidth: 2, borderColor: '#DADADA' },
});

export const ForgetPasswordStyles = StyleSheet.create({
  Or: {
    ...Fonts.style.normal,
    fontFamily: Fonts.type.baseBold,
    textAlign: 'center',
    marginBottom: Metrics.section,
  },
  /** From here on: the page that covers the whole screen once the message is sent. */
  closeButtonContainer: { position: 'absolute', top: 20, left: 2, padding: 20 },
  textContainer: { alignItems: 'center', justifyContent: 'center' },
  emailText: { color: Colors.snow, fontFamily: Fonts.type.boldLight, fontSize: Fonts.size.input },
  linkContainer: { flexDirection: 'row', alignItems: 'center', marginTop: 20 },
  linkText: { ...Fonts.style.normal, color: Colors.snow, textDecorationLine: 'underline' },
});
