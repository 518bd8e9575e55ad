import { HostRow } from 'App/features/carDetails/HostRow';
import { ContactWays } from 'App/features/carDetails/sheets/ContactWays';
import type { Booking } from 'App/services/records';
import { StyleSheet, View } from 'react-native';
import { RentDetailsStyles } from '../RentDetailsStyles';
import { hostContact } from './hostContact';

/** The host, and the ways to them. */
export function BookingHost({ booking }: { booking: Booking }) {
  const { user } = booking.listing;
  if (!user) return null;
  const name = [user.firstName, user.lastName].filter(Boolean).join(' ');
  return (
    <View style={RentDetailsStyles.communicationView}>
      <HostRow user={user} ownerName={name} image={user.picture} customStyle={styles.host} />
      <ContactWays contact={hostContact(booking)} />
    </View>
  );
}

const styles = StyleSheet.create({ host: { flexShrink: 1, marginRight: 12 } });
