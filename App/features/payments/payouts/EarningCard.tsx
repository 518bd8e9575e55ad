/*
 * Shows one payout as a card: the car on the left, the sum and its status on the right. A press
 * anywhere on the row opens the details.
 */
import { openRoute } from 'App/navigation/openRoute';
import type { Payout } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { PayoutCar } from './PayoutCar';
import { payoutColour } from './payoutTexts';

/**
 * The whole payout goes along to the details screen, not just an id. The sum is formatted in the
 * payout's own currency, whatever country the app is set to. The status is passed both as
 * translation key and as plain text.
 */
export const EarningCard = ({ payout }: { payout: Payout }) => (
  <Card style={styles.card}>
    <Tappable onPress={() => openRoute('PayoutDetailsScreen', { item: payout })} style={styles.row}>
      <PayoutCar booking={payout.booking} />
      <View style={styles.sum}>
        <AppText bold dark>
          {formatPrice(payout.amount, payout.currency)}
        </AppText>
        <AppText tKey={payout.status} caption bold color={payoutColour(payout.status)} style={styles.status}>
          {payout.status}
        </AppText>
      </View>
    </Tappable>
  </Card>
);

/**
 * `capitalize` changes only what is seen: "pending" shows as "Pending", while the status itself
 * stays as the service wrote it.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: Metrics.section, marginBottom: Metrics.halfSection },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection, padding: 12 },
  sum: { alignItems: 'flex-end', gap: 2 },
  status: { textTransform: 'capitalize' },
});
