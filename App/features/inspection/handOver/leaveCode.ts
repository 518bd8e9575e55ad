import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { currentRoute, openRoute } from 'App/shell/navigation/openRoute';

export const isCodeOpen = () => currentRoute() === 'CarInspectionQRCodeScreen';

/** Milliseconds: then the list of bookings is worth more than a spinner. */
const PATIENCE = 3000;

/** From the code to its booking as it is by now, unless the guest has left meanwhile. */
export async function leaveForBooking(id: Id | undefined): Promise<void> {
  const late = new Promise<null>((resolve) => setTimeout(resolve, PATIENCE, null));
  const answer = id === undefined ? null : await Promise.race([api.getBooking(id), late]);
  if (!isCodeOpen()) return;
  openRoute('RentScreen');
  if (answer?.ok) openRoute('RentBookingDetailsScreen', { item: answer.data });
}
