/*
 * Checks `errorsOf` and `mendedListing` on plain values, without drawing the screen. `mended`
 * builds a set of answers that passes for all of `REJECTED` in 'ID', and the cases change one
 * field of it at a time.
 */
import type { Media } from 'App/services/records';
import { errorsOf, type Mended, mendedListing, NOTHING_MENDED } from './resubmission';

const files = (count: number): Media[] =>
  Array.from({ length: count }, (_, id) => ({ id: String(id), url: `/${id}` }));
const REJECTED = ['road-tax', 'listing-media', 'listing-insurance'];
const insuranceType = { slug: 'comprehensive', text: 'Comprehensive' };

/**
 * The merge is shallow: a `files` given in `more` would replace all the lists, not just one.
 */
const mended = (more: Partial<Mended> = {}): Mended => ({
  ...NOTHING_MENDED,
  insuranceType,
  insuredAmount: 'Rp150.000.000',
  files: {
    ...NOTHING_MENDED.files,
    roadTax: files(1),
    exterior: files(3),
    interior: files(3),
    insurance: files(1),
  },
  ...more,
});

test('every part that was turned down says what is missing, the insurance one thing at a time', () => {
  expect(errorsOf(REJECTED, NOTHING_MENDED, 'ID')).toEqual({
    'road-tax': 'upload_road_tax',
    'listing-media': 'upload_three_photos',
    insurance: 'upload_insurance_document',
  });
  // One less than the 150000000 that passes in the next test, so the limit itself is still
  // allowed.
  expect(errorsOf(REJECTED, mended({ insuredAmount: '149999999' }), 'ID')).toEqual({
    insuredAmount: 'insured_amount_too_low_id',
  });
  expect(errorsOf(['registration-no'], mended({ registrationNo: '  ' }), 'MY')).toHaveProperty(
    'registrationNo',
  );
});

test('only the mended parts are sent, with the amount as a plain number', () => {
  expect(errorsOf(REJECTED, mended(), 'ID')).toEqual({});
  expect(mendedListing(mended(), 'ID')).toEqual({
    roadTax: files(1),
    exteriorMedia: files(3),
    interiorMedia: files(3),
    isProcessing: true,
    listingInsurance: { media: files(1), type: 'comprehensive', insuredAmount: '150000000' },
  });
  // In 'MY' the comma groups thousands and the dot starts the decimals; in 'ID' the dots of
  // 'Rp150.000.000' do the grouping.
  expect(mendedListing(mended({ insuredAmount: '100,000.50' }), 'MY')).toMatchObject({
    listingInsurance: { insuredAmount: '100000.5' },
  });
});
