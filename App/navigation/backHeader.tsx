import { BackButton } from 'App/ui/buttons/BackButton';
import { HeaderStyles } from 'App/ui/pages/HeaderStyles';
import { AppText } from 'App/ui/text/AppText';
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
