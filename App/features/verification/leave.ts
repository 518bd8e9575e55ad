import { navigationRef, openRoute } from 'App/navigation/openRoute';
import type { SkipTo } from './types';

export function leaveTo(target: SkipTo): void {
  if (typeof target === 'function') target();
  else openRoute(target);
}

/** New members begin with verification. From here on the tabs are their first screen, and "back" ends there. */
function beginWithTabs(): void {
  const isOpen = navigationRef.getRootState()?.routes.some(({ name }) => name === 'AppTab');
  if (!isOpen) navigationRef.resetRoot({ routes: [{ name: 'AppTab' }] });
}

/** Members who came from a partner's site have a booking waiting. */
export function openHome(isDodiUser: boolean): void {
  beginWithTabs();
  if (isDodiUser) openRoute('RentScreen', { tab: 'upcoming' });
  else openRoute('AppTab');
}
