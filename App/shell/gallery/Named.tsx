/*
 * Stacks a small, light caption and the given children in one column, 4 apart, with the caption
 * first.
 */
import { AppText } from 'App/ui/text/AppText';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A control under its own name. */
export const Named = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.item}>
    <AppText small lighter>
      {name}
    </AppText>
    {children}
  </View>
);

const styles = StyleSheet.create({ item: { gap: 4 } });
