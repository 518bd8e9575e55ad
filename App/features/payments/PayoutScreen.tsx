/*
 * Shows a host's earnings: the payout account, the totals, and the payouts under their group
 * headings. Account and payouts are loaded separately, but the account decides what appears: until
 * it is there, its loading state stands in for that of the earnings. The loaded summary is
 * flattened into rows for one long list, and all that stands above the payouts is that list's
 * header, so it scrolls along. Pressing a payout opens its details.
 */
import { useCountry, WEB_LINKS } from 'App/context/country';
import { useScreenView } from 'App/context/useScreenView';
import { openRoute } from 'App/navigation/openRoute';
import { LongList } from 'App/platform/longList';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Payout, PayoutSummary } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { Divider } from 'App/ui/lists/Divider';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasFailed, type Loadable, LoadedPart } from './LoadedPart';
import { PayoutAccountPart } from './payouts/PayoutAccountPart';
import { PayoutCar, payoutColour } from './payouts/PayoutCar';

/** The payouts come in groups. Each group is a heading and its payouts. */
type EarningRow = { heading: string } | { payout: Payout };

/**
 * Flattens the groups in their order. A group `March` with payouts a and b, then `April` with c,
 * gives five rows: March, a, b, April, c. A missing summary gives no rows.
 */
const listEarnings = (summary: PayoutSummary | null | undefined): EarningRow[] =>
  (summary?.payouts ?? []).flatMap(({ groupBy, data }) => [
    { heading: groupBy },
    ...data.map((payout) => ({ payout })),
  ]);

export default function PayoutScreen() {
  useScreenView('PayoutScreen');
  // Both loads are hooks, so neither may depend on the other's result. The payouts are requested
  // without waiting for the account and merely held back below.
  const account = useFreshlyLoaded(api.getPayout);
  const payouts = useFreshlyLoaded(api.getPayoutDetails);
  // Without an account to pay them to, no earnings are shown.
  const earnings: Loadable<PayoutSummary> = account.data ? payouts : { ...account, data: null };
  // Keeps the same array while the data is unchanged, so other renders don't hand the list new
  // rows.
  const rows = useMemo(() => listEarnings(earnings.data), [earnings.data]);
  // After a failed load nobody can tell whether an account exists. The earnings part is then left
  // out, rather than claiming that an account is needed.
  const isAccountUnknown = !account.data && hasFailed(account);

  // "No earnings" is reached in two ways. As `none` it asks whether there is an account, to pick
  // the text. Inside the loaded part the account is certain, because `earnings` has data only when
  // the account does. Rows are keyed by place, as headings carry no id.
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
              <LoadedPart of={earnings} none={<NoEarnings hasAccount={Boolean(account.data)} />}>
                {(summary) => (rows.length > 0 ? <EarningsSum {...summary} /> : <NoEarnings hasAccount />)}
              </LoadedPart>
            )}
          </View>
        }
        contentStyle={styles.content}
      />
    </View>
  );
}

/**
 * The explicit space is needed because JSX drops the line break between the two texts.
 */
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

/**
 * The two kinds of row have no common tag; the presence of `payout` tells them apart.
 */
const Row = ({ row }: { row: EarningRow }) =>
  'payout' in row ? (
    <EarningCard payout={row.payout} />
  ) : (
    <AppText caption accessibilityRole="header" style={styles.heading}>
      {row.heading}
    </AppText>
  );

/**
 * The sum over all payouts is formatted by the member's country code, whereas each card below uses
 * the currency of its own payout.
 */
function EarningsSum({ totalPayouts, totalEarnings }: PayoutSummary) {
  const { code } = useCountry();
  return (
    <View style={styles.row}>
      <AppText tKey="earnings_completed_bookings" value={{ value: totalPayouts }} shrink />
      <View>
        <AppText tKey="total_earnings" caption alignRight />
        <AppText title bold primaryColor alignRight>
          {formatPrice(totalEarnings, code)}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Without an account the text says that one is needed; with one, that nothing has been earned yet.
 */
const NoEarnings = ({ hasAccount }: { hasAccount: boolean }) => (
  <View style={styles.none}>
    <PictureView picture={Images.noEarnings} size={180} />
    <AppText tKey={hasAccount ? 'no_earnings_yet' : 'earnings_need_account'} centered />
  </View>
);

/**
 * Hands over the whole payout, since the details screen loads nothing by itself.
 */
const EarningCard = ({ payout }: { payout: Payout }) => (
  <Card style={styles.card}>
    <Tappable onPress={() => openRoute('PayoutDetailsScreen', { item: payout })} style={styles.earning}>
      <PayoutCar booking={payout.booking} />
      <View style={styles.sum}>
        <AppText bold dark>
          {formatPrice(payout.amount, payout.currency)}
        </AppText>
        <AppText
          tKey={payout.status}
          caption
          bold
          color={payoutColour(payout.status)}
          style={styles.status}
        />
      </View>
    </Tappable>
  </Card>
);

/**
 * `content` has no side padding, so the header, the headings and the cards each bring the same
 * `Metrics.section` to line up.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { paddingBottom: Metrics.doubleSection },
  head: { gap: Metrics.section, padding: Metrics.section },
  heading: { marginHorizontal: Metrics.section, marginVertical: Metrics.halfSection },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Metrics.section },
  none: { alignItems: 'center', gap: Metrics.section, paddingVertical: Metrics.section },
  card: { marginHorizontal: Metrics.section, marginBottom: Metrics.halfSection },
  earning: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection, padding: 12 },
  sum: { alignItems: 'flex-end', gap: 2 },
  status: { textTransform: 'capitalize' },
});
