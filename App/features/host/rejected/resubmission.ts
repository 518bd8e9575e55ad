/*
 * Works out what a host still owes for the rejected parts of a listing, and turns what they gave
 * into the payload. `PAPERS` ties the slugs of rejected papers to the names of the file lists,
 * which the form and the payload share. The checks should pass first: `mendedListing` isn't told
 * what was rejected and silently leaves out what is empty or incomplete.
 */
import type { TextKey } from 'App/base/translations/en';
import { amountOf, type InsuranceType, LEAST_INSURED } from 'App/domain/car/insurance';
import { hasEnoughPhotos } from 'App/domain/car/PhotoUploads';
import type { CountryCode, ListingPayload, Media } from 'App/services/records';

/** The parts that a host can mend, as the operator's check names them. */
export const PAPERS = {
  'car-grant': 'carGrant',
  'road-tax': 'roadTax',
  'registration-number-certificate': 'registrationNumberCertificate',
  'ownership-book': 'ownershipBook',
} as const;

/**
 * Taken from `PAPERS`, so a new paper also demands its list in `NOTHING_MENDED`.
 */
type Paper = (typeof PAPERS)[keyof typeof PAPERS];

export type Files = Record<Paper | 'exterior' | 'interior' | 'insurance', Media[]>;

export interface Mended {
  files: Files;
  registrationNo: string;
  insuranceType: InsuranceType | null;
  /** As it was typed. */
  insuredAmount: string;
}

export const NOTHING_MENDED: Mended = {
  files: {
    carGrant: [],
    roadTax: [],
    registrationNumberCertificate: [],
    ownershipBook: [],
    exterior: [],
    interior: [],
    insurance: [],
  },
  registrationNo: '',
  insuranceType: null,
  insuredAmount: '',
};

/**
 * `in` would accept inherited names such as 'toString' as well; `Object.hasOwn` looks at the
 * table's own slugs.
 */
const isPaper = (slug: string): slug is keyof typeof PAPERS => Object.hasOwn(PAPERS, slug);

const MISSING_PAPER = {
  carGrant: 'upload_car_grant',
  roadTax: 'upload_road_tax',
  registrationNumberCertificate: 'upload_registration_certificate',
  ownershipBook: 'upload_ownership_book',
} as const satisfies Record<string, TextKey>;

type Errors = Partial<Record<string, TextKey>>;

/**
 * Gives one error at a time: document, amount, type, and last the least sum, which is checked for
 * 'ID' alone. With document and type in place, 149999999 is too low there and 150000000 passes.
 */
function insuranceError({ files, insuranceType, insuredAmount }: Mended, country: CountryCode): Errors {
  const amount = amountOf(insuredAmount, country);
  if (files.insurance.length === 0) return { insurance: 'upload_insurance_document' };
  if (amount === null) return { insuredAmount: 'insured_amount_required' };
  if (!insuranceType) return { insuranceType: 'select_insurance_type' };
  if (country === 'ID' && amount < LEAST_INSURED.ID) return { insuredAmount: 'insured_amount_too_low_id' };
  return {};
}

/** What is still missing in the parts that were turned down, by part. */
export function errorsOf(slugs: readonly string[], mended: Mended, country: CountryCode): Errors {
  const errors = slugs.map((slug): Errors => {
    if (isPaper(slug))
      return mended.files[PAPERS[slug]].length > 0 ? {} : { [slug]: MISSING_PAPER[PAPERS[slug]] };
    if (slug === 'listing-media')
      return hasEnoughPhotos(mended.files) ? {} : { [slug]: 'upload_three_photos' };
    if (slug === 'registration-no')
      return mended.registrationNo.trim() ? {} : { registrationNo: 'registration_no_required' };
    // A slug unknown here asks for nothing, so it can't hold back a form that has no section for
    // it.
    return slug === 'listing-insurance' ? insuranceError(mended, country) : {};
  });
  // The parts use different keys, so merging them loses no error. Without any slugs the result is
  // an empty object.
  return Object.assign({}, ...errors);
}

/** Only what the host has entered: all other parts of the listing stay. */
export function mendedListing(
  { files, registrationNo, insuranceType, insuredAmount }: Mended,
  country: CountryCode,
): ListingPayload {
  // The lists left in `papers` go out under their own names; the other three need a new name or a
  // place inside `listingInsurance`.
  const { exterior, interior, insurance, ...papers } = files;
  const lists = Object.entries({ ...papers, exteriorMedia: exterior, interiorMedia: interior });
  const amount = amountOf(insuredAmount, country);
  // Spreading a falsy value adds no key, which keeps untouched parts out of the payload. Insurance
  // goes as a whole or not at all: it needs a document, a type and a readable amount.
  return {
    ...Object.fromEntries(lists.filter(([, list]) => list.length > 0)),
    ...(registrationNo && { registrationNo }),
    ...(insurance.length > 0 &&
      insuranceType &&
      amount !== null && {
        listingInsurance: { media: insurance, type: insuranceType.slug, insuredAmount: String(amount) },
      }),
    isProcessing: true,
  };
}
