import { t } from 'App/base/translations/Translator';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { type BookingPeriod, hasBegun } from './bookingPeriod';

/** To be asked before anything is done with a period that was chosen earlier. Tells the person when its pick-up has passed. */
export function warnIfBegun(period: Partial<BookingPeriod>): boolean {
  const isOver = hasBegun(period);
  if (isOver) showFlashMessage(t('period_begun'), 'warning');
  return isOver;
}
