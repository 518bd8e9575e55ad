import { TitledPage } from 'App/ui/pages/TitledPage';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ComponentProps, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

interface StepPageProps extends ComponentProps<typeof TitledPage> {
  scrollRef?: Ref<ScrollView>;
}

export const StepPage = ({ scrollRef, children, ...page }: StepPageProps) => (
  <TitledPage {...page}>
    <ScrollView
      ref={scrollRef}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  </TitledPage>
);

const styles = StyleSheet.create({ content: { gap: Metrics.section, padding: Metrics.section } });
