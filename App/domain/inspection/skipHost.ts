import { t } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { BookingInspection, Id } from 'App/services/records';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { isCodeOpen } from './leaveCode';

/** The guest goes on without the host's answer. Whether they may. */
export async function skipHost({ type }: BookingInspection, bookingId: Id): Promise<boolean> {
  const { ok, status } = await api.skipInspectionApproval({ bookingId, type });
  // With 409 the host was faster: the next look at the inspection tells what they have said.
  if (!ok && status !== 409 && isCodeOpen()) {
    showFlashMessage(t(status === null ? 'network_error' : 'inspection_skip_failed'), 'danger');
  }
  return ok;
}
