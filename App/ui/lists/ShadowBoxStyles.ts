/*
 * Holds the look of a rounded box with a shadow. It sets a border colour but no width.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '../theme/Colors';
import { Shadows } from '../theme/shadows';

export const ShadowBoxStyles = StyleSheet.create({
  wrapper: {
    backgroundColor: Colors.snow,
    borderColor: Colors.lightGreyLighter,
    borderRadius: 8,
    boxShadow: Shadows.box,
  },
});
