import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface TitledPageProps {
  /** Translation key. */
  title: string;
  children: ReactNode;
}

export function TitledPage({ title, children }: TitledPageProps) {
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar leftIcon={goBack && Images.leftArrow} leftAction={goBack} title={title} />
      {children}
    </View>
  );
}

interface StepPageProps extends TitledPageProps {
  /** Stays at the bottom of the screen. */
  button?: ReactNode;
  scrollRef?: Ref<ScrollView>;
}

export function StepPage({ title, button, scrollRef, children }: StepPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <TitledPage title={title}>
      <ScrollView
        ref={scrollRef}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {button && <View style={[styles.bar, { paddingBottom: bottom + Metrics.section }]}>{button}</View>}
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  bar: { padding: Metrics.section, borderTopWidth: 1, borderTopColor: Colors.lightGreyLight },
});
