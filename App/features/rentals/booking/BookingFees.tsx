/*
 * Lays out what a booking costs: the fees, a promo and the driver above a divider, the deposit and
 * the total below it. Fees come from the lines of the listing's price, transport from the lines of
 * the booking itself. The country of the car's pricing, not that of the guest, selects the fee
 * lines. The total is `netAmount` as received; only the transport services are added up here.
 */
import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { feeLines, transportLines } from 'App/domain/booking/bookingPriceRules';
import { DriverFee, FeeLine } from 'App/domain/booking/FeeLine';
import { PriceRow, TransportFeeRow } from 'App/domain/booking/PriceRows';
import { countryOf } from 'App/domain/car/countryOf';
import type { Booking, BookingLine } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Colors } from 'App/ui/theme/Colors';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

/** The price of a booking, line by line. */
export function BookingFees({ booking }: { booking: Booking }) {
  const { bookingPrice: price, pricing } = booking.listing;
  // A listing without a price draws nothing, not even an empty total.
  if (!price) return null;
  const promo = price.bookingPromo;
  // Taken from the unfiltered lines, so the row below the divider doesn't depend on what
  // `feeLines` lets through. With no such line, the row is left out.
  const deposit = price.bookingLines.find(({ slug }) => slug === 'security-deposit');
  return (
    <View>
      {feeLines(price.bookingLines, countryOf(pricing)).map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same slug
        <Fragment key={index}>
          <FeeLine line={line} car={booking.listing} />
          {line.slug === 'rental-fee' && <AdditionalServices lines={booking.bookingLines} />}
        </Fragment>
      ))}
      {promo && (
        <PriceRow
          label="Promo"
          amount={`-${formatPrice(promo.discountAmount, pricing.currency)}`}
          isReduction
        />
      )}
      <DriverFee booking={booking} />
      <Divider />
      {deposit && <Deposit line={deposit} />}
      <View style={styles.row}>
        <AppText tKey="booking_fee_total" bold />
        <AppText bold>{formatPrice(price.netAmount, pricing.currency)}</AppText>
      </View>
    </View>
  );
}

/** Malaysia: the fees for bringing the car to the guest and for fetching it. */
function AdditionalServices({ lines }: { lines: readonly BookingLine[] }) {
  // Shown right beneath the rental fee, so without a `rental-fee` line these services don't appear
  // at all.
  const t = useT();
  const services = transportLines(lines);
  // Avoids a heading with a sum of zero and nothing under it.
  if (!services.length) return null;
  // Adds what is really charged, not the price before a discount: a delivery reduced from 50 to 30
  // and a pick-up for 20 make 50.
  const sum = services.reduce((total, { charged }) => total + charged, 0);
  return (
    <>
      <PriceRow label={t('fee_additional_services')} amount={formatPrice(sum)} />
      {services.map(({ charged, ...fee }) => (
        <TransportFeeRow key={fee.title} {...fee} isPart />
      ))}
    </>
  );
}

function Deposit({ line }: { line: BookingLine }) {
  // Whether `refunded_at` is set switches everything in this row together: colour, wording, minus
  // sign and label. A refunded deposit of 100 ringgit reads "-RM100" in green with its date; one
  // still held has no minus and no date. The date is shown in the guest's zone, through `local`.
  const { name, amount, currency, refunded_at: refunded } = line;
  const color = refunded ? Colors.green : Colors.pending;
  return (
    <View style={styles.row}>
      <View style={styles.deposit}>
        <AppText bold>{name}</AppText>
        <MarkedText
          tKey={refunded ? 'deposit_returned' : 'deposit_held'}
          value={{ value: refunded && local(refunded).format('DD MMM YYYY, HH:mma') }}
          small
          mark={{ semiBold: true, color }}
        />
      </View>
      <View>
        <AppText bold alignRight>
          {`${refunded ? '-' : ''}${formatPrice(amount, currency)}`}
        </AppText>
        <AppText tKey={refunded ? 'deposit_refunded' : 'deposit_on_hold'} small alignRight color={color} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 12 },
  deposit: { flex: 1, gap: 4 },
});
