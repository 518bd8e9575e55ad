import { openRoute } from 'App/navigation/openRoute';

/** Milliseconds for which a person reads that their request has arrived. */
const READING_TIME = 2000;

/** Leaves all pages of a booking, and shows the member's bookings of drivers. */
export function openActivities(): void {
  openRoute('AppTab');
  openRoute('WheelMateHomeScreen', { initialTab: 'activities' });
}

export const openActivitiesSoon = () => void setTimeout(openActivities, READING_TIME);
