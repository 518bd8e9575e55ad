import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import type { InsuranceClaimRequest } from 'App/services/records/insurance';
import { outcomeOf } from 'App/services/refusal';
import { useRef } from 'react';

type Claim = Omit<InsuranceClaimRequest, 'policyBenefitId'>;

/**
 * Claims a benefit once, though an answer may get lost: claims are counted before the first try, and if there are more
 * afterwards, this one has arrived.
 */
export function useClaim(policyBenefitId: Id, onDone: () => void) {
  /** How many claims there were before the first try, as long as nobody knows what became of it. */
  const before = useRef<number>(undefined);

  const send = async (claim: Claim) => {
    const isSecondTry = before.current !== undefined;
    if (!isSecondTry) {
      const now = await api.getInsuranceBenefitDetails(policyBenefitId);
      if (!now.ok) return outcomeOf(now);
      before.current = now.data.claims.length;
    }
    const look: Look<unknown> = async () => {
      const now = await api.getInsuranceBenefitDetails(policyBenefitId);
      if (!now.ok) return OUTCOME_UNKNOWN;
      return now.data.claims.length > (before.current ?? 0) ? { kind: 'done', data: null } : null;
    };
    const outcome = await sendOrLook<unknown>(
      () => api.insuranceClaim({ policyBenefitId, ...claim }),
      look,
      isSecondTry,
    );
    if (outcome.kind !== 'failed') before.current = undefined;
    return outcome;
  };
  return useSubmit({ send, onDone, elsewhere: { failed: 'benefit_not_claimed' } });
}
