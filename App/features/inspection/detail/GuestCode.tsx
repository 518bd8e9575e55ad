import { t } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { Booking, BookingInspection } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { Button } from 'App/ui/Button';
import { showFlashMessage } from 'App/ui/flashMessage';
import { isCodeOpen, leaveForBooking } from '../handOver/leaveCode';
import { ActionBar, actionStyle } from './ActionBar';

interface GuestCodeProps {
  booking: Booking;
  inspection: BookingInspection;
}

/** While the host has not answered, the guest can show them the code that leads here. */
export function GuestCode({ booking, inspection: { id, type, status } }: GuestCodeProps) {
  const goOn = async (isPending = true) => {
    const isAgreed = !isPending || (await api.skipInspectionApproval({ bookingId: booking.id, type })).ok;
    if (isAgreed) await leaveForBooking(booking.id);
    else if (isCodeOpen()) showFlashMessage(t('inspection_skip_failed'), 'danger');
  };
  if (status !== 'pending') return null;
  return (
    <ActionBar>
      <Button
        small
        title="show_qrcode_btn"
        onPress={() => openRoute('CarInspectionQRCodeScreen', { inspectionId: id, onSkip: goOn })}
        buttonStyles={actionStyle}
      />
    </ActionBar>
  );
}
