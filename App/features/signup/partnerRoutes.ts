import { lazyScreen, noHeader, type RouteTable } from 'App/shell/navigation/lazyScreen';

const PartnerLinkScreen = lazyScreen(() => import('./PartnerLinkScreen'));

export const DodiScreens = {
  DodiHomeScreen: { screen: PartnerLinkScreen, options: noHeader },
} satisfies RouteTable;

export const InsuranceScreens = {
  InsuranceWelcomeScreen: { screen: PartnerLinkScreen, options: noHeader },
} satisfies RouteTable;
