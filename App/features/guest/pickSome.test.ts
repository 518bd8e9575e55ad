/*
 * With 0.999 the index is the last one at each draw: 4, 3, 2, 1 for five items, which tests the
 * upper edge.
 */
import { pickSome } from './pickSome';

test.each([0, 0.5, 0.999])('picks different items, whatever chance says (%p)', (chance) => {
  const items = [1, 2, 3, 4, 5];
  const picked = pickSome(items, 4, () => chance);
  expect(new Set(picked).size).toBe(4);
  expect(items).toEqual([1, 2, 3, 4, 5]);
});

test('picks no more than there are', () => {
  expect(pickSome(['a', 'b'], 4).sort()).toEqual(['a', 'b']);
});
