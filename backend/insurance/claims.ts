import type { BenefitClaim } from 'App/services/records/insurance';
import { randomInt } from 'node:crypto';
import { refuse } from 'backend/base/refusal';
import { issuePromo } from 'backend/checkout/promos';
import type { MemberCall } from 'backend/person/signIns';
import { ownFile } from 'backend/uploads/files';
import { benefitOf } from './policies';

/** Codes are read out and typed in: no letter or digit here looks like another. */
const SIGNS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const newCode = () => `WM${Array.from({ length: 6 }, () => SIGNS[randomInt(SIGNS.length)]).join('')}`;

/** Two hours with a driver. */
const TRIP = { name: 'Two hours with a driver', description: 'From your car insurance.', amount: 45.5 };

function claimDriver({ world, me }: MemberCall): Pick<BenefitClaim, 'status' | 'meta'> {
  const code = newCode();
  issuePromo(world, me, { ...TRIP, code, country: 'MY', appName: 'wheelmate' });
  return { status: 'claimed', meta: { code } };
}

/** The insurer's staff look at the photos before they pay. */
function checkPhotos(call: MemberCall): void {
  const medias = Array.isArray(call.body.medias) ? call.body.medias : [];
  if (medias.length < 2) throw refuse(422, 'Something is missing', { errors: ['medias'] });
  for (const media of medias) ownFile(call, media);
}

/** Takes a trip, or some of the credit for a replacement car, off what is left of the member's benefit. */
export function claimBenefit(call: MemberCall): void {
  const { world, me, body } = call;
  const { policy, benefit } = benefitOf(world, me, String(body.policyBenefitId));
  const { category } = benefit.benefit;
  if (policy.status !== 'active') throw refuse(422, 'This policy is not active yet');
  if (policy.endAt && policy.endAt < world.clock.in(0)) throw refuse(422, 'This policy has ended');
  if (category !== 'wheelmate' && category !== 'replacement-car') {
    throw refuse(422, 'This benefit can not be claimed in the app');
  }
  const amount = category === 'wheelmate' ? 1 : Number(body.amount);
  if (!Number.isInteger(amount) || amount < 1) {
    throw refuse(422, 'Something is missing', { errors: ['amount'] });
  }
  if (amount > benefit.balance) throw refuse(422, 'There is not so much left of this benefit');
  if (category === 'replacement-car') checkPhotos(call);
  const claim = category === 'wheelmate' ? claimDriver(call) : { status: 'processing' };
  const createdAt = world.clock.in(0);
  benefit.claims.unshift({ ...claim, createdAt });
  benefit.balance -= amount;
  if (benefit.balance === 0) benefit.completedAt = createdAt;
}
