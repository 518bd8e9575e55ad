import { ApplicationStyles } from 'App/ui/theme/ApplicationStyles';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/** For every screen that asks for a one-time code. */
export const OtpStyles = StyleSheet.create({
  formHeaderText: Fonts.style.section,
  boldText: { fontFamily: Fonts.type.baseBold },
  numberText: { fontFamily: Fonts.type.baseBold, color: Colors.primary },
  notYourNumber: {
    marginTop: Metrics.section,
    marginBottom: Metrics.halfSection,
    color: Colors.primary,
    textDecorationLine: 'underline',
  },
  resendCode: { ...Fonts.style.normal, color: Colors.primary, textDecorationLine: 'underline' },
  btnView: { ...ApplicationStyles.bottomButton, margin: Metrics.doubleSection },
});
