import GuestTab from 'App/features/home/GuestTab';
import { GuestScreens } from 'App/features/home/guestRoutes';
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
