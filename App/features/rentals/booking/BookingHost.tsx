/*
 * Shows the host of a booking, together with the ways to reach them. `hostContact` ties those ways
 * to the stage of the booking, and `BookingHost` falls back on it when the caller brings none.
 * `CarHost` draws only the person, and can be used without the buttons.
 */
import { isUpcoming } from 'App/domain/booking/bookingStatus';
import { contactOf } from 'App/domain/booking/otherApps';
import { RentDetailsStyles } from 'App/domain/booking/RentDetailsStyles';
import { type ContactActions, ContactWays } from 'App/domain/person/ContactWays';
import { HostRow } from 'App/domain/person/HostRow';
import { fullName } from 'App/domain/person/profileUser';
import type { Booking } from 'App/services/records';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface BookingHostProps {
  booking: Booking;
  /**
   * Passing `undefined` is the same as leaving it out: the default from `hostContact` steps in, so
   * this can't be used to hide the buttons.
   */
  contact?: ContactActions;
}

/** The host, with buttons to call and write to them. */
export const BookingHost = ({ booking, contact = hostContact(booking) }: BookingHostProps) => (
  <View style={RentDetailsStyles.communicationView}>
    <CarHost item={booking} style={styles.host} />
    <ContactWays contact={contact} />
  </View>
);

/** A guest can reach the host from the moment when the host accepts until the car is back. */
export const hostContact = (booking: Booking) =>
  isUpcoming(booking) ? contactOf(booking.listing.user) : undefined;

interface CarHostProps {
  item: Booking;
  style?: StyleProp<ViewStyle>;
}

export function CarHost({ item, style }: CarHostProps) {
  // Without a host on the listing the row is left out, while `BookingHost` still renders its
  // contact part.
  const host = item.listing.user;
  if (!host) return null;
  return (
    <HostRow
      user={host}
      ownerName={fullName(host)}
      image={host.picture}
      customStyle={style}
      customAvatarStyle={styles.avatar}
    />
  );
}

const styles = StyleSheet.create({
  host: { flexShrink: 1, marginRight: 12 },
  avatar: { borderWidth: 0 },
});
