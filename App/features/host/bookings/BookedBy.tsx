/*
 * Draws the part of a booking that deals with the guest: their row with the contact buttons, the
 * booked period, and alerts for a cancellation or a rejected inspection. The reservation comes in
 * as a prop and is only read; the one piece of state here is whether the guest's profile window is
 * open. Tapping the row opens that window, which closes itself through the setter it is handed.
 */
import { useT } from 'App/base/translations/Translator';
import { BookingTimeline, timelineOf } from 'App/domain/booking/BookingTimeline';
import { contactOf } from 'App/domain/booking/otherApps';
import { RentDetailsStyles } from 'App/domain/booking/RentDetailsStyles';
import { sayReason } from 'App/domain/booking/reasonTables';
import { ContactWays } from 'App/domain/person/ContactWays';
import { HostRow } from 'App/domain/person/HostRow';
import { fullName } from 'App/domain/person/profileUser';
import { UserProfileModal } from 'App/domain/person/UserProfileModal';
import type { Reservation } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { ErrorAlert } from 'App/ui/pages/Alerts';
import { AppText } from 'App/ui/text/AppText';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The guest, with buttons to call and write to them, and the period of the booking. */
export function BookedBy({ reservation }: { reservation: Reservation }) {
  const t = useT();
  const [isProfileOpen, setProfileOpen] = useState(false);
  // The row and the profile window both depend on `guest`, so a reservation without a user still
  // shows its period and its alerts.
  const { user: guest, status } = reservation;
  // One text serves two cases. A cancelled booking shows its alert even when there is no reason
  // and merely leaves the line out; an active one shows an alert only if there is a reason,
  // because the reason is what tells that an inspection was rejected.
  const reason = sayReason(reservation.reason, t);
  return (
    <>
      {guest && (
        <View style={RentDetailsStyles.communicationView}>
          <Tappable onPress={() => setProfileOpen(true)} style={styles.guest}>
            <HostRow user={guest} ownerName={fullName(guest)} image={guest.picture} side="Guest" />
          </Tappable>
          <ContactWays contact={contactOf(guest)} />
        </View>
      )}
      <View style={styles.period}>
        <BookingTimeline data={timelineOf(reservation)} />
      </View>
      {status === 'cancelled' && (
        <ErrorAlert section="booking_cancelled_by_guest">
          {reason ? <AppText caption>{t('cancellation_reason', { value: reason })}</AppText> : null}
        </ErrorAlert>
      )}
      {status === 'active' && reason ? (
        <ErrorAlert section={t('inspection_rejected_by_host', { value: reason })} />
      ) : null}
      {guest && isProfileOpen && (
        <UserProfileModal visible type="guest" user={guest} setVisible={() => setProfileOpen(false)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  guest: { flexShrink: 1, marginRight: 12 },
  period: { marginLeft: 40 },
});
