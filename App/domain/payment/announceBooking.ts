import { t } from 'App/base/translations/Translator';
import type { BookingProgress } from 'App/services/records';
import { showMessage } from 'App/ui/windows/flashMessage';

/** Milliseconds: longer than other messages, so that the guest can read the booking's number. */
const DURATION = 8000;

const announced = new Set<string>();

/** Tells the guest that they have booked, once a booking: several screens may find out about the same payment. */
export function announceBooking({ refNo, status }: Pick<BookingProgress, 'refNo' | 'status'>): void {
  if (refNo && announced.has(refNo)) return;
  announced.add(refNo);
  const hints = [
    refNo && t('booking_successful_ref', { value: refNo }),
    status === 'requested' && t('booking_awaits_host'),
  ];
  showMessage({
    message: t('booking_successful'),
    description: hints.filter(Boolean).join(' '),
    type: 'success',
    duration: DURATION,
    isForNextScreen: true,
  });
}
