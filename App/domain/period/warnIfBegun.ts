import { t } from 'App/base/translations/Translator';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { type BookingPeriod, hasBegun } from './bookingPeriod';

/** To be asked before anything is done with a period that was chosen earlier. Tells the person when its pick-up has passed. */
export function warnIfBegun(period: Partial<BookingPeriod>): boolean {
  const isOver = hasBegun(period);
  // Pages call this when they come into view: an ordinary message would go at that moment, with those of the page before.
  if (isOver) tellNextScreen(t('period_begun'), 'warning');
  return isOver;
}
