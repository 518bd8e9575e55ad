/*
 * Answers what a member asks about a bought policy. Both reads run through policiesOf, so the
 * request itself can turn a policy active before it is shown.
 */
import { member } from 'backend/person/signIns';
import { claimBenefit } from './claims';
import { benefitOf, policyOf } from './policies';
import { rewardSurvey, saveSurvey } from './surveys';
import { inLanguage } from './wording';

/** What members do with a policy that they have bought. */
export const policyRoutes = [
  member('getInsurancePolicy', 'GET', '/insurance/policies/:id', (call) => {
    const policy = policyOf(call.world, call.me, call.params.id);
    // Put on a copy, or the origin would be added again at each request. It stays undefined until
    // the policy is active.
    const coverNoteUrl = policy.coverNoteUrl && `${call.origin}${policy.coverNoteUrl}`;
    return inLanguage({ ...policy, coverNoteUrl }, call);
  }),
  member('getInsuranceBenefitDetails', 'GET', '/insurance/policies/benefit/:id', (call) =>
    inLanguage(benefitOf(call.world, call.me, call.params.id).benefit, call),
  ),
  member('insuranceClaim', 'POST', '/insurance/policies/claim', claimBenefit),
  member('postInsuranceSurvey', 'POST', '/insurance/insurance-survey/insurance', saveSurvey),
  member('addPromoWithReference', 'POST', '/core/v1/promo/reference', rewardSurvey),
];
