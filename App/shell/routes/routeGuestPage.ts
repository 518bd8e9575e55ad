/*
 * Looks up the link's page name in a table and opens the matching screen, handing over the whole
 * link as a parameter.
 */
import { openRoute } from 'App/navigation/openRoute';
import type { LinkData } from './linkData';

type Open = (data: LinkData) => void;

/**
 * Three page names share this opener, so that they lead to the same welcome screen.
 */
const insurance: Open = (data) => openRoute('InsuranceWelcomeScreen', { data });

const pages = new Map<string | undefined, Open>([
  ['password_reset', (data) => openRoute('ResetPasswordScreen', { data })],
  ['listing', (route) => openRoute('GuestCarDetailsScreen', { route, origin: 'deeplink' })],
  ['dodi', (data) => openRoute('DodiHomeScreen', { data })],
  ['insurance', insurance],
  ['insurance-user', insurance],
  ['insurance-guest', insurance],
  ['guest_explore', (data) => openRoute('GuestHomeScreen', { data })],
  ['guest_bookings', (data) => openRoute('GuestBookingScreen', { data })],
  ['guest_host', (data) => openRoute('GuestHostScreen', { data })],
]);

/** Opens the guest's page that a link names; pages that only members have open nothing. */
export function routeGuestPage(link: LinkData): void {
  // A name without an entry, or a link without a page, gives undefined here and `?.` skips the
  // call; unlike `routeToPage`, there is no home screen to fall back on.
  pages.get(link.page)?.(link);
}
