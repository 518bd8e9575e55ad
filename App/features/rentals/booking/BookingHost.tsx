import { RentDetailsStyles } from 'App/domain/booking/RentDetailsStyles';
import { type ContactActions, ContactWays } from 'App/domain/person/ContactWays';
import type { Booking } from 'App/services/records';
import { StyleSheet, View } from 'react-native';
import { CarHost } from '../CarHost';
import { hostContact } from './hostContact';

interface BookingHostProps {
  booking: Booking;
  contact?: ContactActions;
}

/** The host, and the ways to them. */
export const BookingHost = ({ booking, contact = hostContact(booking) }: BookingHostProps) => (
  <View style={RentDetailsStyles.communicationView}>
    <CarHost item={booking} style={styles.host} />
    <ContactWays contact={contact} />
  </View>
);

const styles = StyleSheet.create({ host: { flexShrink: 1, marginRight: 12 } });
