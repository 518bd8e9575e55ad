/*
 * Checks the rules behind the damage and mileage steps as plain functions, without rendering
 * anything.
 */
import { CAR_PARTS, toggled, unprovenSides } from '../carParts';
import { isBelow, mileageFault } from './InspectionMileageStep';

/**
 * The cast hides a slug that isn't found: the result would be undefined, and the test would fail
 * later on.
 */
const part = (slug: string) => CAR_PARTS.find((row) => row.slug === slug) as (typeof CAR_PARTS)[number];

test('parts that share a name are marked one by one, and each side wants a photo', () => {
  const [front, rear] = [part('front-bumper'), part('rear-bumper')];
  const both = toggled(toggled([], rear), front);
  expect(both).toEqual([rear, front]);
  // A copy of the part is passed on purpose: it is another object with the same slug, and still
  // has to unmark the first.
  expect(toggled(both, { ...front })).toEqual([rear]);
  // The front has one photo and the back none, so of the two marked sides just `back` is left.
  const photos: Record<string, number> = { front: 1 };
  expect([...unprovenSides(both, (side) => photos[side] ?? 0)]).toEqual(['back']);
});

// A leading zero and a negative number pass; separators and exponents don't. 999999 is the highest
// value allowed.
test.each([
  ['999999', null],
  ['012345', null],
  ['-1', null],
  ['1000000', 'mileage_is_too_high'],
  ['12,400', 'mileage_is_no_number'],
  ['41.700', 'mileage_is_no_number'],
  ['1e5', 'mileage_is_no_number'],
  [' ', 'mileage_is_required'],
])('a mileage typed as "%s"', (typed, fault) => expect(mileageFault(typed)).toBe(fault));

// The bound is strict: a mileage equal to that of the pick-up gives no warning.
test.each([
  ['45209', true],
  ['45210', false],
  // Wrong in itself, which is said already.
  ['45.209', false],
  ['', false],
])('the guest is warned of a mileage of "%s" after a pick-up at 45210: %s', (typed, below) =>
  expect(isBelow(typed, 45_210)).toBe(below),
);
