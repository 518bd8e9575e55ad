import type { ErrorBody } from './index';

type Id = string | number;
/** Amounts come as numbers or as texts that hold one. */
type Amount = string | number;

export interface InsuranceCoverage {
  id: Id;
  name: string;
  refCode: string;
  /** "api": priced online by the insurer; anything else is priced on request. */
  type: string;
  keyFeatures?: string[];
}

/** One answer given for a chosen add-on. */
export interface AddonValue {
  key: string;
  title: string;
  value: string;
  addonId: Id;
}

export interface InsuranceAddon {
  id: Id;
  name: string;
  summary?: string;
  rateType: 'variable' | 'fixed' | 'free' | string;
  amount?: Amount;
  refCode?: string;
  isFeatured?: boolean;
  meta?: {
    coverage?: string[];
    year?: { action: string; lessthan: number }[];
    forceSelected?: boolean;
    selectable?: {
      key: string;
      title: string;
      rule?: string;
      values: { value: string; title: string }[];
    }[];
    sumInsured?: { key: string; title: string; placeholder?: string; rule?: string };
  };
  additional?: AddonValue[];
}

export interface BenefitHighlight {
  category: string;
  name: string;
  summary: string;
}

export interface InsuranceProduct {
  id: Id;
  name: string;
  keyFeatures: string[];
  underwriter: { name: string; addons?: InsuranceAddon[] };
  coverages: InsuranceCoverage[];
  benefits?: BenefitHighlight[];
}

export interface InsuranceInvoice {
  netAmount: Amount;
  lines: { slug: string; amount: Amount }[];
}

export interface InsuredCar {
  regNo?: string;
  vehicleLicenseId?: string;
  brand?: string;
  model?: string;
  variant?: string;
  year?: Amount;
  engineCc?: Amount;
  engineCC?: Amount;
  engineNo?: string;
  chasisNo?: string;
}

export interface InsuranceQuote {
  id: Id;
  status: 'active' | 'rejected' | string;
  statusReason?: string | null;
  searchId: string;
  expireAt?: string;
  ncdAmount?: Amount;
  sumInsured?: Amount;
  coverage?: InsuranceCoverage;
  product?: InsuranceProduct;
  addons?: { addon: { name: string } }[];
  invoice?: InsuranceInvoice;
  car?: InsuredCar;
  car_details?: InsuredCar;
  meta?: {
    policyStartAt?: string;
    policyEndAt?: string;
    occupation?: string;
    maritalStatus?: string;
    additionalDetails?: { displayName?: string; occupation?: string; maritalStatus?: string };
    roadTaxDelivery?: { normal: Amount; express: Amount };
  };
  external_meta?: { person?: { name?: string } };
  search?: { postCode?: string };
  withRoadtax?: boolean;
}

export interface BenefitClaim {
  status: string;
  createdAt: string;
  meta?: { code?: string };
}

export interface PolicyBenefit {
  id: Id;
  balance: number;
  unitType?: string;
  completedAt?: string | null;
  benefit: { name: string; description?: string; category: string };
  claims?: BenefitClaim[];
}

export interface InsurancePolicy {
  id: Id;
  status: 'active' | 'rejected' | string;
  startAt: string;
  endAt: string;
  sumInsured: Amount;
  coverNoteUrl?: string | null;
  coverage?: InsuranceCoverage;
  product?: InsuranceProduct;
  car?: InsuredCar;
  invoice?: InsuranceInvoice;
  benefits: PolicyBenefit[];
}

export interface InsuranceOverview {
  quotes: InsuranceQuote[];
  policies: InsurancePolicy[];
  benefits: BenefitHighlight[];
}

export interface VehicleLookupRequest {
  vehicleLicenseId: string;
  identityNumber: string;
  postalCode: string;
  isReconditioned: boolean;
  identityType: 'NRIC';
  utmSource: 'app';
}

/** The service answers some refusals with status 200; `statusCode` and `error` then tell. */
export interface QuoteAnswer {
  quote?: InsuranceQuote;
  car?: InsuranceQuote;
  statusCode?: number;
  error?: string[];
  message?: string;
}

export interface InsuranceRefusal extends ErrorBody {
  error?: string[];
  statusCode?: number;
}

export interface InsurancePayment {
  paymentIntentId: Id;
  paymentIntentMeta?: { checkoutUrl?: string };
}
