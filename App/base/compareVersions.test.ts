import { compare } from './compareVersions';

test.each([
  ['2.8.0', '2.7.9', 1],
  ['2.7.9', '2.7.9', 0],
  ['2.10.0', '2.9.5', 1],
  ['2.9.5', '2.10.0', -1],
  ['2.7', '2.7.0', 0],
  ['2.7.0.1', '2.7', 1],
  ['2.8.0-beta.2', '2.7.0', 1],
  ['3.x', '2.7.0', 0],
  [undefined, '2.7.0', 0],
])('%s against %s is %i', (first, second, order) => {
  expect(compare(first, second)).toBe(order);
  expect(compare(first, second, '>')).toBe(order === 1);
});
