/*
 * Builds the rows of a price breakdown. `PriceRows` sets their order: plain lines, promo, price
 * policy, transport fees, driver. Which lines and fees appear is decided by the functions from
 * `bookingPriceRules`; here they only get their labels and are formatted in the currency of the
 * price. All rows end up in `PriceRow`, which puts label and details on the left and the amount on
 * the right.
 */
import { useT } from 'App/base/translations/Translator';
import type { BookingLine, CountryCode } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Images } from 'App/ui/theme/images';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  driverFee,
  indonesianLabel,
  plainLines,
  type ShownPrice,
  type TransportFee,
  transportFees,
} from './bookingPriceRules';

interface RowProps {
  /**
   * An empty string leaves out the label, and `children` take its place.
   */
  label: string;
  /**
   * Only undefined leaves out the amount.
   */
  amount?: ReactNode;
  /** The amount reduces the price. */
  isReduction?: boolean;
  children?: ReactNode;
}

export const PriceRow = ({ label, amount, isReduction, children }: RowProps) => (
  <View style={PriceBreakdownStyles.itemWrapper}>
    <View style={PriceBreakdownStyles.label}>
      {label ? <AppText>{label}</AppText> : null}
      {children}
    </View>
    {amount !== undefined && (
      <AppText alignRight primaryColor={isReduction} style={PriceBreakdownStyles.amount}>
        {amount}
      </AppText>
    )}
  </View>
);

/**
 * Null, undefined and empty texts draw nothing, so callers can pass optional descriptions
 * unchecked.
 */
export const Detail = ({ text }: { text?: string | null }) =>
  text ? (
    <AppText small light>
      {text}
    </AppText>
  ) : null;

export const AdditionalDayNote = () => (
  <View style={PriceBreakdownStyles.warningWrapper}>
    <PictureView picture={Images.greenWarning} size={16} />
    <AppText tKey="addtional_day_rate_charge" small style={PriceBreakdownStyles.warningText} />
  </View>
);

interface LineRowProps {
  line: BookingLine;
  price: ShownPrice;
  country?: CountryCode;
  /**
   * True for the line that opens `bookingLines`. It has an effect on a rental fee only, which then
   * carries the note on additional days.
   */
  first: boolean;
}

function LineRow({ line, price, country, first }: LineRowProps) {
  const t = useT();
  const money = (amount: number | undefined) => formatPrice(amount, price.currency);
  // Lines other than the rental fee need no rate: they show a name and an amount. Indonesia has
  // labels of its own.
  if (line.slug !== 'rental-fee') {
    const name = country === 'ID' ? indonesianLabel(line, t) : line.name;
    return <PriceRow label={name} amount={money(line.amount)} />;
  }
  // Exactly one day takes the singular text. With 3 days the plural text gets the daily rate and
  // the 3, while the amount on the right is that of the whole line.
  const label = t(price.days === 1 ? 'price_per_one_day' : 'price_per_days', {
    rate: money(price.perDayAmount),
    days: price.days,
  });
  return (
    <PriceRow label={label} amount={money(line.amount)}>
      {first && <AdditionalDayNote />}
    </PriceRow>
  );
}

interface TransportFeeRowProps extends TransportFee {
  /** The fee is counted in the row above already. */
  isPart?: boolean;
}

/**
 * As a part of the row above, the fee has no label of its own: its title moves into the small
 * detail text and the amount shrinks too.
 */
export function TransportFeeRow({ title, fee, discounted, isPart }: TransportFeeRowProps) {
  const t = useT();
  // With a fee of 50 discounted to 30, the 50 is struck through and 30 follows; the space in front
  // of the second amount keeps them apart. Without a discount the fee stands alone.
  const amount = (
    <>
      {discounted && (
        <AppText small={isPart} color="#EF0024" style={{ textDecorationLine: 'line-through' }}>
          {fee}
        </AppText>
      )}
      <AppText small={isPart} light={isPart}>
        {discounted ? ` ${discounted}` : fee}
      </AppText>
    </>
  );
  return (
    <PriceRow label={isPart ? '' : t(title)} amount={amount}>
      {isPart && <Detail text={t(title)} />}
    </PriceRow>
  );
}

/**
 * The first line is recognised by identity, not by its index, because `plainLines` may give fewer
 * lines than `bookingLines` holds. This relies on `plainLines` handing on the same objects: copies
 * would lose the note on additional days.
 */
export function PriceRows({ price, country }: { price: ShownPrice; country?: CountryCode }) {
  const t = useT();
  // Promo and price policy are independent, and each adds a row only if present. A policy without
  // a `slashedPrice` still shows its name and description, but no amount.
  const { bookingPromo, pricingPolicy, slashedPrice, bookingLines } = price;
  const money = (amount: number | undefined) => formatPrice(amount, price.currency);
  const driver = driverFee(price);
  return (
    <>
      {plainLines(price, country).map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same slug
        <LineRow key={index} line={line} price={price} country={country} first={line === bookingLines?.[0]} />
      ))}
      {bookingPromo && (
        <PriceRow
          label={`Promo (${bookingPromo.code})`}
          amount={`-${money(bookingPromo.discountAmount)}`}
          isReduction
        >
          <Detail text={bookingPromo.name} />
          <Detail text={bookingPromo.description} />
        </PriceRow>
      )}
      {pricingPolicy && (
        <PriceRow
          label={pricingPolicy.name ? t('price_policy_discount', { name: pricingPolicy.name }) : ''}
          amount={slashedPrice ? `-${money(slashedPrice.discount)}` : undefined}
          isReduction
        >
          <Detail text={pricingPolicy.description} />
        </PriceRow>
      )}
      {transportFees(price, country).map((fee) => (
        <TransportFeeRow key={fee.title} {...fee} />
      ))}
      {driver && <PriceRow label={driver.name} amount={money(driver.amount)} />}
    </>
  );
}

/**
 * May stand below the components that use it, since they read it while rendering, when the whole
 * module has run.
 */
export const PriceBreakdownStyles = StyleSheet.create({
  itemWrapper: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
  },
  warningWrapper: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  warningText: { flexShrink: 1, marginLeft: 12, color: '#109999' },
  label: { flexShrink: 1 },
  // Browsers would put the minus on a line of its own.
  amount: { flexShrink: 0 },
});
