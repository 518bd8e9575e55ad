/*
 * Writes out an invoice as a fixed list of lines with a total below. The titles and captions come
 * from the quote or policy, the amounts from the invoice, and the two are matched by slug. How an
 * amount is written is left to the caller, so each page can use its own format.
 */
import type { InsuranceQuote } from 'App/services/records/insurance';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/**
 * Only the parts that are read here, which lets quotes and policies share the component.
 */
type Insured = Pick<InsuranceQuote, 'product' | 'coverage' | 'addons' | 'invoice'>;

/** Each text is a translation key, or the text itself. */
type Line = readonly [slug: string, title: string | undefined, captions: readonly (string | undefined)[]];

/**
 * Sets the order on the page, whatever order the invoice has. An invoice line appears only if its
 * slug is listed here, so a new kind of charge needs an entry. Each add-on becomes a caption of
 * its own under one shared amount.
 */
const linesOf = ({ product, coverage, addons }: Insured): Line[] => [
  ['insurance-premium', product?.name, [coverage?.name]],
  ['add-ons', 'insurance_line_addons', addons.map(({ addon }) => `- ${addon.name}`)],
  ['sst', 'insurance_line_tax', ['insurance_line_tax_hint']],
  ['stamp-duty', 'insurance_line_duty', ['insurance_line_duty_hint']],
  ['road-tax', 'insurance_roadtax_title', ['insurance_line_roadtax_hint']],
];

interface InsuranceInvoiceProps {
  /** A quote or a policy. */
  item: Insured;
  /**
   * Must cope with undefined, because the total is missing when there is no invoice.
   */
  writeAmount: (amount: number | string | undefined) => string | undefined;
}

/** What the insurance costs, line by line. */
export function InsuranceInvoice({ item, writeAmount }: InsuranceInvoiceProps) {
  // Without an invoice no lines are found, and just the heading and the total row remain.
  const { netAmount, lines = [] } = item.invoice ?? {};
  return (
    <View style={styles.lines}>
      <AppText tKey="insurance_payment_details" accessibilityRole="header" caption bold />
      {linesOf(item).map(([slug, title, captions]) => {
        // Charges the invoice doesn't have are skipped entirely, not shown as zero. The total is
        // the invoice's net amount and isn't added up from these lines.
        const line = lines.find((one) => one.slug === slug);
        if (!line) return null;
        return (
          <View key={slug} style={styles.line}>
            <View style={styles.texts}>
              <AppText tKey={title} />
              {captions.map((caption) => (
                <AppText key={caption} tKey={caption} small light />
              ))}
            </View>
            <AppText bold>{writeAmount(line.amount)}</AppText>
          </View>
        );
      })}
      <View style={[styles.line, styles.total]}>
        <AppText tKey="insurance_total" bold dark style={styles.texts} />
        <AppText bold dark title>
          {writeAmount(netAmount)}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 12 },
  line: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 2 },
  total: {
    alignItems: 'center',
    paddingTop: Metrics.section,
    borderTopWidth: 1,
    borderTopColor: Colors.lightGrey,
  },
});
