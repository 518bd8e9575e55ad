/*
 * Draws the price breakdown of the second checkout step: the fee lines, a divider, the total, and
 * any trouble with the promo or the price. The lines are built by feeRows as ready-made text, and
 * the components here only decide how a line looks. The total is taken from the quote and not
 * added up from the lines. Quote, country and payment type all come from `step`, so the lines and
 * the total describe the same quote.
 */
import { useT } from 'App/base/translations/Translator';
import { AdditionalDayNote, Detail, PriceRow } from 'App/domain/booking/PriceRows';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { StyleSheet, View } from 'react-native';
import { OutdatedPrice } from '../OutdatedPrice';
import type { CheckoutParams } from '../params';
import { type FeeRow, type Figure, feeRows } from './feeRows';
import type { StepTwo } from './useStepTwo';

export function FeeDetails({ step, params }: { step: StepTwo; params: CheckoutParams }) {
  const t = useT();
  const { quote, country, paying } = step;
  // The chosen extras come from the route's params and the prices from the quote. Labels serve as
  // React keys below, so two rows must not share one.
  const rows = feeRows({ quote, choices: params, country, paymentType: paying.means.type, t });
  return (
    <View>
      <AppText tKey="booking_fee_details_title" accessibilityRole="header" bold dark />
      {rows.map((row) => (
        <Row key={row.label} row={row} />
      ))}
      <Divider />
      <View style={styles.total}>
        <View>
          <AppText tKey="total_title" bold />
          <AppText tKey="checkout_inclusive" small light />
        </View>
        <AppText bold title primaryColor>
          {formatPrice(quote.totalAmount, quote.currency)}
        </AppText>
      </View>
      {step.promoTrouble && (
        <AppText caption error style={styles.trouble}>
          {step.promoTrouble}
        </AppText>
      )}
      {step.isPriceOutdated && (
        <View style={styles.trouble}>
          <OutdatedPrice refusal={step.priceRefusal} onRetry={step.isPriceSeen} />
        </View>
      )}
    </View>
  );
}

/**
 * An empty `figures` array is still truthy and leads to Figures, which then shows no amount. A
 * row's own `struck` is used only when it has no figures.
 */
const Row = ({ row }: { row: FeeRow }) => (
  <PriceRow
    label={row.label}
    isReduction={row.isTaken}
    amount={
      row.figures ? (
        <Figures sum={row.amount} figures={row.figures} />
      ) : (
        <Amount struck={row.struck} amount={row.amount} />
      )
    }
  >
    {row.details?.map((text) => text && <Detail key={text} text={text} />)}
    {row.isRent && <AdditionalDayNote />}
  </PriceRow>
);

/**
 * The old price, if there is one, comes first in struck-through text, and a space parts it from
 * the new one. Without it the amount stands alone.
 */
const Amount = ({ struck, amount, small }: Pick<FeeRow, 'struck' | 'amount'> & { small?: boolean }) => (
  <>
    {struck ? (
      <AppText error small={small} style={styles.struck}>
        {struck}
      </AppText>
    ) : null}
    {struck ? ` ${amount}` : amount}
  </>
);

/**
 * The line break at the start of each figure puts it on its own line below the sum, which relies
 * on the whole being rendered inside a text element.
 */
const Figures = ({ sum, figures }: { sum?: string; figures: Figure[] }) => (
  <>
    {sum}
    {figures.map(({ title, ...figure }) => (
      <AppText key={title} small light>
        {`\n${title} `}
        <Amount {...figure} small />
      </AppText>
    ))}
  </>
);

const styles = StyleSheet.create({
  total: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingTop: 12 },
  struck: { textDecorationLine: 'line-through' },
  trouble: { paddingTop: 12 },
});
