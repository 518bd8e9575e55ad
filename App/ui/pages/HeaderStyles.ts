/*
 * Holds shared text and bar styles for headers, with no component of its own. The platform is
 * looked at once, when the module loads: Android gets a title of 80% width, while elsewhere the
 * width is left to the layout.
 */
import { platformKind } from 'App/platform/device';
import { StyleSheet } from 'react-native';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { Metrics } from '../theme/Metrics';
import { Shadows } from '../theme/shadows';

/** The flat header of the navigators. */
export const HeaderStyles = StyleSheet.create({
  headerStyle: {
    height: Metrics.header,
    backgroundColor: Colors.background,
    borderBottomWidth: 0,
    boxShadow: Shadows.none,
  },
  title: {
    width: platformKind === 'android' ? '80%' : undefined,
    marginVertical: 3,
    fontFamily: Fonts.type.bold,
    fontWeight: '500',
    lineHeight: 17,
    color: Colors.text,
    textAlign: 'center',
  },
  titleText: { textTransform: 'capitalize' },
});

/**
 * Has texts only; whoever uses these styles brings the container.
 */
export const ThreePartHeaderStyles = StyleSheet.create({
  middleText: {
    width: '100%',
    textAlign: 'center',
    fontFamily: Fonts.type.bold,
    fontSize: 16,
    color: '#333333',
  },
  rightText: { fontFamily: Fonts.type.bold, fontSize: Fonts.size.regular, color: '#999999' },
});
