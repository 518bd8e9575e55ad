/*
 * Shows the host the guest's row with the ways to reach them, the booking period, and a red note
 * when the status calls for one. All of it derives from the single reservation passed in; the only
 * state held here is whether the guest's profile is open. Tapping the row opens the profile modal,
 * and the modal's own setVisible closes it again.
 */
import { oneLine } from 'App/base/oneLine';
import { useT } from 'App/base/translations/Translator';
import { HostRow } from 'App/features/carDetails/HostRow';
import { ContactWays } from 'App/features/carDetails/sheets/ContactWays';
import { fullName } from 'App/features/carDetails/sheets/profileUser';
import { UserProfileModal } from 'App/features/carDetails/sheets/UserProfileModal';
import { BookingTimeline } from 'App/features/rentals/BookingTimeline';
import { contactOf } from 'App/features/rentals/contact';
import { RentDetailsStyles } from 'App/features/rentals/RentDetailsStyles';
import { timelineOf } from 'App/features/rentals/timelineOf';
import type { Reservation } from 'App/services/records';
import { AppText } from 'App/ui/AppText';
import { ErrorAlert } from 'App/ui/ErrorAlert';
import { Tappable } from 'App/ui/Tappable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The guest, the ways to them, and when they want the car. */
export function BookedBy({ reservation }: { reservation: Reservation }) {
  const t = useT();
  const [isProfileOpen, setProfileOpen] = useState(false);
  // A reservation can come without a user. Then both the guest block and the profile modal drop
  // out, while the period and the notes still show.
  const { user: guest, status } = reservation;
  // One text serves two statuses: with 'cancelled' it is shown inside the cancellation alert,
  // which appears even without a reason; with 'active' it fills the rejected-inspection message,
  // which is left out when the reason is empty.
  const reason = oneLine(reservation.reason);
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
