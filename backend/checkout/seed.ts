/*
 * Gives three seeded members their promos, in the order listed and for one country each, through
 * the same redeem that the add-promo route calls, but without naming an app.
 */
import type { CountryCode } from 'App/services/records';
import type { World } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import type { People } from 'backend/person/seed';
import { redeem } from './promos';

export function seedPromos(world: World, { aina, putri, izzat }: People): void {
  const redeemAll = (me: Member, country: CountryCode, ...codes: string[]) => {
    for (const code of codes) redeem(world, me, country, code);
  };
  redeemAll(aina, 'MY', 'CUTI15', 'WEEKEND10', 'DRIVEME20', 'KORVIKAWAN');
  redeemAll(putri, 'ID', 'MUDIK15', 'BALIASIK');
  redeemAll(izzat, 'MY', 'FIRSTTRIP', 'GENTING');
}
