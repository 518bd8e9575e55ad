/*
 * Lays out a booking for its host as one scrolling page, from the status down to the fees. The
 * reservation goes whole to most blocks, while the status tag and the inspection card get adjusted
 * values. The country decides how the places are worded, and the status whether there is a box for
 * reviews.
 */
import { useCountry } from 'App/context/country';
import { BookedCarRow } from 'App/domain/booking/BookedCarRow';
import { BookingReviewBox } from 'App/domain/booking/BookingReviewBox';
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { PlaceBlocks } from 'App/domain/booking/PlaceBlocks';
import { InspectionSummaryCard } from 'App/domain/inspection/InspectionSummaryCard';
import { BookingIdRow } from 'App/domain/payment/BookingIdRow';
import type { Reservation } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BookedBy } from './BookedBy';
import { DeliveryNote } from './DeliveryNote';
import { ReservationFees } from './ReservationFees';
import { reservationPlaces } from './reservationPlaces';

/**
 * Compared with the booking's real status, not with the one on the tag: "pending_refund" must
 * stand here under its own name, although its tag reads "rejected".
 */
const WITHOUT_REVIEWS: readonly Reservation['status'][] = [
  'cancelled',
  'requested',
  'pending_refund',
  'withdrawn',
];

/** Who has booked the car, for when, where it changes hands and what it costs. */
export function ReservationDetails({ reservation }: { reservation: Reservation }) {
  const { status, listing, refNo } = reservation;
  const { code } = useCountry();
  // One that waits for the host is opened by the guest's code.
  const inspections = reservation.bookingInspection.filter(({ status: answer }) => answer !== 'pending');
  // The inspection card gets a copy of the booking with the shortened list; the reservation itself
  // stays as it is. Of two inspections, one of them "pending", the card sees one.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.section}>
        <BookingStatusTag status={status === 'pending_refund' ? 'rejected' : status} />
        <BookedCarRow car={listing} />
        <Divider />
        <BookedBy reservation={reservation} />
        <PlaceBlocks blocks={reservationPlaces(reservation, code)} />
        <DeliveryNote reservation={reservation} />
        <InspectionSummaryCard booking={{ ...reservation, bookingInspection: inspections }} />
        <Divider />
      </View>
      {!WITHOUT_REVIEWS.includes(status) && <BookingReviewBox type="host" bookingData={reservation} />}
      <BookingIdRow refNo={refNo} />
      <View style={styles.section}>
        <ReservationFees reservation={reservation} />
      </View>
    </ScrollView>
  );
}

/**
 * The side padding belongs to the sections and not to the content, so the review box and the id
 * row between them reach the edges of the page.
 */
const styles = StyleSheet.create({
  content: { gap: Metrics.section, paddingBottom: Metrics.section },
  section: { gap: Metrics.section, paddingHorizontal: Metrics.section },
});
