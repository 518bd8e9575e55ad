import { currentRoute, openRoute } from 'App/navigation/openRoute';
import { api } from 'App/services/api';
import type { Booking, Id } from 'App/services/records';

export const isCodeOpen = () => currentRoute() === 'CarInspectionQRCodeScreen';

/** Milliseconds: then the list of bookings is worth more than a spinner. */
const PATIENCE = 3000;

export async function bookingSoon(id: Id | undefined): Promise<Booking | null> {
  if (id === undefined) return null;
  const late = new Promise<null>((resolve) => setTimeout(resolve, PATIENCE, null));
  const answer = await Promise.race([api.getBooking(id), late]);
  return answer?.ok ? answer.data : null;
}

/** From the code to its booking as it is by now, unless the guest has left meanwhile. */
export async function leaveForBooking(id: Id | undefined): Promise<void> {
  const item = await bookingSoon(id);
  if (!isCodeOpen()) return;
  openRoute('RentScreen');
  if (item) openRoute('RentBookingDetailsScreen', { item });
}
