import type { KnownKey } from 'App/base/translations/en';
import { BackButton } from 'App/ui/buttons/BackButton';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { emptyHeader } from './lazyScreen';

/** The flat header that the navigator draws. */
const styles = StyleSheet.create({
  headerStyle: {
    height: Metrics.header,
    backgroundColor: Colors.background,
    borderBottomWidth: 0,
    boxShadow: Shadows.none,
  },
  title: {
    marginVertical: 3,
    fontFamily: Fonts.type.bold,
    fontWeight: '500',
    lineHeight: 17,
    color: Colors.text,
    textAlign: 'center',
  },
});

/** A back arrow without a title. The navigator draws it, so people can go back while the screen's code still loads. */
export const backHeader: NativeStackNavigationOptions = {
  ...emptyHeader,
  // The navigator would draw an empty heading.
  headerTitle: () => null,
  headerLeft: () => <BackButton />,
  // iPhones would draw a bubble of glass around the arrow and the room on its left.
  headerLeftBackgroundVisible: false,
  headerStyle: styles.headerStyle,
  headerShadowVisible: false,
};

export const titledHeader = <Title extends string>(title: KnownKey<Title>): NativeStackNavigationOptions => ({
  ...backHeader,
  headerTitleAlign: 'center',
  headerTitle: () => <AppText tKey={title} accessibilityRole="header" subheader style={styles.title} />,
});
