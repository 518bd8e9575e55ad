/*
 * Puts a booking into words for its card, in a form that depends on its status. A request reads as
 * a sentence with its period, and a mark if the car has to be delivered. Upcoming and completed
 * bookings get the guest's name, the car and a timeline; others get nothing.
 */
import { BookingTimeline } from 'App/domain/booking/BookingTimeline';
import { isUpcoming } from 'App/domain/booking/isUpcoming';
import { timelineOf } from 'App/domain/booking/timelineOf';
import type { Reservation } from 'App/services/records';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';
import { requestPeriod } from './requestPeriod';

/** Who has booked which car, and when. */
export function BookingRequestDetails({ reservation }: { reservation: Reservation }) {
  const { status, user } = reservation;
  // Missing names are dropped before joining, so a guest with a first name alone leaves no stray
  // space, and one without any gives an empty text.
  const name = [user?.firstName, user?.lastName].filter(Boolean).join(' ');
  // Comes before the check below, so a request is shown whatever `isUpcoming` makes of it.
  if (status === 'requested') return <Request name={name} reservation={reservation} />;
  // A completed booking is let through for its timeline and for the question about the guest,
  // which shows as long as there is no host review.
  if (!isUpcoming(reservation) && status !== 'completed') return null;
  return (
    <View style={styles.details}>
      <AppText bold caption>
        {name}
      </AppText>
      <Car reservation={reservation} />
      <View style={styles.timeline}>
        <BookingTimeline data={timelineOf(reservation)} />
      </View>
      {status === 'completed' && !reservation.reviews.host && (
        <AppText tKey="booking_review_how_was_guest" caption primaryColor />
      )}
    </View>
  );
}

/**
 * The pieces are nested in one `AppText` so that they wrap as a single sentence. JSX drops the
 * line breaks between them, which is why the name and the period carry their own spaces.
 */
function Request({ name, reservation }: { name: string; reservation: Reservation }) {
  return (
    <View style={styles.details}>
      <AppText caption lh={18}>
        <AppText bold caption>
          {`${name} `}
        </AppText>
        <AppText tKey="has_requested_to_book" caption />
        <AppText bold caption>
          {` ${requestPeriod(reservation.requestStartAt, reservation.requestEndAt)}`}
        </AppText>
      </AppText>
      <Car reservation={reservation} />
      {reservation.deliveryAddress ? (
        <View style={styles.delivery}>
          <AppText tKey="requires_delivery" bold caption color={Colors.green} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * Kept to one line, however long the names are. Without a number plate the bullet goes too, as it
 * is put only between parts that exist.
 */
function Car({ reservation: { listing } }: { reservation: Reservation }) {
  const { model, registrationNo } = listing;
  const name = `${model.brand.name} ${model.name}`;
  return (
    <AppText caption lighter numberOfLines={1}>
      {[name, registrationNo].filter(Boolean).join(' • ')}
    </AppText>
  );
}

/**
 * `alignSelf` keeps the delivery mark as wide as its words instead of stretching it across the
 * column.
 */
const styles = StyleSheet.create({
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
