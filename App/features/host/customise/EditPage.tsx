/*
 * Gives the editing pages their common frame: a bar with a way back, a title, an optional subtitle
 * and the page's own content, which scrolls and makes room for the keyboard. It knows nothing of
 * changes or saving; that is up to the page that passes the `children`.
 */
import type { TextKey } from 'App/base/translations/en';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface EditPageProps {
  /** Both texts are translation keys. */
  title: TextKey;
  subtitle?: TextKey;
  children: ReactNode;
}

/** A page without a button to save: what the host changes there is saved by itself. */
export function EditPage({ title, subtitle, children }: EditPageProps) {
  // The top inset pads the whole screen, the bottom one the scrolled content, so that the last
  // field can be moved clear of the screen's edge.
  const { top, bottom } = useSafeAreaInsets();
  // May be missing, and then the bar gets neither an icon nor an action.
  const goBack = useGoBack();
  // With `handled`, a tap on a control while the keyboard is open reaches that control, instead of
  // merely closing the keyboard.
  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={goBack && Images.leftArrow} leftAction={goBack} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + Metrics.section }]}
      >
        <View style={styles.titles}>
          <AppText tKey={title} accessibilityRole="header" bold title primaryColor />
          {subtitle && <AppText tKey={subtitle} lh={21} />}
        </View>
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { paddingHorizontal: Metrics.doubleSection },
  titles: { gap: 10, marginBottom: Metrics.section },
});
