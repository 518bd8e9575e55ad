import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import type { Booking, BookingLine } from 'App/services/records';
import { useCountry } from 'App/shell/country';
import { AppText } from 'App/ui/AppText';
import { transportLines } from 'App/ui/bookingPriceRules';
import { Divider } from 'App/ui/Divider';
import { formatPrice } from 'App/ui/formatPrice';
import { MarkedText } from 'App/ui/MarkedText';
import { Detail, PriceRow, TransportFeeRow } from 'App/ui/PriceRows';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';
import { driverOf, rateTexts, shownLines } from './fees';

/** What a booking has cost, line by line. */
export function BookingFees({ booking }: { booking: Booking }) {
  const { code } = useCountry();
  const { bookingPrice: price, pricing } = booking.listing;
  if (!price) return null;
  const promo = price.bookingPromo;
  const deposit = price.bookingLines.find(({ slug }) => slug === 'security-deposit');
  return (
    <View>
      {shownLines(price.bookingLines, code).map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same slug
        <Line key={index} line={line} booking={booking} />
      ))}
      {promo && (
        <PriceRow label="Promo" amount={`-${formatPrice(promo.discountAmount, pricing.currency)}`} taken />
      )}
      <Driver booking={booking} />
      <Divider />
      {deposit && <Deposit line={deposit} />}
      <View style={styles.row}>
        <AppText tKey="booking_fee_total" bold />
        <AppText bold>{formatPrice(price.netAmount, pricing.currency)}</AppText>
      </View>
    </View>
  );
}

function Line({ line, booking }: { line: BookingLine; booking: Booking }) {
  const t = useT();
  const { bookingPrice: { days, perDayAmount } = {}, pricing } = booking.listing;
  const amount = formatPrice(line.amount, pricing.currency);
  if (line.slug === 'basic-protection') return <PriceRow label={t('basic_protection')} amount={amount} />;
  if (line.slug === 'extra-protection') return <PriceRow label={t('scdw_title')} amount={amount} />;
  if (line.slug !== 'rental-fee') return <PriceRow label={line.name} amount={amount} />;
  const { rate, note } = rateTexts(line, days);
  const value = { rate: formatPrice(perDayAmount, pricing.currency), days, hours: line.pricing?.duration };
  return (
    <>
      <PriceRow label={t(rate, value)} amount={amount}>
        {note && <Detail text={t(note, value)} />}
      </PriceRow>
      <AdditionalServices lines={booking.bookingLines} />
    </>
  );
}

/** Malaysia: bringing the car to the guest, and fetching it. */
function AdditionalServices({ lines }: { lines: readonly BookingLine[] }) {
  const t = useT();
  const services = transportLines(lines);
  if (!services.length) return null;
  const sum = services.reduce((total, { charged }) => total + charged, 0);
  return (
    <>
      <PriceRow label={t('fee_additional_services')} amount={formatPrice(sum)} />
      {services.map(({ charged, ...fee }) => (
        <TransportFeeRow key={fee.title} {...fee} />
      ))}
    </>
  );
}

function Driver({ booking }: { booking: Booking }) {
  const t = useT();
  const driver = driverOf(booking);
  if (!driver) return null;
  const { hours, description, amount } = driver;
  return (
    <>
      {hours ? (
        <PriceRow
          label={t('checkout_driver_hour_title')}
          amount={t('checkout_driver_duration', { value: hours })}
        />
      ) : null}
      <PriceRow
        label={t('filter_korvi_with_driver_title')}
        amount={formatPrice(amount, booking.listing.pricing.currency)}
      >
        <Detail text={description} />
      </PriceRow>
    </>
  );
}

function Deposit({ line }: { line: BookingLine }) {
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
