import type { Payout } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';
import { Card } from 'App/ui/Card';
import { formatPrice } from 'App/ui/formatPrice';
import { Tappable } from 'App/ui/Tappable';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { PayoutCar } from './PayoutCar';
import { payoutColour } from './payoutTexts';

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

const styles = StyleSheet.create({
  card: { marginHorizontal: Metrics.section, marginBottom: Metrics.halfSection },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection, padding: 12 },
  sum: { alignItems: 'flex-end', gap: 2 },
  status: { textTransform: 'capitalize' },
});
