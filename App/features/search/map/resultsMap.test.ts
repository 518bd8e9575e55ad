/*
 * Checks the pure helpers behind the results map: where it opens, what it asks the service for,
 * what a marker says and which markers look selected.
 */
import type { Listing } from 'App/services/records';
import { firstRegion, isActive, mapQuery, markerAmount } from './resultsMap';

/**
 * Holds just the fields that the helpers read, hence the cast. The longitude is fixed, so two of
 * these cars share a point exactly when their latitudes are equal.
 */
const carAt = (latitude?: number, pricing = {}) =>
  ({ location: { latitude, longitude: 101.7 }, pricing: { list: [], ...pricing } }) as unknown as Listing;

test.each([
  ['ID', -6.2, 106.821916],
  ['MY', 3.139, 101.6869],
  [undefined, 3.139, 101.6869],
] as const)('the map opens in the right country: %s', (country, latitude, longitude) => {
  const deltas = { latitudeDelta: 0.5, longitudeDelta: 0.5 };
  expect(firstRegion(country)).toEqual({ latitude, longitude, ...deltas });
});

// The searched place wins over the country's city.
test('the map opens at the place that was searched', () => {
  expect(firstRegion('MY', { lat: 5.4, lng: 100.3 })).toMatchObject({ latitude: 5.4, longitude: 100.3 });
});

// A slashed price of 0 means no reduction, so the base price of 180 counts. With neither price the
// text is empty, not "undefined".
test.each([
  [{ basePrice: 180, slashedPrice: 150 }, '150'],
  [{ basePrice: 180, slashedPrice: 0 }, '180'],
  [{ basePrice: 180 }, '180'],
  [{}, ''],
])('the marker of a car with %j says "%s"', (pricing, amount) => {
  expect(markerAmount(carAt(3.1, pricing))).toBe(amount);
});

test('the map loads all pages of the search, and marks all cars at the selected point', () => {
  expect(mapQuery({ page: 3, lat: 3.1, isInstant: true })).toEqual({ lat: 3.1, isInstant: true });
  expect([carAt(3.1), carAt(3.2)].map((car) => isActive(car, carAt(3.1)))).toEqual([true, false]);
  expect(isActive(carAt(3.1), null)).toBe(false);
});
