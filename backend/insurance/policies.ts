import type { Id } from 'App/services/records';
import type { InsurancePolicy, InsuranceQuote, PolicyBenefit } from 'App/services/records/insurance';
import { DAY } from 'backend/base/clock';
import { idOf } from 'backend/base/ids';
import { found, refuse } from 'backend/base/refusal';
import { stateOf, type World } from 'backend/base/world';
import type { Member } from 'backend/person/members';
import { saveFile } from 'backend/uploads/files';
import { coverNote, type Insured } from './coverNote';
import { highlights } from './products';

interface Policy extends Insured {
  /** When the insurer has put it into force. */
  inForceFrom: string;
}

/** By the member's uuid, the newest first. */
const policies = stateOf(() => new Map<string, Policy[]>());

/** How much of each benefit comes with a policy: trips with a driver, ringgit for a replacement car. */
const AMOUNTS: Record<string, Pick<PolicyBenefit, 'balance' | 'unitType'>> = {
  wheelmate: { balance: 2, unitType: 'trip' },
  'replacement-car': { balance: 300, unitType: 'myr' },
  'cash-rebate': { balance: 0, unitType: 'myr' },
  'custodian-service': { balance: 1, unitType: 'year' },
};

export function policiesOf(world: World, member: Member): InsurancePolicy[] {
  const own = policies(world).get(member.user.uuid) ?? [];
  const dayAgo = world.clock.in(-DAY);
  for (const policy of own) {
    // The insurer accepts each claim a day after it was made.
    for (const claim of policy.benefits.flatMap(({ claims }) => claims)) {
      if (claim.status === 'processing' && (claim.createdAt ?? '') < dayAgo) claim.status = 'claimed';
    }
    if (policy.status !== 'processing' || policy.inForceFrom > world.clock.in(0)) continue;
    policy.status = 'active';
    const file = { name: 'cover-note.pdf', type: 'application/pdf', bytes: coverNote(policy) };
    policy.coverNoteUrl = saveFile({ world, me: member }, file).url;
  }
  return own;
}

/** What a paid quote becomes. The insurer still has to put it into force, which takes a day. */
export function addPolicy(
  world: World,
  member: Member,
  quote: InsuranceQuote,
  inForceFrom = world.clock.in(DAY),
): InsurancePolicy {
  const { id, sumInsured, coverage, product, addons, invoice, car_details: car, meta } = quote;
  const policy: Policy = {
    id,
    status: 'processing',
    startAt: meta?.policyStartAt,
    endAt: meta?.policyEndAt,
    sumInsured,
    coverage,
    product,
    addons,
    invoice,
    car: car && { ...car, engineCC: car.engineCc },
    benefits: highlights.map(({ category, name, summary }) => ({
      id: idOf(`${category} of ${id}`),
      benefit: { category, name, description: summary },
      claims: [],
      ...(AMOUNTS[category] ?? { balance: 0 }),
    })),
    insured: quote.external_meta?.person?.name,
    inForceFrom,
  };
  const { uuid } = member.user;
  policies(world).set(uuid, [policy, ...(policies(world).get(uuid) ?? [])]);
  return policy;
}

/** How long before its end a policy can be renewed. */
const RENEWAL = 60 * DAY;

/** The newest policy that the member has had for a car. */
export const lastPolicy = (world: World, me: Member, plate: string) =>
  policiesOf(world, me).find(({ car }) => car?.regNo?.replaceAll(' ', '') === plate);

/** When the member's present policy for the car ends, if there is one. Refuses a car that can't be renewed yet. */
export function presentEnd(world: World, me: Member, plate: string): string | undefined {
  const { endAt = '' } = lastPolicy(world, me, plate) ?? {};
  if (endAt > world.clock.in(RENEWAL)) throw refuse(409, 'This car is insured for the coming year already');
  return endAt > world.clock.in(0) ? endAt : undefined;
}

export const policyOf = (world: World, me: Member, id: Id) =>
  found(
    policiesOf(world, me).find((policy) => String(policy.id) === String(id)),
    'Policy',
  );

/** The member's benefit with this id, and the policy that it came with. */
export function benefitOf(world: World, me: Member, id: Id) {
  for (const policy of policiesOf(world, me)) {
    const benefit = policy.benefits.find((one) => one.id === id);
    if (benefit) return { policy, benefit };
  }
  throw refuse(404, 'Benefit not found');
}
