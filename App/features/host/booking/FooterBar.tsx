/*
 * Lays its children in the bar style that the booking pages share, 12 apart, and lifts it by the
 * bottom inset to clear the system's own area.
 */
import { RentDetailsStyles } from 'App/domain/booking/RentDetailsStyles';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Stays below the page. */
export function FooterBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[RentDetailsStyles.bookButtonContainer, styles.bar, { marginBottom: bottom }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ bar: { gap: 12 } });
