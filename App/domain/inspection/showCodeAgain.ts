import { openRoute } from 'App/navigation/openRoute';
import type { BookingInspection, Id } from 'App/services/records';
import { isCodeOpen, leaveForBooking } from './leaveCode';
import { skipHost } from './skipHost';

/** For a guest who had left the code before the host saw it. */
export const showCodeAgain = (inspection: BookingInspection, bookingId: Id): void =>
  openRoute('CarInspectionQRCodeScreen', {
    inspectionId: inspection.id,
    onSkip: async (isPending) => {
      if (isPending && !(await skipHost(inspection, bookingId))) return false;
      if (isCodeOpen()) await leaveForBooking(bookingId);
      return true;
    },
  });
