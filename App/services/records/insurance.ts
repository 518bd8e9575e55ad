import { flag, id, list, maybe, number, type Of, or, record, type Shape, text } from 'App/base/shape';
import type { Id, Media } from './common';
import type { Address } from './place';

export const InsuranceCoverage = record({
  id,
  name: or(text, ''),
  /** Such as "CP" and "TPFT". */
  refCode: or(text, ''),
  /** "api": priced online by the insurer; anything else is priced on request. */
  type: or(text, ''),
  /** Markdown. */
  keyFeatures: list(text),
});
export type InsuranceCoverage = Of<typeof InsuranceCoverage>;

/** As the insurer writes it: the text "120.50" keeps its last digit. */
const writtenSum: Shape<number | string> = id;

/** One answer given for a chosen add-on. */
export interface AddonValue {
  key: string;
  title: string;
  value: Id;
  addonId: Id;
}

const addon = {
  id,
  name: or(text, ''),
  summary: maybe(text),
  /** "variable", "fixed" or "free". */
  rateType: maybe(text),
  /** The price, when `rateType` is "fixed". */
  amount: maybe(writtenSum),
  /** An add-on whose code is empty is never offered with an online price; one without any code is. */
  refCode: maybe(text),
  isFeatured: maybe(flag),
  meta: maybe(
    record({
      /** The coverages (their `refCode`) with which the add-on can be chosen. */
      coverage: list(text),
      year: list(record({ action: text, lessthan: number })),
      forceSelected: maybe(flag),
      selectable: list(
        record({
          key: text,
          title: or(text, ''),
          rule: maybe(text),
          /** The insurer gets the chosen `value` back as it came: 2 must not become "2". */
          values: list(record({ value: id, title: or(text, '') })),
        }),
      ),
      sumInsured: maybe(
        record({ key: text, title: or(text, ''), placeholder: maybe(text), rule: maybe(text) }),
      ),
    }),
  ),
};

export const InsuranceAddon = record(addon);
/** `additional` holds what the member has answered for the add-on. */
export type InsuranceAddon = Of<typeof InsuranceAddon> & { additional?: AddonValue[] };

export const BenefitHighlight = record({ category: text, name: or(text, ''), summary: or(text, '') });
export type BenefitHighlight = Of<typeof BenefitHighlight>;

export const InsuranceProduct = record({
  id,
  name: or(text, ''),
  /** Markdown. */
  keyFeatures: list(text),
  underwriter: or(record({ name: or(text, ''), addons: list(InsuranceAddon) }), { name: '', addons: [] }),
  coverages: list(InsuranceCoverage),
  benefits: list(BenefitHighlight),
});
export type InsuranceProduct = Of<typeof InsuranceProduct>;

const BoughtAddons = list(record({ addon: record({ name: text }) }));

export const InsuranceInvoice = record({
  netAmount: number,
  lines: list(record({ slug: text, amount: writtenSum })),
});
export type InsuranceInvoice = Of<typeof InsuranceInvoice>;

export const InsuredCar = record({
  regNo: maybe(text),
  vehicleLicenseId: maybe(text),
  brand: maybe(text),
  model: maybe(text),
  variant: maybe(text),
  year: maybe(text),
  /** The engine's size: quotes spell it in the first way, policies in the second. */
  engineCc: maybe(text),
  engineCC: maybe(text),
  engineNo: maybe(text),
  chasisNo: maybe(text),
});
export type InsuredCar = Of<typeof InsuredCar>;

