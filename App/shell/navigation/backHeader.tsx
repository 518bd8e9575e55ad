import { AppText } from 'App/ui/AppText';
import { BackButton } from 'App/ui/BackButton';
import { HeaderStyles } from 'App/ui/HeaderStyles';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { ownHeader } from './lazyScreen';

/** A way back and no title. It stands there before the screen's code has come. */
export const backHeader: NativeStackNavigationOptions = {
  ...ownHeader,
  headerLeft: () => <BackButton />,
  headerStyle: HeaderStyles.headerStyle,
  headerShadowVisible: false,
};

/** `title` is a translation key. */
export const titledHeader = (title: string): NativeStackNavigationOptions => ({
  ...backHeader,
  headerTitleAlign: 'center',
  headerTitle: () => (
    <AppText
      tKey={title}
      accessibilityRole="header"
      subheader
      style={[HeaderStyles.title, { width: 'auto' }]}
    />
  ),
});
