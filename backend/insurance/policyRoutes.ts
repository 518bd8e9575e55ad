import { member } from 'backend/person/signIns';
import { claimBenefit } from './claims';
import { benefitOf, policyOf } from './policies';
import { rewardSurvey, saveSurvey } from './surveys';

/** What members do with a policy that they have bought. */
export const policyRoutes = [
  member('getInsurancePolicy', 'GET', '/insurance/policies/:id', ({ world, me, params, origin }) => {
    const policy = policyOf(world, me, params.id);
    return { ...policy, coverNoteUrl: policy.coverNoteUrl && `${origin}${policy.coverNoteUrl}` };
  }),
  member(
    'getInsuranceBenefitDetails',
    'GET',
    '/insurance/policies/benefit/:id',
    ({ world, me, params }) => benefitOf(world, me, params.id).benefit,
  ),
  member('insuranceClaim', 'POST', '/insurance/policies/claim', claimBenefit),
  member('postInsuranceSurvey', 'POST', '/insurance/insurance-survey/insurance', saveSurvey),
  member('addPromoWithReference', 'POST', '/core/v1/promo/reference', rewardSurvey),
];
