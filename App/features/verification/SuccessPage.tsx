/*
 * Lays out a full-page message with a picture, a title, an optional subtitle and one button on a
 * gradient. The caller supplies the texts, the colors and the action, so the page knows nothing of
 * where the button leads.
 */
import type { TextKey } from 'App/base/translations/en';
import { FormButton } from 'App/ui/forms/FormButton';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface SuccessPageProps {
  picture: ImageKey;
  title: TextKey;
  /**
   * Left out, it adds neither text nor gap.
   */
  subtitle?: TextKey;
  button: TextKey;
  onPress: () => void;
  /**
   * Derived from GradientView's own props, so the accepted colors stay in step with that
   * component.
   */
  colors: ComponentProps<typeof GradientView>['colors'];
}

export function SuccessPage({ picture, title, subtitle, button, onPress, colors }: SuccessPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  // A screen can stay mounted beneath the ones opened over it. Tying the light status bar to focus
  // keeps it from affecting them, while white texts here call for it.
  const isFocused = useIsFocused();
  return (
    <GradientView
      colors={colors}
      style={[styles.page, { paddingTop: top, paddingBottom: bottom + Metrics.section }]}
    >
      {isFocused && <StatusBar style="light" />}
      <View accessibilityLiveRegion="polite" style={styles.content}>
        <PictureView picture={Images[picture]} width={240} height={200} />
        <AppText tKey={title} accessibilityRole="header" bold display white centered />
        {subtitle ? <AppText tKey={subtitle} white centered lh={20} style={styles.subtitle} /> : null}
      </View>
      <FormButton title={button} onPress={onPress} />
    </GradientView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Metrics.section },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Metrics.section },
  subtitle: { marginHorizontal: '10%' },
});
