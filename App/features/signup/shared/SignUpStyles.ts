/*
 * Holds the sign-up styles for the page, its texts and a round mark with two states. The mark's
 * radius of 18 is half its side of 36, which makes it a circle, so the two must change together.
 * The checked and unchecked styles carry no size and need circle underneath them.
 */
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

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
  uncheckedCircle: { backgroundColor: Colors.snow, borderWidth: 2, borderColor: Colors.lightGreyLight },
});
