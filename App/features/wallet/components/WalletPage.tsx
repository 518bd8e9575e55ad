import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWallet } from '../config';

/** The ground of the wallet's pages, between the edges that phones need for themselves. */
export function WalletPage({ children }: { children: ReactNode }) {
  const { backgroundColor } = useWallet();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { backgroundColor, paddingTop: top, paddingBottom: bottom }]}>{children}</View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
