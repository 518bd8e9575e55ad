/*
 * Shows a sheet with the payment method, the amount and the total of a wallet top-up, and a button
 * that confirms it. The component holds no state: the parent says whether the sheet is visible and
 * whether the charge is running, and gets the presses back through toggleModal and confirm. While
 * loading is true the sheet stays open and the button takes no presses, so neither callback runs
 * from here.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { useWallet } from '../config';
import { palette } from '../theme';
import { FilterHeader } from './FilterHeader';
import { Sheet } from './Sheet';
import { WalletText } from './WalletText';
import { WideButton } from './WideButton';

interface ReviewDialogProps {
  isModalVisible: boolean;
  toggleModal: () => void;
  amount: string;
  currency: string;
  /** The name of the payment method. */
  paymentType: string;
  confirm: () => void;
  loading: boolean;
}

/** Asks once more before a card is charged. It stays open while the charge is under way. */
export function ReviewDialog({ isModalVisible, loading, ...props }: ReviewDialogProps) {
  const { fontColors } = useWallet();
  const t = useT();
  // Both ways out, the sheet's own and the header's, go through here. Passing toggleModal straight
  // to either would let the dialog vanish in the middle of a charge.
  const close = () => {
    if (!loading) props.toggleModal();
  };
  // Joined without a space: "RM" and "50" give "RM50". The amount and the total show this same
  // text, as nothing is added on top.
  const sum = `${props.currency}${props.amount}`;
  return (
    <Sheet isVisible={isModalVisible} onClose={close} label={t('wallet_review')}>
      <FilterHeader title="wallet_review" toggleModal={close} />
      <View style={styles.rows}>
        <Row label="wallet_payment_method" value={props.paymentType} />
        <Row label="wallet_top_up_amount" value={sum} />
        <View style={styles.row}>
          <WalletText tKey="wallet_total" preset="body" color={fontColors.primary} />
          <WalletText preset="body" family="regular" color={fontColors.primary}>
            {sum}
          </WalletText>
        </View>
      </View>
      <WideButton text="wallet_confirm" loading={loading} onPress={props.confirm} />
    </Sheet>
  );
}

function Row({ label, value }: { label: TextKey; value: string }) {
  const { fontColors } = useWallet();
  return (
    <View style={styles.row}>
      <WalletText tKey={label} preset="Rbody" color={fontColors.lighter} />
      <WalletText preset="Rbody" color={fontColors.primary}>
        {value}
      </WalletText>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scale(20), paddingTop: scale(8), paddingBottom: scale(16) },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: scale(12),
    paddingVertical: scale(13),
    borderBottomWidth: 1,
    borderBottomColor: palette.border,
  },
});
