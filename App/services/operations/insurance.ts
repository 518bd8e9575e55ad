/*
 * Covers an insurance from product list and vehicle lookup over quote and payment to policy and
 * claim, all through the `insurance` client. A quote's id leads from `getQuote` to
 * `insuranceMakePayment`, after which the payment is followed by an id of its own. Nothing is kept
 * between calls, so callers carry these ids along.
 */
import { either, id, mainList, record, text } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import { type Id, inData } from '../records';
import {
  type InsuranceClaimRequest,
  InsuranceOverview,
  InsurancePayment,
  type InsurancePaymentRequest,
  InsurancePolicy,
  InsuranceProduct,
  InsuranceQuote,
  type InsuranceSurveyAnswers,
  NewQuote,
  PolicyBenefit,
  QuoteAnswer,
  type QuoteChange,
} from '../records/insurance';
import { type QuoteRequest, type VehicleLookupRequest, VehicleSearch } from '../records/insuranceVehicles';

export const insuranceOperations = ({ insurance }: Clients) => ({
  insuranceExplore: () => insurance.get(InsuranceOverview, 'explore'),
  getInsuranceProducts: () => insurance.get(inData(mainList(InsuranceProduct)), 'products'),
  /** `data` is an enciphered `VehicleSearch`. Some answers are the plain one. */
  vehicleCheck: (lookup: VehicleLookupRequest) =>
    insurance.post(either(inData(text), VehicleSearch), 'explore/getVehicleInfo', lookup),
  requestQuoteAllianz: (request: QuoteRequest) => insurance.post(NewQuote, 'quotes/allianz', request),
  // The path names no quote, so `change` itself has to tell which one is meant.
  updateQuote: (change: QuoteChange) => insurance.put(QuoteAnswer, 'quotes', change),
  getQuote: (id: Id) => insurance.get(InsuranceQuote, path`quotes/${id}`),
  // The quote's id fills the path and stays out of the body, which is just `payment`.
  insuranceMakePayment: (quoteId: Id, payment: InsurancePaymentRequest) =>
    insurance.post(InsurancePayment, path`quotes/${quoteId}/pay`, payment),
  // Expects the payment intent's id although the path starts with quotes. Both ids have the type
  // `Id`, so the compiler does not notice if a quote's id is passed.
  insuranceCheckPayment: (paymentIntentId: Id) =>
    insurance.get(record({ status: text }), path`quotes/${paymentIntentId}/payment-check`),
  getInsurancePolicy: (id: Id) => insurance.get(InsurancePolicy, path`policies/${id}`),
  getInsuranceBenefitDetails: (id: Id) => insurance.get(PolicyBenefit, path`policies/benefit/${id}`),
  insuranceClaim: (claim: InsuranceClaimRequest) => insurance.post(unread, 'policies/claim', claim),
  // The shape asks for nothing but the `id` of the answer.
  postInsuranceSurvey: (answers: InsuranceSurveyAnswers) =>
    insurance.post(record({ id }), 'insurance-survey/insurance', answers),
});
