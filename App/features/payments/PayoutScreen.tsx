import { WEB_LINKS } from 'App/context/country';
import { useScreenView } from 'App/context/useScreenView';
import { openRoute } from 'App/navigation/openRoute';
import { LongList } from 'App/platform/longList';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { PayoutSummary } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasFailed, type Loadable, LoadedPart } from './LoadedPart';
import { EarningCard } from './payouts/EarningCard';
import { EarningsSum, NoEarnings } from './payouts/EarningsSum';
import { type EarningRow, earningRows } from './payouts/earningRows';
import { PayoutAccountPart } from './payouts/PayoutAccountPart';

export default function PayoutScreen() {
  useScreenView('PayoutScreen');
  const account = useFreshlyLoaded(api.getPayout);
  const payouts = useFreshlyLoaded(api.getPayoutDetails);
  // Earnings show once there is an account that they can go to.
  const earnings: Loadable<PayoutSummary> = account.data ? payouts : { ...account, data: null };
  const rows = useMemo(() => earningRows(earnings.data), [earnings.data]);
  const isAccountUnknown = !account.data && hasFailed(account);

  return (
    <View style={styles.screen}>
      <LongList
        data={rows}
        keyOf={(_, place) => String(place)}
        renderRow={(row) => <Row row={row} />}
        header={
          <View style={styles.head}>
            <Introduction />
            <PayoutAccountPart account={account} />
            <Divider />
            {!isAccountUnknown && (
              <LoadedPart of={earnings} none={<NoEarnings />}>
                {(summary) => (rows.length > 0 ? <EarningsSum {...summary} /> : <NoEarnings />)}
              </LoadedPart>
            )}
          </View>
        }
        contentStyle={styles.content}
      />
    </View>
  );
}

const Introduction = () => (
  <AppText lh={20}>
    <AppText tKey="your_earnings_description" />{' '}
    <AppText
      tKey="your_earnings_description_highlight"
      accessibilityRole="link"
      primaryColor
      underline
      onPress={() => openRoute('WebScreen', { link: WEB_LINKS.PayoutLink })}
    />
  </AppText>
);

const Row = ({ row }: { row: EarningRow }) =>
  'payout' in row ? (
    <EarningCard payout={row.payout} />
  ) : (
    <AppText caption accessibilityRole="header" style={styles.heading}>
      {row.heading}
    </AppText>
  );

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { paddingBottom: Metrics.doubleSection },
  head: { gap: Metrics.section, padding: Metrics.section },
  heading: { marginHorizontal: Metrics.section, marginVertical: Metrics.halfSection },
});
