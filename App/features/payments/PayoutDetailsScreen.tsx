import { useT } from 'App/base/translations/Translator';
import { BookingIdRow } from 'App/domain/payment/BookingIdRow';
import type { PayoutDetailsParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PayoutCar } from './payouts/PayoutCar';
import { PayoutDetailRow } from './payouts/PayoutDetailRow';
import { payoutLines } from './payouts/payoutLines';
import { payoutColour, payoutPeriod } from './payouts/payoutTexts';

export default function PayoutDetailsScreen({ route }: ScreenProps<PayoutDetailsParams>) {
  const { item } = route.params;
  const { booking, payoutAccount, status } = item;
  const t = useT();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.block}>
        <PayoutCar booking={booking} period={booking && payoutPeriod(booking)} />
      </View>
      <BookingIdRow refNo={booking?.refNo ?? ''} />
      <View style={styles.block}>
        <AppText tKey="payout_detail_title" accessibilityRole="header" bold dark style={styles.heading} />
        {payoutLines(item, t).map((line) => (
          <PayoutDetailRow key={line.left} {...line} />
        ))}
        <Divider />
        <PayoutDetailRow bold left="you_earn" right={formatPrice(item.amount, item.currency)} />
        <Divider />
        <PayoutDetailRow bold left="payout_status" right={status} rightColor={payoutColour(status)} />
        <Divider />
        <PayoutDetailRow
          bold
          left="paid_to"
          right={payoutAccount?.accountNumber}
          rightNote={payoutAccount?.bank}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { paddingBottom: Metrics.doubleSection },
  block: { padding: Metrics.section },
  heading: { marginBottom: Metrics.halfSection },
});
