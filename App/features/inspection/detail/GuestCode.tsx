import type { Booking, BookingInspection } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { Button } from 'App/ui/Button';
import { isCodeOpen, leaveForBooking } from '../handOver/leaveCode';
import { skipHost } from '../handOver/skipHost';
import { ActionBar, actionStyle } from './ActionBar';

interface GuestCodeProps {
  booking: Booking;
  inspection: BookingInspection;
}

/** While the host has not answered, the guest can show them the code that leads here. */
export function GuestCode({ booking, inspection }: GuestCodeProps) {
  const { id, status } = inspection;
  const goOn = async (isPending = true) => {
    if (isPending && !(await skipHost(inspection, booking.id))) return;
    if (isCodeOpen()) await leaveForBooking(booking.id);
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
