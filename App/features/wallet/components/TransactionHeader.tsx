/*
 * Puts the heading of the recent transactions beside a link to the whole history. The link passes
 * no route parameters, so the history opens without a filter: its list is asked for with no type,
 * status or dates, and its filter button shows no count.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { useWallet } from '../config';
import { useWalletNavigation } from '../navigation';
import { palette } from '../theme';
import { WalletText } from './WalletText';

/** Stands above the latest transactions, and leads to all. */
export function TransactionHeader() {
  const { fontColors } = useWallet();
  const { navigate } = useWalletNavigation();
  return (
    <View style={styles.row}>
      <WalletText
        tKey="wallet_recent_transactions"
        accessibilityRole="header"
        preset="sh2b"
        color={fontColors.lighter}
        style={styles.title}
      />
      <Tappable reach={10} onPress={() => navigate('walletTransaction')}>
        <WalletText tKey="wallet_show_all" preset="sh2b" color={fontColors.linkColor} />
      </Tappable>
    </View>
  );
}

/**
 * The title may shrink, so a long translation wraps and does not push the link off the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: scale(15),
    paddingBottom: scale(14),
    paddingHorizontal: scale(20),
    borderTopWidth: 1,
    borderTopColor: palette.border,
  },
  title: { flexShrink: 1 },
});
