/*
 * Checks how `splitFeatures` sorts features into main and other ones, drops the mileage and keeps
 * one of each slug.
 */
import { splitFeatures } from './CarFeatures';

/**
 * The name defaults to the slug; only the case with a repeated slug needs two names, to tell which
 * entry was kept.
 */
const feature = (featureType: string, slug: string, name = slug) => ({ featureType, slug, name });

test.each([
  [
    'main types in their order',
    [feature('fuel', 'fuel-d'), feature('seating', 'seat-4')],
    ['fuel-d', 'seat-4'],
    [],
  ],
  ['no mileage', [feature('drive', 'dr-2w'), feature('mileage', 'mileage-0-50')], ['dr-2w'], []],
  [
    'the first of a repeated one',
    [feature('card', 'card-tng', 'TNG'), feature('drive', 'dr-4w'), feature('card', 'card-tng', 'again')],
    ['dr-4w'],
    ['TNG'],
  ],
])('the features of a car come with %s', (_, features, main, others) => {
  const split = splitFeatures(features);
  expect(split.main.map(({ name }) => name)).toEqual(main);
  expect(split.others.map(({ name }) => name)).toEqual(others);
});
