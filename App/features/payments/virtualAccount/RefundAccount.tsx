/*
 * Shows a guest paying by virtual account where a refund would go. With a payout account it draws
 * a plain card with the bank's logo and the account number. Without one it draws a warning above a
 * card that can be pressed. Pressing it opens the checkout's form for a payout account. Both cards
 * share one style, so they keep the same outline.
 */
import { openRoute } from 'App/navigation/openRoute';
import type { PayoutAccount } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { bankLogo } from '../banks/bankLogo';

/** The account to which the money returns if the host refuses the booking, or a link to add one. */
export const RefundAccount = ({ account }: { account: PayoutAccount | undefined }) =>
  account ? <Known account={account} /> : <Missing />;

/**
 * The logo is looked up by bank code, while the number is printed exactly as the record holds it.
 * Nothing here can be pressed, so a known account can't be changed from this card.
 */
const Known = ({ account }: { account: PayoutAccount }) => (
  <View style={styles.part}>
    <AppText tKey="virtual_account_notes" lh={20} />
    <View style={styles.card}>
      <PictureView picture={bankLogo(account.bankCode)} size={36} />
      <View style={styles.texts}>
        <AppText tKey="payout_account" bold dark />
        <AppText>{account.accountNumber}</AppText>
      </View>
    </View>
  </View>
);

/**
 * The route gets the checkout flag and the type Bank, so the form is told that it was opened
 * during a payment.
 */
const Missing = () => (
  <View style={styles.part}>
    <WarningAlert section="no_payout_account" />
    <AppText tKey="no_payout_account_text" lh={20} />
    <Tappable
      onPress={() => openRoute('CheckoutAddPayoutScreen', { checkout: true, type: 'Bank' })}
      style={styles.card}
    >
      <PictureView picture={Images.bank} size={36} />
      <View style={styles.texts}>
        <AppText tKey="payout_account" bold dark />
        <AppText tKey="plus_add_payout_account" small light />
      </View>
      <PictureView picture={Images.hintOrange} />
    </Tappable>
  </View>
);

/**
 * The texts take the width left between the pictures, which pushes the hint picture of the missing
 * account to the right edge.
 */
const styles = StyleSheet.create({
  part: { gap: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: Metrics.borderRadius,
  },
  texts: { flex: 1, gap: 2 },
});
