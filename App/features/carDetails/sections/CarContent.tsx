import { CarFeatures } from 'App/domain/car/CarFeatures';
import { BookingPeriodSummary } from 'App/domain/period/BookingPeriodSummary';
import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import type { ListingDetails, Quote } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarDetails } from './CarDetails';
import { discountHints } from './discountHints';
import { HourlyPricingAlert } from './HourlyPricingAlert';
import { WeeklyMonthlyPricingAlert } from './WeeklyMonthlyPricingAlert';

export interface CarContentProps {
  item: ListingDetails;
  period: BookingPeriod;
  /** The price of a period that was chosen on this page. */
  newData?: Quote | null;
  /** The car can't be had in that period. */
  notAvailable?: boolean;
  /** Opens the choice of a period. */
  choosePeriod: () => void;
  report: () => void;
  /** Between the two hints at discounts. */
  host?: ReactNode;
  /** Right below the booking period. */
  notice?: ReactNode;
  /** What the member may see is being read anew. */
  isLoadingMember?: boolean;
  /** Takes the place of all that only verified members see. */
  gate?: ReactNode;
}

/** What the page says of a car, from below its card on. */
export function CarContent(props: CarContentProps) {
  const { item, period, newData, notAvailable, host, notice, gate } = props;
  const isOutside = newData?.isOutOfAvailability === true;
  const { weeklyMonthly, hourly } = notAvailable || isOutside ? {} : discountHints(item, period);
  return (
    <View style={styles.sections}>
      {weeklyMonthly && <WeeklyMonthlyPricingAlert {...weeklyMonthly} />}
      {host && <Divider />}
      {host}
      {hourly && <HourlyPricingAlert {...hourly} />}
      <Divider />
      <TitledSection title="car_detail_booking_period_title">
        <BookingPeriodSummary
          {...period}
          availabilityWarning={isOutside}
          setDateModalVisibility={props.choosePeriod}
        />
      </TitledSection>
      {notice}
      <Divider />
      <CarFeatures features={item.features} />
      {props.isLoadingMember && <LoadingIndicator type="small" style={styles.loading} />}
      {gate ?? <CarDetails item={item} report={props.report} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: Metrics.section, padding: Metrics.section },
  loading: { flex: 0, minHeight: 36 },
});
