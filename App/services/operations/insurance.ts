import { type Clients, path } from '../clients';
import type { Media } from '../records';
import type {
  InsuranceOverview,
  InsurancePayment,
  InsurancePolicy,
  InsuranceProduct,
  InsuranceQuote,
  InsuranceRefusal,
  PolicyBenefit,
  QuoteAnswer,
  VehicleLookupRequest,
} from '../records/insurance';

type Id = string | number;

interface Claim {
  policyBenefitId: Id;
  amount?: number;
  medias?: Media[];
}

export const insuranceOperations = ({ insurance }: Clients) => ({
  insuranceExplore: () => insurance.get<InsuranceOverview>('explore'),
  getInsuranceProducts: () => insurance.get<{ data: InsuranceProduct[] }>('products'),
  /** `data` is enciphered. */
  vehicleCheck: (lookup: VehicleLookupRequest) =>
    insurance.post<{ data: string }, InsuranceRefusal>('explore/getVehicleInfo', lookup),
  requestQuoteAllianz: (request: object) =>
    insurance.post<QuoteAnswer, InsuranceRefusal>('quotes/allianz', request),
  updateQuote: (change: { searchId: string; additionalCover: object[]; additionalDetails: object }) =>
    insurance.put<QuoteAnswer, InsuranceRefusal>('quotes', change),
  getQuote: (id: Id) => insurance.get<InsuranceQuote>(path`quotes/${id}`),
  insuranceMakePayment: (quoteId: Id, payment: object) =>
    insurance.post<InsurancePayment>(path`quotes/${quoteId}/pay`, payment),
  insuranceCheckPayment: (paymentIntentId: Id) =>
    insurance.get<{ status: string }>(path`quotes/${paymentIntentId}/payment-check`),
  getInsurancePolicy: (id: Id) => insurance.get<InsurancePolicy>(path`policies/${id}`),
  getInsuranceBenefitDetails: (id: Id) => insurance.get<PolicyBenefit>(path`policies/benefit/${id}`),
  insuranceClaim: (claim: Claim) => insurance.post('policies/claim', claim),
  postInsuranceSurvey: (answers: object) => insurance.post<{ id: Id }>('insurance-survey/insurance', answers),
});
