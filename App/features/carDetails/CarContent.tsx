import { useT } from 'App/base/translations/Translator';
import { CarDescription } from 'App/domain/car/CarDescription';
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import { CarFeatures } from 'App/domain/car/CarFeatures';
import { CarMap } from 'App/domain/car/CarMap';
import { CarMileage } from 'App/domain/car/CarMileage';
import { CarReviews } from 'App/domain/car/CarReviews';
import { TimesNote } from 'App/domain/car/TimesNote';
import { BookingPeriodSummary } from 'App/domain/period/BookingPeriodSummary';
import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing, ListingDetails, Quote } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { MenuRow } from 'App/ui/lists/MenuRow';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { discountHints } from './discountHints';
import { HourlyPricingAlert, WeeklyMonthlyPricingAlert } from './PricingAlerts';

interface CarContentProps {
  item: ListingDetails;
  period: BookingPeriod;
  /** Price for a period that was chosen on this page. */
  newData?: Quote | null;
  /** Somebody else has the car in the chosen period. */
  notAvailable?: boolean;
  /** Opens the window in which the member chooses a period. */
  choosePeriod: () => void;
  report: () => void;
  /** The host of the car, shown between the two hints at discounts. */
  host?: ReactNode;
  /** Shown right below the booking period. */
  notice?: ReactNode;
  /** The app is asking whether the member is verified. */
  isLoadingMember?: boolean;
  /** Takes the place of the details that only verified members see. */
  gate?: ReactNode;
}

/** All that the page says about a car below its name and price. */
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
        <TimesNote car={item} />
      </TitledSection>
      {notice}
      <Divider />
      <CarFeatures features={item.features} />
      {props.isLoadingMember && <LoadingIndicator type="small" style={styles.loading} />}
      {gate ?? <CarDetails item={item} report={props.report} />}
    </View>
  );
}

interface CarDetailsProps {
  item: Listing;
  report: () => void;
}

/** What only verified members see of a car. */
function CarDetails({ item, report }: CarDetailsProps) {
  return (
    <>
      <Divider />
      <CarMileage car={item} />
      {item.number_plate && <OddEvenPlate {...item.number_plate} />}
      <CarMap location={item.location} />
      {item.description ? <CarDescription text={item.description} /> : null}
      <Divider />
      <CarReviews item={item} />
      <View>
        <Divider />
        <MenuRow
          title="car_detail_faq_menu"
          icon={Images.arrowRight}
          onPress={() => openRoute('FaqScreen')}
        />
        <Divider />
        <MenuRow
          title="car_detail_report_menu"
          titleStyle={CarDetailsStyles.reportButton}
          icon={Images.warningRed}
          onPress={report}
        />
      </View>
    </>
  );
}

/** In some cities, cars with odd and even number plates may drive on different days. */
function OddEvenPlate({ no = '', isEven }: NonNullable<Listing['number_plate']>) {
  const t = useT();
  return (
    <>
      <Divider />
      <TitledSection title="car_details_odd_even_plate_title" value={no}>
        <AppText
          tKey="car_details_odd_even_plate_details"
          value={{ value: t(isEven ? 'even_number' : 'odd_number') }}
        />
      </TitledSection>
    </>
  );
}

const styles = StyleSheet.create({
  sections: { gap: Metrics.section, padding: Metrics.section },
  loading: { flex: 0, minHeight: 36 },
});
