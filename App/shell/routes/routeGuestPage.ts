import type { LinkData } from 'App/platform/push/types';
import { openRoute, type RouteParams } from 'App/shell/navigation/openRoute';

type Page = readonly [route: string, params: (link: LinkData) => RouteParams];

const asData = (data: LinkData) => ({ data });
const insurance: Page = ['InsuranceWelcomeScreen', asData];

const pages = new Map<string | undefined, Page>([
  ['password_reset', ['ResetPasswordScreen', asData]],
  ['listing', ['GuestCarDetailsScreen', (route) => ({ route, origin: 'deeplink' })]],
  ['dodi', ['DodiHomeScreen', asData]],
  ['insurance', insurance],
  ['insurance-user', insurance],
  ['insurance-guest', insurance],
  ['guest_explore', ['GuestHomeScreen', asData]],
  ['guest_bookings', ['GuestBookingScreen', asData]],
  ['guest_host', ['GuestHostScreen', asData]],
]);

/** Opens the guest's page that a link names; pages that only members have open nothing. */
export function routeGuestPage(link: LinkData): void {
  const page = pages.get(link.page);
  if (!page) return;
  const [route, params] = page;
  openRoute(route, params(link));
}
