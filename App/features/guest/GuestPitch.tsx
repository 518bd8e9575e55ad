import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuestVideoCard } from './GuestVideoCard';

interface GuestPitchProps {
  /** Translation keys. */
  title: string;
  promise: string;
  details: string;
  video: ComponentProps<typeof GuestVideoCard>;
  children: ReactNode;
}

/** A tab that tells guests what an account is good for. */
export function GuestPitch({ title, promise, details, video, children }: GuestPitchProps) {
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + Metrics.section }]}
    >
      <View style={styles.texts}>
        <AppText tKey={title} accessibilityRole="header" bold headline primaryColor />
        <AppText tKey={promise} bold title dark />
        <AppText tKey={details} />
      </View>
      <GuestVideoCard {...video} />
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section, paddingBottom: Metrics.doubleSection },
  texts: { gap: Metrics.halfSection },
});