export const InsuranceQuote = record({
  id,
  /** "active" can be bought, "rejected" has a `statusReason`; all others wait for the insurer. */
  status: or(text, ''),
  statusReason: maybe(text),
  searchId: maybe(text),
  expireAt: maybe(text),
  /** Per cent. */
  ncdAmount: maybe(number),
  sumInsured: maybe(number),
  coverage: maybe(InsuranceCoverage),
  product: maybe(InsuranceProduct),
  addons: BoughtAddons,
  invoice: maybe(InsuranceInvoice),
  car: maybe(InsuredCar),
  car_details: maybe(InsuredCar),
  meta: maybe(
    record({
      policyStartAt: maybe(text),
      policyEndAt: maybe(text),
      occupation: maybe(text),
      maritalStatus: maybe(text),
      additionalDetails: maybe(
        record({ displayName: maybe(text), occupation: maybe(text), maritalStatus: maybe(text) }),
      ),
      roadTaxDelivery: maybe(record({ normal: maybe(number), express: maybe(number) })),
    }),
  ),
  external_meta: maybe(record({ person: maybe(record({ name: maybe(text) })) })),
  search: maybe(record({ postCode: maybe(text) })),
  withRoadtax: maybe(flag),
});
export type InsuranceQuote = Of<typeof InsuranceQuote>;

export const BenefitClaim = record({
  status: or(text, ''),
  createdAt: maybe(text),
  /** `code` is the promo that a claimed driver comes as. */
  meta: maybe(record({ code: maybe(text) })),
});
export type BenefitClaim = Of<typeof BenefitClaim>;

export const PolicyBenefit = record({
  id,
  /** What is left of the benefit. */
  balance: or(number, 0),
  unitType: maybe(text),
  /** Missing until the benefit is used up. */
  completedAt: maybe(text),
  benefit: record({ name: or(text, ''), description: maybe(text), category: text }),
  claims: list(BenefitClaim),
});
export type PolicyBenefit = Of<typeof PolicyBenefit>;

export const InsurancePolicy = record({
  id,
  /** "active" is in force. */
  status: or(text, ''),
  startAt: maybe(text),
  endAt: maybe(text),
  sumInsured: maybe(number),
  coverNoteUrl: maybe(text),
  coverage: maybe(InsuranceCoverage),
  product: maybe(InsuranceProduct),
  addons: BoughtAddons,
  car: maybe(InsuredCar),
  invoice: maybe(InsuranceInvoice),
  benefits: list(PolicyBenefit),
});
export type InsurancePolicy = Of<typeof InsurancePolicy>;

export const InsuranceOverview = record({
  quotes: list(InsuranceQuote),
  policies: list(InsurancePolicy),
  benefits: list(BenefitHighlight),
});
export type InsuranceOverview = Of<typeof InsuranceOverview>;

export interface QuoteChange {
  searchId: string;
  additionalCover: InsuranceAddon[];
  additionalDetails: { occupation: string; maritalStatus: string; noOfClaims: string };
}

/** The answer to a request for a quote. The whole quote is read only after the add-ons have been added to it. */
export const NewQuote = record({ quote: maybe(record({ searchId: maybe(text) })), message: maybe(text) });

/** Some requests are refused with the HTTP status 200: then `statusCode` and `error` tell so. */
export const QuoteAnswer = record({
  quote: maybe(InsuranceQuote),
  car: maybe(InsuranceQuote),
  statusCode: maybe(number),
  error: list(text),
  message: maybe(text),
});
export type QuoteAnswer = Of<typeof QuoteAnswer>;

export interface InsurancePaymentRequest {
  paymentMethodId: Id;
  /** The member's `uuid`. */
  uuid: string;
  billingAddress: Address;
  paymentSource: 'app';
}

export const InsurancePayment = record({
  paymentIntentId: id,
  paymentIntentMeta: maybe(record({ checkoutUrl: maybe(text) })),
});
export type InsurancePayment = Of<typeof InsurancePayment>;

export interface InsuranceClaimRequest {
  policyBenefitId: Id;
  /** What is claimed for a replacement car. */
  amount?: number;
  medias?: Media[];
}

export interface InsuranceSurveyAnswers {
  car_age: string;
  car_brand?: string;
  car_model: string;
  current_insurance?: string;
  current_insurance_expiry?: string;
  current_ncd: string;
  benefits: string;
  ic_number?: string;
  other_benefits?: string;
}
