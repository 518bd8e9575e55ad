/** The translation key of a greeting for an hour on the member's own clock. */
export function timeBasedGreeting(hour = new Date().getHours()) {
  if (hour < 6 || hour > 20) return 'hi';
  if (hour < 13) return 'good_morning';
  return hour < 17 ? 'good_afternoon' : 'good_evening';
}
