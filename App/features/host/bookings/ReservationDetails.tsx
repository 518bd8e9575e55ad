/*
 * Lays out one reservation as a scrolling page: status and car, the guest, the places, the
 * inspection summary, the review, the booking number and the fees. The page only passes the
 * reservation on, and each block decides for itself what to show. Two things are worked out here:
 * which inspections the summary gets, and whether the host needs a note about delivering the car.
 */
import { BookedCarRow } from 'App/domain/booking/BookedCarRow';
import { BookingReviewBox } from 'App/domain/booking/BookingReviewBox';
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { reservationPlaces } from 'App/domain/booking/bookingPlaces';
import { ADDON_TYPES } from 'App/domain/booking/bookingPriceRules';
import { PlaceBlocks } from 'App/domain/booking/PlaceBlocks';
import { countryOf } from 'App/domain/car/countryOf';
import { InspectionSummaryCard } from 'App/domain/inspection/InspectionSummaryCard';
import { BookingIdRow } from 'App/domain/payment/BookingIdRow';
import type { Reservation } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BookedBy } from './BookedBy';
import { ReservationFees } from './ReservationFees';

/** Who has booked the car, for when, where it changes hands and what it costs. */
export function ReservationDetails({ reservation }: { reservation: Reservation }) {
  const { status, listing, refNo } = reservation;
  // The host opens an inspection that waits for them with the code on the guest's phone. The guest repeats a rejected one.
  const inspections = reservation.bookingInspection.filter(({ status: answer }) => answer === 'accepted');
  // The filtered list goes into a copy made for the summary card alone; the other blocks get the
  // reservation with its inspections untouched. With one rejected and one accepted inspection, the
  // card sees only the accepted one.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.section}>
        <BookingStatusTag status={status} />
        <BookedCarRow car={listing} />
        <Divider />
        <BookedBy reservation={reservation} />
        <PlaceBlocks blocks={reservationPlaces(reservation, countryOf(listing.pricing))} />
        <DeliveryNote reservation={reservation} />
        <InspectionSummaryCard booking={{ ...reservation, bookingInspection: inspections }} />
        <Divider />
      </View>
      <BookingReviewBox type="host" bookingData={reservation} />
      <BookingIdRow refNo={refNo} />
      <View style={styles.section}>
        <ReservationFees reservation={reservation} />
      </View>
    </ScrollView>
  );
}

/** Indonesia: reminds hosts that they deliver the car, or can ask Korvi to do it. */
function DeliveryNote({ reservation }: { reservation: Reservation }) {
  const { status, listing, deliveryAddress, meta } = reservation;
  // Needs an address and an add-on other than the one with a driver. A booking without any add-on
  // passes too, because undefined differs from that slug.
  const isDelivered = deliveryAddress && meta?.bookingAddon?.slug !== ADDON_TYPES.WITH_DRIVER;
  // The country follows from the pricing of the car, not from where the host is using the app.
  if (countryOf(listing.pricing) !== 'ID' || !isDelivered) return null;
  // While the request is open, the host sees a help line and the chip saying that delivery was
  // requested.
  if (status === 'requested') {
    return (
      <>
        <AppText tKey="delivery_help" caption bold color={Colors.pending} />
        <Chip>
          <AppText tKey="delivery_requested" caption shrink />
        </Chip>
      </>
    );
  }
  // After acceptance a different chip takes over, with its marked words in bold green. With any
  // other status there is nothing left to remind of.
  if (status !== 'accepted') return null;
  return (
    <Chip>
      <MarkedText tKey="delivery_unable" caption shrink mark={{ bold: true, color: Colors.green }} />
    </Chip>
  );
}

/**
 * A picture and a text side by side. The texts passed in are marked `shrink`, as they share the
 * row with a picture of fixed size.
 */
const Chip = ({ children }: { children: ReactNode }) => (
  <View style={styles.chip}>
    <PictureView picture={Images.delivery} size={20} />
    {children}
  </View>
);

/**
 * `content` pads only the bottom and `section` adds the sides. The review box and the booking
 * number stand outside a section, so they get no side padding from this page.
 */
const styles = StyleSheet.create({
  content: { gap: Metrics.section, paddingBottom: Metrics.section },
  section: { gap: Metrics.section, paddingHorizontal: Metrics.section },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.highlightPositive,
  },
});
