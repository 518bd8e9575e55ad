/*
 * Wraps a step of a form in a titled page that scrolls and makes room for the keyboard.
 */
import { TitledPage } from 'App/ui/pages/TitledPage';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ComponentProps, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';

interface StepPageProps extends ComponentProps<typeof TitledPage> {
  scrollRef?: Ref<ScrollView>;
}

/**
 * With "handled", a button reacts to the first tap while the keyboard is open. By default that tap
 * would only close the keyboard.
 */
export const StepPage = ({ scrollRef, children, ...page }: StepPageProps) => (
  <TitledPage {...page}>
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <ScrollView ref={scrollRef} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  </TitledPage>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: Metrics.section, padding: Metrics.section },
});
