/*
 * Puts one insured car into a new world, through the same addPolicy that a paid quote goes
 * through.
 */
import type { World } from 'backend/base/world';
import type { People } from 'backend/person/seed';
import { addPolicy } from './policies';
import { products } from './products';

const coverage = { id: 21, name: 'Comprehensive', refCode: 'CP', type: 'api', keyFeatures: [] };

/** Aina has insured her own car two months ago. */
export function seedPolicies(world: World, { aina }: People): void {
  const { clock } = world;
  // The amounts are written out, not computed, and add up as invoiceFor would: 6% of 1,170.28 is
  // 70.22, and with the duty of 10 the total is 1,250.50.
  const quote = {
    id: 'P-20418',
    status: 'active',
    sumInsured: 38_000,
    coverage,
    addons: [{ addon: { name: 'Windscreen' } }],
    meta: { policyStartAt: clock.at('MY', -60, 0), policyEndAt: clock.at('MY', 304, 23.5) },
    car_details: {
      regNo: 'VEA 2418',
      brand: 'Perodua',
      model: 'Myvi',
      variant: '1.5 H',
      year: '2021',
      engineCc: '1496',
      engineNo: '2NRVE48213',
      chasisNo: 'PM2M800G002148',
    },
    product: products[0],
    invoice: {
      netAmount: 1_250.5,
      lines: [
        { slug: 'insurance-premium', amount: 1_010 },
        { slug: 'add-ons', amount: 160.28 },
        { slug: 'sst', amount: 70.22 },
        { slug: 'stamp-duty', amount: 10 },
      ],
    },
  };
  // Being in the past, this date lets the first policiesOf make the policy active and write its
  // cover note.
  addPolicy(world, aina, quote, clock.at('MY', -60, 0));
}
