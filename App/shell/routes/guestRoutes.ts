/*
 * Joins the visitors' screens into one table, where a later spread replaces an earlier screen of
 * the same name, and merges their names into the route types of the openRoute module.
 */
import { GuestScreens } from 'App/features/guest/routes';
import { AuthScreens, DodiScreens, InsuranceScreens } from 'App/features/signup/routes';
import { noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import GuestTab, { type GuestTabs } from '../tabs/GuestTab';

export const guestRoutes = {
  GuestTab: { screen: GuestTab, options: noHeader },
  ...GuestScreens,
  ...AuthScreens,
  ...DodiScreens,
  ...InsuranceScreens,
} satisfies RouteTable;

type GuestRoutes = typeof guestRoutes;

declare module 'App/navigation/openRoute' {
  interface Routes extends GuestRoutes, GuestTabs {}
  interface Tabs extends GuestTabs {}
}
