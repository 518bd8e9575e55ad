/*
 * Lists the fee lines of a booking, the driver's fee and, where it applies, a free delivery, then
 * the total and a link to the earnings policy. The amounts are shown as the listing's booking
 * price gives them. The country, taken from the car's pricing, affects the fee lines, the free
 * delivery row and the target of the link.
 */
import { useT } from 'App/base/translations/Translator';
import { WEB_LINKS } from 'App/context/country';
import { feeLines } from 'App/domain/booking/bookingPriceRules';
import { DriverFee, FeeLine } from 'App/domain/booking/FeeLine';
import { PriceRow } from 'App/domain/booking/PriceRows';
import { countryOf } from 'App/domain/car/countryOf';
import { openRoute } from 'App/navigation/openRoute';
import type { Reservation } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { StyleSheet, View } from 'react-native';

/** What the guest pays for the car. How much of it the host earns is explained on a web page. */
export function ReservationFees({ reservation }: { reservation: Reservation }) {
  const t = useT();
  const { listing, meta, deliveryAddress } = reservation;
  const { bookingPrice: price, pricing } = listing;
  // Without a price the whole block is left out, the policy link included. `useT` is called above
  // this return because hooks must run in the same order on every render.
  if (!price) return null;
  const country = countryOf(pricing);
  // Only a booking with no add-on at all counts as free delivery. The delivery note on the details
  // page is wider: it excludes just the add-on with a driver.
  const isDeliveredFree = country === 'ID' && deliveryAddress && !meta?.bookingAddon;
  // Every country other than 'MY' gets the second link, so a further country would need a case of
  // its own here.
  const openPolicy = () =>
    openRoute('WebScreen', { link: country === 'MY' ? WEB_LINKS.PayoutLink : WEB_LINKS.PayoutLinkID });
  // The total is `grossAmount` as it stands, not a sum of the rows above, so the delivery row with
  // its 0 is there for information only.
  return (
    <View>
      {feeLines(price.bookingLines, country).map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same slug
        <FeeLine key={index} line={line} car={listing} />
      ))}
      <DriverFee booking={reservation} />
      {isDeliveredFree && <PriceRow label={t('delivery_fee')} amount={formatPrice(0, pricing.currency)} />}
      <Divider />
      <View style={styles.total}>
        <AppText tKey="booking_fee_total" bold />
        <AppText bold>{formatPrice(price.grossAmount, pricing.currency)}</AppText>
      </View>
      <AppText caption>
        <AppText tKey="your_earnings_will_depend" caption />{' '}
        <AppText tKey="korvi_earning_policy" caption primaryColor underline onPress={openPolicy} />
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  total: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 12 },
});
