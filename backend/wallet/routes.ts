import type { Route } from 'backend/base/route';
import { member } from 'backend/person/signIns';
import { balanceOf, currencyOf } from './wallet';

export const walletRoutes: Route[] = [
  member('getWalletBalance', 'GET', '/wallet/balance', ({ world, me, country }) => ({
    walletBalance: balanceOf(world, me)[currencyOf(country)],
    currency: { symbol: country === 'ID' ? 'Rp' : 'RM' },
  })),
];
