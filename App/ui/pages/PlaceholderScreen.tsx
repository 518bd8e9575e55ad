/*
 * Fills a screen with a picture and two translated texts under the app's own `HeaderBar`.
 * `useGoBack` decides both what the arrow does and whether it is there: on the app's first screen
 * it gives undefined, and the bar then gets neither icon nor action.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import { HeaderBar } from './HeaderBar';
import { useGoBack } from './useGoBack';

/** Says "Coming soon", in place of a screen that is not built yet. */
export function PlaceholderScreen() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  // Turns off the navigator's header, which would otherwise stand above `HeaderBar`. A layout
  // effect runs before the screen is painted, so that header doesn't flash up first.
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  return (
    <View style={styles.screen}>
      <HeaderBar leftIcon={goBack && Images.leftArrow} leftAction={goBack} />
      <View style={styles.content}>
        <PictureView picture={Images.comingSoon} size={220} />
        <AppText tKey="comming_soon" bold headline dark centered accessibilityRole="header" />
        <AppText tKey="coming_soon_text" centered lh={20} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32, paddingTop: 0 },
});
