/*
 * Shows the amount to be paid, formatted in its currency, and around it the troubles of paying: a
 * failed attempt above, a refused promo beneath. It decides nothing itself and draws what the
 * caller passes in.
 */
import type { BookingPrice } from 'App/services/records';
import { ErrorAlert } from 'App/ui/pages/Alerts';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';
import type { PayingLater } from './usePayLater';

/**
 * Both fields are optional, so it can be drawn before there is a quote; `formatPrice` then gets
 * undefined for both.
 */
export const TotalPayable = ({ totalAmount, currency }: Partial<BookingPrice>) => (
  <View style={styles.row}>
    <AppText tKey="virtual_account_total_payable" />
    <AppText subheader bold color={Colors.accepted}>
      {formatPrice(totalAmount, currency)}
    </AppText>
  </View>
);

/**
 * Picked from the hook's type, so a change there shows up here when compiling.
 */
type TotalToPayProps = Pick<PayingLater, 'quote' | 'promoTrouble' | 'trouble'>;

/** What PAY charges. Says why the last press has booked nothing, and why a promo is not taken off. */
export const TotalToPay = ({ quote, promoTrouble, trouble }: TotalToPayProps) => (
  <View style={styles.part}>
    {trouble && <ErrorAlert section={trouble} />}
    <View>
      <TotalPayable {...quote} />
      {promoTrouble && (
        <AppText caption error>
          {promoTrouble}
        </AppText>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  part: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
