/*
 * Shows one booking as a card: status, guest and details, and for an open request the buttons to
 * answer it. A tap on the upper part opens the booking's own screen. The card sends nothing
 * itself, but hands `updateReservationStatus` down to `RequestAnswer`.
 */
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { Avatar, InitialsAvatar } from 'App/domain/person/Avatar';
import { openRoute } from 'App/navigation/openRoute';
import type { Reservation } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { BookingRequestDetails } from './BookingRequestDetails';
import { RequestAnswer, type UpdateReservationStatus } from './RequestAnswer';

interface BookingRequestCardProps {
  item: Reservation;
  /** An answer is on its way. */
  loading: boolean;
  /**
   * Passed on untouched; it is of use for a request only, as other cards have no buttons.
   */
  updateReservationStatus: UpdateReservationStatus;
}

/** A booking of the host's car; a request can be answered at once. */
export function BookingRequestCard({ item, loading, updateReservationStatus }: BookingRequestCardProps) {
  // `user` and `meta` may be missing: without a picture the guest gets initials, made from an
  // empty object if there is no user at all.
  const { id, status, user, meta } = item;
  // Decides on both the warning and the buttons. The buttons stand outside the `Tappable`, so that
  // they aren't part of the area that opens the booking.
  const isRequest = status === 'requested';
  return (
    <Card style={styles.card}>
      <Tappable onPress={() => openRoute('BookingDetailsScreen', { bookingId: id })} style={styles.body}>
        <BookingStatusTag status={status} />
        <View style={styles.row}>
          {user?.picture ? <Avatar image={user.picture} /> : <InitialsAvatar user={user ?? {}} />}
          <BookingRequestDetails reservation={item} />
        </View>
        {isRequest && meta?.isOutOfAvailability && <WarningAlert section="out_of_availability_alert" />}
      </Tappable>
      {isRequest && (
        <RequestAnswer id={id} loading={loading} updateReservationStatus={updateReservationStatus} />
      )}
    </Card>
  );
}

/**
 * The card itself sets no padding at the sides: `body` and the row of buttons in `RequestAnswer`
 * each bring the same 15.
 */
const styles = StyleSheet.create({
  card: { marginVertical: Metrics.halfSection, paddingVertical: Metrics.section, gap: 15 },
  body: { gap: Metrics.section, paddingHorizontal: 15 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 15 },
});
