/*
 * Tells the member why the chosen period cannot be booked, going by the offer: a notice within the
 * page, followed by other cars, or a dialog if the refusal's reason is a booking of their own. The
 * notice keeps no state; the dialog only remembers which refusal was already read. Suggested cars
 * are opened with the same period.
 */
import type { VisitOrigin } from 'App/domain/car/visit';
import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import { CarTiles } from 'App/domain/person/CarTiles';
import { openRoute } from 'App/navigation/openRoute';
import type { ErrorBody, Listing } from 'App/services/records';
import { ErrorAlert, WarningAlert } from 'App/ui/pages/Alerts';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isOutsideAvailability, isTaken, type Offer, reasonOf } from './offer';

interface AvailabilityNoticeProps {
  offer: Offer;
  period: BookingPeriod;
  otherCars: { data: Listing[] | null; isLoading: boolean };
}

/** Says that the car is taken then, or not offered for these days, and suggests others. */
export function AvailabilityNotice({ offer, period, otherCars }: AvailabilityNoticeProps) {
  // Past this line the period is known to be unavailable, so the choice below only settles the
  // wording: a refusal brings its own message, or a general text if that is empty, and anything
  // else gets the warning about the host's dates.
  if (!isTaken(offer) && !isOutsideAvailability(offer)) return null;
  return (
    <View style={styles.area}>
      {offer.kind === 'refused' ? (
        <ErrorAlert section={offer.refusal.message || 'something_went_wrong'} />
      ) : (
        <WarningAlert section="car_details_host_hasnt_made_dates_available" />
      )}
      {otherCars.isLoading && <LoadingIndicator type="small" style={styles.loading} />}
      <RecommendedCars list={otherCars.data} dateTime={period} origin="suggested" />
    </View>
  );
}

/** Says that the member has booked another car for that time. Its only button leads back to the period. */
export function BookingExistsDialog({ offer, onClose }: { offer: Offer; onClose: () => void }) {
  // Keeps the refusal object itself rather than a flag. Confirming hides the dialog for this one,
  // while a later refusal is another object and shows the dialog again, even for the same reason.
  const [readRefusal, setReadRefusal] = useState<ErrorBody>();
  const refusal = offer.kind === 'refused' ? offer.refusal : undefined;
  return (
    <ConfirmDialog
      visible={refusal !== undefined && refusal !== readRefusal && reasonOf(refusal) === 'booking_exists'}
      title="booking_exists_title"
      subtitle="booking_exists_text"
      titleStyle={{ fontSize: 18 }}
      onConfirmation={() => {
        setReadRefusal(refusal);
        onClose();
      }}
    />
  );
}

interface RecommendedCarsProps {
  list: readonly Listing[] | null | undefined;
  /** The cars are opened with this period. */
  dateTime?: Partial<BookingPeriod>;
  origin?: VisitOrigin;
}

function RecommendedCars({ list, dateTime, origin }: RecommendedCarsProps) {
  // Null, undefined and an empty list all end here, so the heading never stands without cars below
  // it.
  if (!list?.length) return null;
  // A missing `dateTime` spreads to nothing, and the car is then opened without a period.
  const open = (car: Listing) =>
    openRoute('SuggestedCarDetailsScreen', { ...dateTime, id: car.uuid, data: car, origin });
  return (
    <View style={styles.cars}>
      <AppText tKey="recommended_cars" accessibilityRole="header" bold />
      <CarTiles cars={list} open={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Metrics.section },
  loading: { flex: 0, minHeight: 36 },
  cars: { gap: Metrics.halfSection },
});
