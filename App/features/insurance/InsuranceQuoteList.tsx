/*
 * Shows the member's quotes as cards, and holds the price block that product cards use too. The
 * status decides what a card offers: an active quote shows its sum and price and can be opened, a
 * rejected one shows the reason, and others show just the basic facts. A tap goes through
 * `openQuote`, which passes the quote on together with its product and coverage.
 */
import { dayText } from 'App/base/time';
import { openRoute } from 'App/navigation/openRoute';
import type { InsuranceQuote } from 'App/services/records/insurance';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { InsuranceCard } from './InsuranceCard';

export const InsuranceQuoteList = ({ items }: { items: readonly InsuranceQuote[] }) => (
  <View style={styles.list}>
    {items.map((quote) => (
      <InsuranceQuoteCard key={String(quote.id)} quote={quote} />
    ))}
  </View>
);

/**
 * The overview screen reads fields of both the product and the coverage, so a quote that lacks
 * either is not opened and the tap has no effect.
 */
function openQuote(quote: InsuranceQuote): void {
  const { product, coverage } = quote;
  if (!product || !coverage) return;
  openRoute('InsuranceQuoteOverviewScreen', { quote, selectedProduct: product, selectedCoverage: coverage });
}

function InsuranceQuoteCard({ quote }: { quote: InsuranceQuote }) {
  // Two car records are in play: `car` gives the plate, while `car_details` is what the card gets
  // as its car. The licence id stands in for the plate when `regNo` is null or undefined, but not
  // when it is an empty string.
  const { status, car, product, coverage, statusReason } = quote;
  const isActive = status === 'active';
  return (
    <InsuranceCard
      {...{ status, product, coverage }}
      car={quote.car_details}
      plate={car?.regNo ?? car?.vehicleLicenseId}
      sumInsured={isActive ? quote.sumInsured : undefined}
      onPress={isActive ? () => openQuote(quote) : undefined}
    >
      {isActive && <QuotePrice quote={quote} />}
      {status === 'rejected' && (
        <View style={styles.footer}>
          <AppText tKey="insurance_comments" caption bold />
          <AppText error>{statusReason}</AppText>
        </View>
      )}
    </InsuranceCard>
  );
}

/**
 * A missing discount is shown as 0. Without an invoice the price line is left out, while the
 * expiry stays. The net amount is printed as it comes, without rounding or padding: 1200.5 gives
 * "RM1200.5".
 */
export const QuotePrice = ({ quote }: { quote: InsuranceQuote }) => (
  <View style={styles.footer}>
    <AppText tKey="insurance_price_after_ncd" value={{ value: String(quote.ncdAmount ?? 0) }} caption />
    {quote.invoice && <AppText headline bold primaryColor>{`RM${quote.invoice.netAmount}`}</AppText>}
    <AppText tKey="insurance_expires" value={{ date: dayText(quote.expireAt) }} small light />
  </View>
);

const styles = StyleSheet.create({
  list: { gap: Metrics.section },
  footer: { gap: 4, paddingTop: 12, borderTopWidth: 1, borderTopColor: Colors.lightGreyLight },
});
