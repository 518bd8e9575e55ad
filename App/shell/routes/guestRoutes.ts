import GuestTab from 'App/features/guest/GuestTab';
import { GuestScreens } from 'App/features/guest/routes';
import { DodiScreens, InsuranceScreens } from 'App/features/signup/partnerRoutes';
import { AuthScreens } from 'App/features/signup/routes';
import { noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

export const guestRoutes = {
  GuestTab: { screen: GuestTab, options: noHeader },
  ...GuestScreens,
  ...AuthScreens,
  ...DodiScreens,
  ...InsuranceScreens,
} satisfies RouteTable;

export type GuestRoutes = typeof guestRoutes;
