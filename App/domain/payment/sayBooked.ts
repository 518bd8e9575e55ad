import { t } from 'App/base/translations/Translator';
import type { BookingProgress } from 'App/services/records';
import { showMessage } from 'App/ui/windows/flashMessage';

/** It stays long enough to read the booking's number. */
const DURATION = 8000;

/** Several places may find the same payment made: its guest hears of it once. */
const told = new Set<string>();

export function sayBooked({ refNo, status }: Pick<BookingProgress, 'refNo' | 'status'>): void {
  if (refNo && told.has(refNo)) return;
  told.add(refNo);
  const hints = [
    refNo && t('booking_successful_ref', { value: refNo }),
    status === 'requested' && t('booking_awaits_host'),
  ];
  showMessage({
    message: t('booking_successful'),
    description: hints.filter(Boolean).join(' '),
    type: 'success',
    duration: DURATION,
  });
}
