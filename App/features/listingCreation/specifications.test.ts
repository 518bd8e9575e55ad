/*
 * Checks how a listing becomes form values and how form values go back into it, using one small
 * set of settings for all tests.
 */
import type { AppSettings, Feature, ListingPayload } from 'App/services/records';
import { listingWith, specificationOptions, specificationsOf, withOptional } from './specifications';

/**
 * Has no `transKey`, so the option's name is the slug itself.
 */
const feature = (featureType: string, slug: string): Feature => ({ featureType, slug, name: slug });

const settings: Partial<AppSettings> = {
  brands: ['perodua', 'proton', 'honda'].map((slug, id) => ({ id, slug, name: slug })),
  features: [
    ...[feature('transmission', 'trans-auto'), feature('transmission', 'trans-manual')],
    ...[feature('drive', 'dr-2w'), feature('seating', 'seat-4'), feature('fuel', 'fuel-p95')],
    ...[feature('mileage', 'mileage-0-50'), feature('car-type', 'sedan'), feature('car-type', 'suv')],
  ],
};
/**
 * The year is passed in, so the choices are 2026 down to 2017 whatever the clock says.
 */
const options = specificationOptions(settings, (key) => key, 2026);

test('the brand of a listing is found again, whether it was entered on this phone or read from the back end', () => {
  const model = { name: 'City', type: 'suv', year: 2022 };
  for (const brand of ['honda', { name: 'Honda', slug: 'honda' }, { name: 'honda' }]) {
    const form = specificationsOf(options, { model: { ...model, brand } as ListingPayload['model'] });
    expect(form).toMatchObject({
      brand: { slug: 'honda' },
      type: { slug: 'suv' },
      year: { name: '2022' },
      model: 'City',
    });
  }
});

test('another gear replaces the one before, and other features stay', () => {
  const listing = { features: ['card-tng', 'trans-auto', 'dr-2w'] };
  const form = specificationsOf(options, listing);
  const changed = { ...form, transmission: options.transmission[1] };
  const { features } = listingWith(changed, options, listing);
  // "card-tng" is in no group and stays in front. The rest follows in the order of the groups,
  // with "seat-4", "mileage-0-50" and "fuel-p95" filled in as first choices.
  expect(features).toEqual(['card-tng', 'dr-2w', 'seat-4', 'trans-manual', 'mileage-0-50', 'fuel-p95']);
});

test('a child seat that is taken away goes, and the gear that was chosen meanwhile stays', () => {
  const features = ['trans-manual', 'child-seat'];
  // "trans-auto" is not optional, so it is ignored among the chosen ones.
  expect(withOptional(['trans-auto', 'pet-fr'], features)).toEqual(['trans-manual', 'pet-fr']);
});

test('a new listing is a car of 2020, and one that lost its year is of 2018', () => {
  // No `model` at all gives 2020; a `model` without `year` gives 2018.
  expect(specificationsOf(options, {}).year.name).toBe('2020');
  expect(specificationsOf(options, { model: { name: 'City', brand: { name: 'Honda' } } }).year.name).toBe(
    '2018',
  );
});
