/*
 * Tells the member that the car can't be had in the chosen period, or only outside the dates that
 * the host has opened, and shows other cars beneath. It holds no state: the offer decides whether
 * anything is drawn, and the list comes loaded from the caller.
 */
import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import type { Listing } from 'App/services/records';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Metrics } from 'App/ui/theme/Metrics';
import { ErrorAlert } from 'App/ui/windows/ErrorAlert';
import { WarningAlert } from 'App/ui/windows/WarningAlert';
import { StyleSheet, View } from 'react-native';
import { RecommendedCars } from '../sections/RecommendedCars';
import { type Offer, reasonOf } from './offer';

interface AvailabilityNoticeProps {
  offer: Offer;
  period: BookingPeriod;
  others: { data: Listing[] | null; isLoading: boolean };
}

/** Says that the car can't be had then, or hardly, and shows others. */
export function AvailabilityNotice({ offer, period, others }: AvailabilityNoticeProps) {
  // A refusal for another reason, such as booking_exists, gives no notice here; the dialog answers
  // that one.
  const isTaken = offer.kind === 'refused' && reasonOf(offer.refusal) === 'not_available';
  // Holds for the price of the period that led here too, since isChecked isn't asked.
  const isOutside = offer.kind === 'quote' && offer.quote.isOutOfAvailability;
  if (!isTaken && !isOutside) return null;
  return (
    <View style={styles.area}>
      {isTaken ? (
        <ErrorAlert section={offer.refusal.message || 'went wrong'} />
      ) : (
        <WarningAlert section="car_details_host_hasnt_made_dates_available" />
      )}
      {others.isLoading && <LoadingIndicator type="small" style={styles.loading} />}
      <RecommendedCars list={others.data} dateTime={period} origin="suggested" />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Metrics.section },
  loading: { flex: 0, minHeight: 36 },
});
