import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { currentRoute, openRoute } from 'App/shell/navigation/openRoute';

export const isCodeOpen = () => currentRoute() === 'CarInspectionQRCodeScreen';

/** From the code to its booking as it is by now, unless the guest has left meanwhile. */
export async function leaveForBooking(id: Id | undefined): Promise<void> {
  const answer = id === undefined ? null : await api.getBooking(id);
  if (!isCodeOpen()) return;
  openRoute('RentScreen');
  if (answer?.ok) openRoute('RentBookingDetailsScreen', { item: answer.data });
}
