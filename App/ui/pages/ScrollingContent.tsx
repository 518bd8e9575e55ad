import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** As high as its content, and scrolls where a small screen has no room for all of it. */
export function ScrollingContent({ children }: { children: ReactNode }) {
  return (
    <ScrollView style={styles.area} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ area: { flexGrow: 0, flexShrink: 1 } });
