/*
 * Shows one booking as a card that opens the details screen when tapped. The status picks the
 * contents: a request gets the sentence about who wants the car and when, a possible availability
 * warning and the answer buttons, while other bookings get the guest, the car and the timeline.
 * The card keeps no state; answers go out through the callback, and the caller tells by `loading`
 * that one is on its way.
 */
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { BookingTimeline, timelineOf } from 'App/domain/booking/BookingTimeline';
import { isUpcoming } from 'App/domain/booking/bookingStatus';
import { brandAndModelOf, requestPeriod } from 'App/domain/booking/bookingTexts';
import { TimesNote } from 'App/domain/car/TimesNote';
import { MemberAvatar } from 'App/domain/person/Avatar';
import { fullName } from 'App/domain/person/profileUser';
import { openRoute } from 'App/navigation/openRoute';
import type { Reservation } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { CardAnswerButtons, type UpdateReservationStatus } from './AnswerButtons';

interface BookingRequestCardProps {
  item: Reservation;
  /** An answer is being sent. */
  loading: boolean;
  /**
   * Handed on unchanged to the answer buttons together with the booking's id, so one function can
   * serve the cards of a whole list.
   */
  updateReservationStatus: UpdateReservationStatus;
}

/** A booking of the host's car. A request can be answered on the card. */
export function BookingRequestCard({ item, loading, updateReservationStatus }: BookingRequestCardProps) {
  const { id, status, user, meta } = item;
  // Decides three things at once: which details are drawn, whether the warning may appear, and
  // whether there are buttons. The buttons stand outside the Tappable, so that answering a request
  // does not also open the details screen.
  const isRequest = status === 'requested';
  return (
    <Card style={styles.card}>
      <Tappable onPress={() => openRoute('BookingDetailsScreen', { bookingId: id })} style={styles.body}>
        <BookingStatusTag status={status} />
        <View style={styles.row}>
          <MemberAvatar user={user} />
          {isRequest ? <RequestDetails reservation={item} /> : <BookingDetails reservation={item} />}
        </View>
        {isRequest && meta?.isOutOfAvailability && <WarningAlert section="out_of_availability_alert" />}
      </Tappable>
      {isRequest && (
        <CardAnswerButtons id={id} loading={loading} updateReservationStatus={updateReservationStatus} />
      )}
    </Card>
  );
}

/**
 * The nested texts flow as one sentence in which only the name and the period are bold. JSX drops
 * the line breaks between the elements, so the spaces inside the two template strings are what
 * separates the words: the name ends with one and the period begins with one.
 */
const RequestDetails = ({ reservation }: { reservation: Reservation }) => (
  <View style={styles.details}>
    <AppText caption lh={18}>
      <AppText bold caption>
        {`${fullName(reservation.user)} `}
      </AppText>
      <AppText tKey="has_requested_to_book" caption />
      <AppText bold caption>
        {` ${requestPeriod(reservation)}`}
      </AppText>
    </AppText>
    <TimesNote car={reservation.listing} />
    <Car reservation={reservation} />
    {reservation.deliveryAddress ? (
      <View style={styles.delivery}>
        <AppText tKey="requires_delivery" bold caption color={Colors.green} />
      </View>
    ) : null}
  </View>
);

/**
 * Draws upcoming, completed and cancelled bookings. With another status it returns null, and the
 * card is left with the status tag and the avatar.
 */
function BookingDetails({ reservation }: { reservation: Reservation }) {
  const hasEnded = reservation.status === 'completed';
  const isCalledOff = reservation.status === 'cancelled';
  // The status is tested before anything is drawn, so the code below can rely on one of the three
  // cases. The question about the guest then needs only two checks: the booking has ended, and the
  // host has not reviewed it yet.
  if (!isUpcoming(reservation) && !hasEnded && !isCalledOff) return null;
  return (
    <View style={styles.details}>
      <AppText bold caption>
        {fullName(reservation.user)}
      </AppText>
      <Car reservation={reservation} />
      <View style={styles.timeline}>
        <BookingTimeline data={timelineOf(reservation)} />
      </View>
      {hasEnded && !reservation.reviews.host && (
        <AppText tKey="booking_review_how_was_guest" caption primaryColor />
      )}
    </View>
  );
}

/**
 * Empty parts are filtered out before joining, so the dot appears only between two texts. "City
 * Hatch" and "ABC 123" give "City Hatch • ABC 123"; without a registration number the line is just
 * "City Hatch".
 */
const Car = ({ reservation }: { reservation: Reservation }) => (
  <AppText caption lighter numberOfLines={1}>
    {[brandAndModelOf(reservation), reservation.listing.registrationNo].filter(Boolean).join(' • ')}
  </AppText>
);

/**
 * The card pads only top and bottom and the body adds the sides, so the answer buttons, which lie
 * outside the body, get no side padding from here.
 */
const styles = StyleSheet.create({
  card: { marginVertical: Metrics.halfSection, paddingVertical: Metrics.section, gap: 15 },
  body: { gap: Metrics.section, paddingHorizontal: 15 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 15 },
  details: { flex: 1, gap: 6 },
  timeline: { marginTop: 10 },
  delivery: {
    alignSelf: 'flex-start',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.highlightPositive,
  },
});
