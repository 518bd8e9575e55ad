import { isCodeOpen } from 'App/domain/inspection/leaveCode';
import { skipHost } from 'App/domain/inspection/skipHost';
import { pendingOf } from 'App/domain/inspection/submission';
import { openRoute } from 'App/navigation/openRoute';
import type { ChangedBooking } from 'App/services/records';

/**
 * It is the host's turn, who reads the inspection from a code. `goOn` is called when the host has agreed, or when the
 * guest doesn't wait for it.
 */
export function showCode(booking: ChangedBooking, goOn: () => void): void {
  const pending = pendingOf(booking);
  if (!pending) {
    openRoute('RentScreen');
    return;
  }
  openRoute('CarInspectionQRCodeScreen', {
    inspectionId: pending.id,
    fromInspectionStep: true,
    onSkip: async (isPending) => {
      if (isPending && !(await skipHost(pending, booking.id))) return false;
      if (isCodeOpen()) goOn();
      return true;
    },
  });
}
