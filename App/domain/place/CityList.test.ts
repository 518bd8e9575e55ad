/*
 * Pins the wording of `carCount` on both sides of 200.
 */
import { carCount } from './CityList';

test.each([
  [0, '0 cars'],
  [199, '199 cars'],
  [200, '200+'],
  [1250, '1200+'],
])('the list says %i cars as "%s"', (count, text) => {
  expect(carCount(count, 'cars')).toBe(text);
});
