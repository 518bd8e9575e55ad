import { StyleSheet } from 'react-native';
import { Colors } from '../theme/Colors';
import { Shadows } from '../theme/shadows';

/** The white box that frames inputs, pickers and buttons. */
export const InputBoxStyles = StyleSheet.create({
  wrapper: {
    backgroundColor: Colors.snow,
    borderWidth: 1,
    borderColor: Colors.lightGreyLighter,
    borderRadius: 8,
    boxShadow: Shadows.box,
  },
  /** A field that can't be typed in just now. */
  disabled: { backgroundColor: Colors.lightGreyLighter, boxShadow: Shadows.none },
  disabledText: { color: Colors.darkGreyLight },
});
