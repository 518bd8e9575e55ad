import type { TextKey } from 'App/base/translations/en';
import type { Address, Id } from 'App/services/records';
import type {
  InsuranceAddon,
  InsuranceCoverage,
  InsuranceProduct,
  InsuranceQuote,
} from 'App/services/records/insurance';
import type { VehicleSearch } from 'App/services/records/insuranceVehicles';

export interface CarOwner {
  name: string;
  /** "YYYY-MM-DD" */
  dob: string;
  identityNumber: string;
}

export interface RoadTax {
  roadTax: boolean;
  /** Where the new disc is sent. */
  deliveryAddress?: Address;
}

/** What the steps to a quote hand on, one to the next. Nothing else keeps it. */
export interface InsuranceQuoteDraft {
  identityNumber: string;
  search: VehicleSearch;
  person: CarOwner;
  /** The same record as `person`. Pages after the choice of the product call it so. */
  personalInfo: CarOwner;
  selectedProduct: InsuranceProduct;
  selectedCoverage: InsuranceCoverage;
  selectedAddons: InsuranceAddon[];
  quote: InsuranceQuote;
}

type Draft<Part extends keyof InsuranceQuoteDraft> = Pick<InsuranceQuoteDraft, Part>;

export type CarParams = Draft<'identityNumber' | 'search'>;
export type ProductParams = Draft<'search' | 'person'>;
export type CoverageParams = Draft<'search' | 'personalInfo' | 'selectedProduct'>;
export type AddonParams = CoverageParams & Draft<'selectedCoverage'>;
export type AdditionalInfoParams = AddonParams & Draft<'selectedAddons'>;
export type OverviewParams = Draft<'selectedProduct' | 'selectedCoverage'> & {
  /** Missing after the road tax, where no quote has been asked for. */
  quote?: { id: Id };
  /** Missing when the member opens a quote of an earlier day. */
  selectedAddons?: InsuranceAddon[];
  selectedRoadTax?: RoadTax;
};
export type RoadTaxParams = Draft<'selectedProduct' | 'selectedCoverage' | 'selectedAddons'>;
export type CheckoutParams = Draft<'quote'>;

export interface DocumentParams {
  type: 'url' | 'pdf';
  title: TextKey;
  url: string;
}
