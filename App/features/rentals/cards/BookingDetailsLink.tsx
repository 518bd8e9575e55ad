/*
 * Shows an underlined text that opens `RentBookingDetailsScreen` for the booking it was given,
 * without a history flag.
 */
import { openRoute } from 'App/navigation/openRoute';
import type { Booking } from 'App/services/records';
import { AppText } from 'App/ui/text/AppText';

export const BookingDetailsLink = ({ item }: { item: Booking }) => (
  <AppText
    tKey="booking_details_header"
    caption
    primaryColor
    underline
    onPress={() => openRoute('RentBookingDetailsScreen', { item })}
  />
);
