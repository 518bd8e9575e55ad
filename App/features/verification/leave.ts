import { navigationRef, openRoute } from 'App/navigation/openRoute';
import type { SkipTo } from './types';

export function leaveTo(target: SkipTo): void {
  if (typeof target === 'function') target();
  else openRoute(target);
}

/** New members begin with verification. This makes the tabs their first screen, so that "back" does not return here. */
function makeTabsFirst(): void {
  const isOpen = navigationRef.getRootState()?.routes.some(({ name }) => name === 'AppTab');
  if (!isOpen) navigationRef.resetRoot({ routes: [{ name: 'AppTab' }] });
}

/** Members who came from a partner's site see the booking that they made there. */
export function openHome(isDodiUser: boolean): void {
  makeTabsFirst();
  if (isDodiUser) openRoute('RentScreen', { tab: 'upcoming' });
  else openRoute('AppTab');
}
