import { openRoute } from 'App/navigation/openRoute';

/** Milliseconds for which a person reads that their request has arrived. */
const READING_TIME = 2000;

/** Leaves all pages of a booking, and shows the member's bookings of drivers. */
export function openActivitiesSoon(): void {
  setTimeout(() => {
    openRoute('AppTab');
    openRoute('WheelMateHomeScreen', { initialTab: 'activities' });
  }, READING_TIME);
}
