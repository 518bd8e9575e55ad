/*
 * Lays out everything about one booked car in a single column: status, car, host, period,
 * reference, inspections and details of the listing, with a menu below. Most of it is read from
 * the `listing` inside the booking, while the status decides whether the banner and the address
 * appear. It keeps no state and loads nothing itself. The menu passes the same booking on to the
 * details screen.
 */
import { local } from 'App/base/time';
import { CarCardContent } from 'App/domain/car/CarCardContent';
import { CarDescription } from 'App/domain/car/CarDescription';
import { CarFeatures } from 'App/domain/car/CarFeatures';
import { CarMap } from 'App/domain/car/CarMap';
import { CarMileage } from 'App/domain/car/CarMileage';
import { CarReviews } from 'App/domain/car/CarReviews';
import { TimesNote } from 'App/domain/car/TimesNote';
import { InspectionSummaryCard } from 'App/domain/inspection/InspectionSummaryCard';
import { BookingPeriodSummaryStyles } from 'App/domain/period/BookingPeriodSummaryStyles';
import { Host } from 'App/domain/person/Host';
import { openRoute } from 'App/navigation/openRoute';
import type { Booking, BookingStatus } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { MenuRow } from 'App/ui/lists/MenuRow';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { BookingStatusBanner } from './BookingStatusBanner';

/** Explains the status of a current booking, unless the trip is under way. Of the past ones only a cancelled one needs it. */
const hasBanner = (status: BookingStatus, history: boolean) =>
  status === 'cancelled' || (!history && status !== 'active');

interface BookedCarProps {
  booking: Booking;
  /** The guest opened the booking from the list of past ones. */
  history: boolean;
}

/** The booked car, the period of the booking, and the ways to its details. */
export function BookedCar({ booking, history }: BookedCarProps) {
  // The period shown is the requested one, `requestStartAt` to `requestEndAt`, not the moments at
  // which the trip began or ended. `createdAt` is needed by the banner alone, which counts a
  // deadline from it.
  const { listing, status, refNo, requestStartAt, requestEndAt, createdAt } = booking;
  // `description` and the host's first name may be empty strings, so the markup tests them with a
  // ternary. With `&&` an empty string would itself become a child of the `View`, and React Native
  // doesn't accept text outside a text component.
  const { user, location, description, pricing, bookingPrice } = listing;
  // Without a `bookingPrice` this is undefined, and with an equal daily price it is false: both
  // lead to `changedPrice` being null. With a base price of 100 and a daily amount of 80 it is
  // true, and the whole `bookingPrice` object is passed on, not just the amount.
  const isReduced = bookingPrice && bookingPrice.perDayAmount !== pricing.basePrice;
  return (
    <>
      <View style={styles.sections}>
        {hasBanner(status, history) && <BookingStatusBanner {...{ status, createdAt }} />}
        <CarCardContent
          isHeading
          data={listing}
          changedPrice={isReduced ? { slashedPrice: bookingPrice } : null}
          cardContentStyle={styles.card}
        />
        {user?.firstName ? (
          <>
            <Divider />
            <Host user={user} />
          </>
        ) : null}
        <Divider />
        <TitledSection title="car_detail_booking_period_title">
          <BookingPeriodView startDate={requestStartAt} endDate={requestEndAt} />
          <TimesNote car={listing} />
        </TitledSection>
        <TitledSection title="car_detail_booking_id_title">
          <AppText>{refNo}</AppText>
        </TitledSection>
        <InspectionSummaryCard booking={booking} />
        <Divider />
        <CarFeatures features={listing.features} />
        <Divider />
        <CarMileage car={listing} />
        <CarMap location={location} rent />
        {(status === 'active' || status === 'accepted') && <Address location={location} />}
        {description ? <CarDescription text={description} /> : null}
        <Divider />
        <CarReviews item={listing} />
      </View>
      <View style={styles.menu}>
        <MenuRow
          title="car_detail_booking_details_menu"
          icon={Images.arrowRight}
          onPress={() => openRoute('RentBookingDetailsScreen', { item: booking })}
        />
        <Divider />
        <MenuRow
          title="car_detail_faq_menu"
          icon={Images.arrowRight}
          onPress={() => openRoute('FaqScreen')}
        />
      </View>
    </>
  );
}

interface BookingPeriodViewProps {
  /**
   * Both are instants in text form; `Moment` turns them into local time, so they must not be
   * formatted beforehand.
   */
  startDate: string;
  endDate: string;
}

const BookingPeriodView = ({ startDate, endDate }: BookingPeriodViewProps) => (
  <View style={BookingPeriodSummaryStyles.wrapper}>
    <View style={BookingPeriodSummaryStyles.timeContainer}>
      <Moment instant={startDate} />
      <PictureView picture={Images.rightArrow} size={16} />
      <Moment instant={endDate} />
    </View>
  </View>
);

/**
 * Shows one instant on two lines, the day above the time. A Monday, the third of January, reads
 * "Mon, 03 Jan". "LT" is the short time of the current locale, so the clock may have 12 or 24
 * hours.
 */
const Moment = ({ instant }: { instant: string }) => (
  <View>
    <AppText>{local(instant).format('ddd, DD MMM')}</AppText>
    <AppText caption>{local(instant).format('LT')}</AppText>
  </View>
);

/**
 * Rendered only for the statuses "active" and "accepted", so a guest whose request is still open
 * doesn't see this section. If the location is disabled, a text about contacting the host takes
 * the place of the address. `||` rather than `??` lets an empty `addressLine2` fall back to the
 * name as well.
 */
const Address = ({ location }: { location: Booking['listing']['location'] }) => (
  <TitledSection title="car_detail_address_title">
    {location.disableLocation ? (
      <AppText tKey="contact_host_get_location" />
    ) : (
      <AppText>{location.addressLine2 || location.name}</AppText>
    )}
  </TitledSection>
);

/**
 * The gap between sections comes from the container, so a section that isn't rendered leaves no
 * double space. The card drops its own padding because the container has one already.
 */
const styles = StyleSheet.create({
  sections: { gap: Metrics.section, padding: Metrics.section },
  card: { padding: 0 },
  menu: { paddingHorizontal: Metrics.section, backgroundColor: Colors.lightGreyLighter },
});
