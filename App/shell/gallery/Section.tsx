import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A part of the gallery with its own title. */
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

/** A control below its own name. */
export const Named = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.item}>
    <AppText small lighter>
      {name}
    </AppText>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 10 }, item: { gap: 4 } });
