/*
 * Sends each listed page name through routeToPage and collects the opened routes that memberRoutes
 * lacks, so that a failure shows the names of the missing screens.
 */
import { openRoute } from 'App/navigation/openRoute';
import { memberRoutes } from './memberRoutes';
import { routeToPage } from './routeToPage';

jest.mock('App/navigation/openRoute');

test('every page that a link can name can be opened', () => {
  const pages =
    'home insurance kyc listing referral collection payments bookmarks promo banner help wheel_mate';
  for (const page of pages.split(' ')) routeToPage({ page });
  const opened = jest.mocked(openRoute).mock.calls.map(([route]) => route);
  expect(opened.filter((route) => !(route in memberRoutes))).toEqual([]);
});
