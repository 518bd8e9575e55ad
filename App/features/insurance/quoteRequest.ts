/*
 * Turns the answers of the additional-info form into what the insurer is sent. The choices are
 * built from fixed rows and a translator, the form keeps the chosen ones or null, and `isWhole`
 * narrows it to a form without gaps. Only such a form is accepted by `quoteRequest`, which joins
 * it with the car search and the earlier steps, and by `additionalDetails`.
 */
import type { TextKey } from 'App/base/translations/en';
import type { Translate } from 'App/base/translations/Translator';
import type { QuoteChange } from 'App/services/records/insurance';
import type { QuoteRequest, VehicleSearch } from 'App/services/records/insuranceVehicles';
import type { AdditionalInfoParams } from './params';

/** `name` is shown, and `sent` is what the insurer knows it by. */
export interface Choice {
  name: string;
  /**
   * Does not change with the language, unlike `name`, so compare and look up choices by this.
   */
  sent: string;
  /** The insurer wants some answers twice: as a word and as a code. */
  code?: string;
}

export type Variant = VehicleSearch['avVariantList']['VariantGrp'][number] & { name: string };
export type Nvic = VehicleSearch['vehicleData']['nvicList'][number] & { name: string };

export interface InfoForm {
  occupation: Choice | null;
  maritalStatus: Choice | null;
  gender: Choice | null;
  av: Variant | null;
  nvic: Nvic | null;
  noOfClaims: Choice | null;
}

export type WholeInfo = { [Field in keyof InfoForm]: NonNullable<InfoForm[Field]> };

/**
 * Answers are objects, so a choice whose `sent` is '0' still counts as given. Fields that are
 * absent are not noticed: all six have to be there, as null until they are answered.
 */
export const isWhole = (form: InfoForm): form is WholeInfo => Object.values(form).every(Boolean);

/**
 * The rows are fixed when the module loads, but the names are translated at each call, so they
 * follow the language of the `t` that is passed.
 */
const choices =
  (rows: readonly (readonly [key: TextKey, sent: string, code?: string])[]) =>
  (t: Translate): Choice[] =>
    rows.map(([key, sent, code]) => ({ name: t(key), sent, code }));

export const occupations = choices([
  ['insurance_job_home', 'Homemakers'],
  ['insurance_job_office', 'Office Worker'],
  ['insurance_job_professional', 'Other Professionals (Eg. Doctor, Accountant)'],
  ['insurance_others', 'Others'],
  ['insurance_job_driver', 'Professional Driver'],
  ['insurance_job_retired', 'Retired Personnel'],
  ['insurance_job_sales', 'Sales / Service Personnel (Not in Office)'],
  ['insurance_job_student', 'Students'],
  ['insurance_job_none', 'Unemployed'],
  ['insurance_job_uniform', 'Uniformed Personnel'],
]);
/**
 * The code goes into `quoteRequest` and the word into `additionalDetails`: for a married person
 * '1' and 'Married'.
 */
export const maritalStatuses = choices([
  ['insurance_single', 'Single', '0'],
  ['insurance_married', 'Married', '1'],
]);
export const genders = choices([
  ['insurance_male', 'Male'],
  ['insurance_female', 'Female'],
]);
/**
 * The counts are strings, and `sayChoice` compares strictly, so a number 2 would not find its row.
 */
export const claimCounts = choices([
  ['insurance_claims_0', '0'],
  ['insurance_claims_1', '1'],
  ['insurance_claims_2', '2'],
  ['insurance_claims_more', '3'],
]);

/** An answer as the insurer keeps it, in the member's language. */
export const sayChoice = (rows: readonly Choice[], sent: string | undefined) =>
  rows.find((row) => row.sent === sent)?.name ?? sent;

const DAY = 86_400_000;

/**
 * Rounds to the nearest day: 35 hours ahead gives 1 and 37 hours gives 2, while a date three days
 * ago gives -3.
 */
function daysUntil(date: string | number | undefined): number | undefined {
  const days = Math.round((Date.parse(String(date)) - Date.now()) / DAY);
  // A missing or unreadable date parses to NaN, which JSON would write as null; undefined leaves
  // the field out.
  return Number.isNaN(days) ? undefined : days;
}

type Draft = Pick<AdditionalInfoParams, 'search' | 'selectedProduct' | 'selectedCoverage' | 'personalInfo'>;

/**
 * The chosen variant is sent twice, as `avCode` and as the variant of the car. The occupation is
 * not part of this request and travels in `additionalDetails`.
 */
export function quoteRequest(draft: Draft, info: WholeInfo): QuoteRequest {
  const { search, selectedProduct, selectedCoverage, personalInfo } = draft;
  const { vehicleData: car } = search;
  return {
    avCode: info.av.AvCode,
    productId: selectedProduct.id,
    coverageId: selectedCoverage.id,
    nvicCode: info.nvic.nvic,
    noOfClaims: info.noOfClaims.sent,
    searchId: search.search_id,
    car: {
      regNo: car.vehicleLicenseId,
      year: car.yearOfManufacture,
      brand: car.vehicleMake,
      model: car.vehicleModel,
      variant: info.av.AvCode,
      chasisNo: car.vehicleChassis,
      engineCC: car.vehicleEngineCC,
      engineNo: car.vehicleEngine,
      seat: car.seatingCapacity,
      insurance: { coverage: car.coverType, insurer: car.currInsurer },
      owner: { icNo: personalInfo.identityNumber },
    },
    currentNcd: {
      currentPolicyDaysLeft: daysUntil(car.prevPolExpiryDate),
      currentPolicyStart: car.polEffectiveDate,
      currentPolicyEnd: car.polExpiryDate,
      currentNcdPercentage: car.currNcdPercentage,
      currentNcdEffective: car.currNcdEffDate,
      nextNcdPercentage: car.ncdPercentage,
      nextNcdEffective: car.nextNcdEffDate,
    },
    person: {
      gender: info.gender.sent,
      dob: personalInfo.dob,
      name: personalInfo.name,
      maritalStatus: info.maritalStatus.code ?? '',
    },
  };
}

/**
 * Sends the words, not the codes. The number of claims also goes out with `quoteRequest`, from the
 * same answer.
 */
export const additionalDetails = (info: WholeInfo): QuoteChange['additionalDetails'] => ({
  occupation: info.occupation.sent,
  maritalStatus: info.maritalStatus.sent,
  noOfClaims: info.noOfClaims.sent,
});
