import { t } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { BookingInspection, ChangedBooking } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { showFlashMessage } from 'App/ui/flashMessage';
import { isCodeOpen } from '../handOver/leaveCode';
import { pendingOf } from './submission';

async function skip({ type }: BookingInspection, bookingId: ChangedBooking['id']): Promise<boolean> {
  const { ok } = await api.skipInspectionApproval({ bookingId, type });
  if (!ok) showFlashMessage(t('inspection_server_error'), 'danger');
  return ok;
}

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
    onSkip: async (isPending = true) => {
      if (isPending && !(await skip(pending, booking.id))) return;
      if (isCodeOpen()) goOn();
    },
  });
}
