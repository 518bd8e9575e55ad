/*
 * Gives the steps their common frame: content that scrolls, above a button that doesn't.
 */
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface StepPageProps {
  /** Stays at the bottom of the screen, however long the page is. */
  button: ReactNode;
  children: ReactNode;
}

/**
 * `handled` lets a press on a control in the page work at once while the keyboard is open, instead
 * of just closing the keyboard.
 */
export function StepPage({ button, children }: StepPageProps) {
  // `top` plus the header's height is what lies above this page, which the keyboard offset has to
  // include. `bottom` keeps the button clear of the screen's lower edge.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={top + Metrics.header}
      style={styles.page}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <View style={[styles.button, { paddingBottom: Metrics.section + bottom }]}>{button}</View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: Metrics.section, padding: Metrics.section },
  button: { paddingTop: Metrics.halfSection, paddingHorizontal: Metrics.section },
});
