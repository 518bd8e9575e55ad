/*
 * Registers one lazily loaded screen under two route names, in a table for each partner, so that
 * both share its code and parameters.
 */
import { lazyScreen, noHeader, type RouteTable } from 'App/navigation/lazyScreen';
import type { PartnerParams } from './PartnerLinkScreen';

const PartnerLinkScreen = lazyScreen<PartnerParams>(() => import('./PartnerLinkScreen'));

export const DodiScreens = {
  DodiHomeScreen: { screen: PartnerLinkScreen, options: noHeader },
} satisfies RouteTable;

export const InsuranceScreens = {
  InsuranceWelcomeScreen: { screen: PartnerLinkScreen, options: noHeader },
} satisfies RouteTable;
