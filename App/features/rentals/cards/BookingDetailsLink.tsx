import type { Booking } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';

export const BookingDetailsLink = ({ item }: { item: Booking }) => (
  <AppText
    tKey="booking_details_header"
    caption
    primaryColor
    underline
    onPress={() => openRoute('RentBookingDetailsScreen', { item })}
  />
);
