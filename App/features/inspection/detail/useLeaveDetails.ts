/*
 * Returns a function that leaves the inspection for its booking, reusing the page below if it
 * fits.
 */
import { goBack, openRoute } from 'App/navigation/openRoute';
import type { Booking } from 'App/services/records';
import { useNavigationState } from '@react-navigation/native';

/** Leads to the booking, from wherever its inspection was opened. */
export function useLeaveDetails(booking: Booking, isHost: boolean): () => void {
  // On the first route index - 1 is -1, which gives undefined, so a booking page is opened.
  const below = useNavigationState(({ routes, index }) => routes[index - 1]?.name);
  return () => {
    goBack();
    if (below === 'RentCarDetailsScreen') return;
    if (isHost) openRoute('BookingDetailsScreen', { bookingId: booking.id });
    else openRoute('RentBookingDetailsScreen', { item: booking });
  };
}
