/*
 * Fills the wallets of the sample members by calling changeBalance for each movement, so their
 * balances follow from their histories. Rows must run from the oldest to the newest: the history
 * keeps the order of writing, and a payment that the balance so far does not cover is refused.
 */
import type { World } from 'backend/base/world';
import type { People } from 'backend/person/seed';
import { changeBalance } from './wallet';

/**
 * Derived from the signature, because the wallet module does not export this type.
 */
type About = Parameters<typeof changeBalance>[3];

/** Days ago, the hour of that day, and what moved. In the end Aina has RM 1250.50. */
const AINA: [days: number, hour: number, amount: number, about: About][] = [
  [128, 9.5, 500, { type: 'top_up', entity: 'topUp' }],
  [127, 18, -220, { type: 'payment', entity: 'booking', entityId: 2041 }],
  [101, 11.2, 110, { type: 'refund', entity: 'booking', entityId: 2041 }],
  [66, 20.1, 1000, { type: 'top_up', entity: 'topUp' }],
  [64, 8.4, -180, { type: 'payment', entity: 'addon', entityId: 310 }],
  [41, 13.7, -185.4, { type: 'payment', entity: 'invoice', entityId: 'INV-20418' }],
  [26, 22.3, -70, { type: 'payment', entity: 'wheelmate-booking', entityId: 'WM40C1F2' }],
  [12, 10, 45.9, { type: 'reimbursement', entity: 'reimbursement', entityId: 88 }],
  [9, 19.3, 100, { type: 'top_up', entity: 'topUp', status: 'failed' }],
  [3, 12.5, 250, { type: 'top_up', app: { name: 'Mubla' } }],
  [1, 16.1, 38.2, { type: 'reimbursement', entity: 'reimbursement', entityId: 91, status: 'pending' }],
];

/** Ling, and whoever is not named here, has an empty wallet. */
export function seedWallets(world: World, { aina, putri, izzat, kavitha, farid }: People): void {
  // The completed rows add up to 500 - 220 + 110 + 1000 - 180 - 185.4 - 70 + 45.9 + 250 = 1250.5.
  // The failed 100 and the pending 38.2 do not count.
  for (const [days, hour, amount, about] of AINA)
    changeBalance(world, aina, amount, { ...about, createdAt: world.clock.at('MY', -days, hour) });
  const first = { type: 'top_up', createdAt: world.clock.at('MY', -30, 12) } as const;
  // Without the currency this sum would be booked as ringgit.
  changeBalance(world, putri, 750_000, first, 'idr');
  changeBalance(world, izzat, 40, first);
  changeBalance(world, kavitha, 320, first);
  changeBalance(world, farid, 500, first);
}
