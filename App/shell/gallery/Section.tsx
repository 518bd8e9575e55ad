import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A titled part of the catalogue. */
export function Section({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <AppText bold subheader dark accessibilityRole="header">
        {name}
      </AppText>
      <Divider />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 10 } });
