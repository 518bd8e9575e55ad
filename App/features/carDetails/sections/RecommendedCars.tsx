/*
 * Lists other cars as tiles and opens the tapped one with the period and origin that the caller
 * passed in.
 */
import type { VisitOrigin } from 'App/domain/car/visit';
import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import { CarTiles } from 'App/domain/person/CarTiles';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface RecommendedCarsProps {
  list: readonly Listing[] | null | undefined;
  /** For which the cars are opened. */
  dateTime?: Partial<BookingPeriod>;
  origin?: VisitOrigin;
}

/** Cars in place of one that can't be had. */
export function RecommendedCars({ list, dateTime, origin }: RecommendedCarsProps) {
  // Null, undefined and an empty list all render nothing, so no heading stands alone.
  if (!list?.length) return null;
  const open = (car: Listing) =>
    openRoute('SuggestedCarDetailsScreen', { ...dateTime, id: car.uuid, data: car, origin });
  return (
    <View style={styles.area}>
      <AppText accessibilityRole="header" bold>
        Recommended Cars
      </AppText>
      <CarTiles cars={list} open={open} />
    </View>
  );
}

const styles = StyleSheet.create({ area: { gap: Metrics.halfSection } });
