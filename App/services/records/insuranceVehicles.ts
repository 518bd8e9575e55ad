/*
 * Describes a car lookup on both sides: the request with the owner's identity, the answer with the
 * registered car and its variants, and the quote request that such an answer can feed. Values
 * typed as text or number are kept in the form they arrived in, so a year sent as 2019 stays a
 * number and "2019" stays a text. The types here only describe data; the lookup and the
 * deciphering happen elsewhere.
 */
import { id, list, maybe, type Of, or, record, text } from 'App/base/shape';
import type { Id } from './common';

export interface VehicleLookupRequest {
  vehicleLicenseId: string;
  identityNumber: string;
  postalCode: string;
  isReconditioned: boolean;
  identityType: 'NRIC';
  utmSource: 'app';
}

/** May be a text or a number, and goes to the insurer as it came. */
const asItCame = maybe(id);

/** The registered car and its present cover. */
export const VehicleData = record({
  vehicleLicenseId: asItCame,
  vehicleMake: asItCame,
  yearOfManufacture: asItCame,
  vehicleModel: asItCame,
  vehicleEngineCC: asItCame,
  vehicleEngine: asItCame,
  vehicleChassis: asItCame,
  seatingCapacity: asItCame,
  coverType: asItCame,
  currInsurer: asItCame,
  prevPolExpiryDate: asItCame,
  polEffectiveDate: asItCame,
  polExpiryDate: asItCame,
  currNcdPercentage: asItCame,
  currNcdEffDate: asItCame,
  ncdPercentage: asItCame,
  nextNcdEffDate: asItCame,
  nvicList: list(record({ nvic: text, vehicleVariant: or(text, ''), vehicleMarketValue: asItCame })),
});
export type VehicleData = Of<typeof VehicleData>;

/** What the lookup finds, once it is deciphered. */
export const VehicleSearch = record({
  search_id: text,
  vehicleData: VehicleData,
  avVariantList: or(
    record({
      VariantGrp: list(
        record({
          Variant: or(text, ''),
          AvCode: text,
          SumInsured: asItCame,
          VehicleEngineCC: asItCame,
          MakeYear: asItCame,
        }),
      ),
    }),
    { VariantGrp: [] },
  ),
});
export type VehicleSearch = Of<typeof VehicleSearch>;

/**
 * Wide enough for a looked-up value that is a text, a number or absent, so it can be passed on
 * without converting it or inventing a default.
 */
type Lookup = string | number | null | undefined;

export interface QuoteRequest {
  avCode: string;
  productId: Id;
  coverageId: Id;
  nvicCode: string;
  noOfClaims: string;
  searchId: string;
  /**
   * The keys are all required even though their values may be undefined: leaving one out is a type
   * error, while an explicit undefined is accepted.
   */
  car: Record<
    'regNo' | 'year' | 'brand' | 'model' | 'variant' | 'chasisNo' | 'engineCC' | 'engineNo',
    Lookup
  > & {
    seat: Lookup;
    insurance: { coverage: Lookup; insurer: Lookup };
    owner: { icNo: string };
  };
  currentNcd: {
    /** Missing when the register names no day. */
    currentPolicyDaysLeft?: number;
    currentPolicyStart: Lookup;
    currentPolicyEnd: Lookup;
    currentNcdPercentage: Lookup;
    currentNcdEffective: Lookup;
    nextNcdPercentage: Lookup;
    nextNcdEffective: Lookup;
  };
  person: { gender: string; dob: string; name: string; maritalStatus: string };
}
