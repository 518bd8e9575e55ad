/*
 * Registers the consent page as a lazily loaded screen without a header.
 */
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';

export const ConsentRoutes = {
  ConsentWebView: { screen: lazyScreen(() => import('./ConsentWebView')), options: noHeader },
} satisfies RouteTable;
