/*
 * A look for boxes to share: background, rounded corners and a shadow around them.
 */
import { StyleSheet } from 'react-native';
import { Shadows } from './shadows';
import { Colors } from './theme/Colors';

export const ShadowBoxStyles = StyleSheet.create({
  wrapper: {
    backgroundColor: Colors.snow,
    borderColor: Colors.lightGreyLighter,
    borderRadius: 8,
    boxShadow: Shadows.box,
  },
});
