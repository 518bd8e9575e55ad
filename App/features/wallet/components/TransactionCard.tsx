/*
 * Draws one transaction as a pressable row: icon, title, status and time first, then the signed
 * amount and an arrow. The wording, the icon and the form of the amount come from the helpers in
 * labels and amounts, so the row itself arranges them and picks the colours. A press hands the
 * whole transaction to the detail screen as a route parameter.
 */
import type { WalletTransaction } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { amountLook, formatMoment, signedAmount } from '../amounts';
import { useWallet } from '../config';
import { labelOf, STATUS, transactionIcon, transactionTitle } from '../labels';
import { useWalletNavigation } from '../navigation';
import { pictures } from '../pictures';
import { palette } from '../theme';
import { WalletText } from './WalletText';

/** A row that opens its transaction. */
export function TransactionCard({ transaction }: { transaction: WalletTransaction }) {
  const { fontColors } = useWallet();
  const { navigate } = useWalletNavigation();
  const look = amountLook(transaction);
  // Keyed by the result of amountLook, so a new look there needs a colour here. A failed amount is
  // also struck through, so it does not depend on grey alone.
  const colors = { in: palette.green, out: palette.red, failed: palette.grey, plain: fontColors.primary };
  // A status that the STATUS table lacks gives no text key, and a transaction without a currency
  // shows its amount with no symbol after it.
  return (
    <Tappable onPress={() => navigate('transactionDetail', { data: transaction })} style={styles.row}>
      <PictureView picture={transactionIcon(transaction)} tint={fontColors.secondary} />
      <View style={styles.texts}>
        <WalletText tKey={transactionTitle(transaction)} preset="SBbody1" color={fontColors.primary} />
        <WalletText
          tKey={labelOf(STATUS, transaction.status)}
          preset="body2"
          color={fontColors.primary}
          style={styles.status}
        />
        <WalletText preset="smr" color={fontColors.primary}>
          {formatMoment(transaction.updatedAt)}
        </WalletText>
      </View>
      <WalletText preset="body" color={colors[look]} style={look === 'failed' && styles.failed}>
        {`${signedAmount(transaction)} ${transaction.currency?.symbol ?? ''}`}
      </WalletText>
      <PictureView picture={pictures.arrow} style={styles.arrow} />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scale(16),
    borderBottomWidth: 1,
    borderBottomColor: palette.border,
  },
  texts: { flex: 1, paddingLeft: scale(16), paddingRight: scale(10), paddingVertical: scale(8.5) },
  status: { marginVertical: scale(2) },
  failed: { textDecorationLine: 'line-through' },
  arrow: { marginHorizontal: scale(8) },
});
