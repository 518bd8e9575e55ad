/*
 * Checks with fixed random numbers that pickSome takes no item twice, leaves its input unchanged
 * and stops at a short list.
 */
import { pickSome } from './guestTestimonials';

test.each([0, 0.5, 0.999])('no item is picked twice when the random number is %p', (chance) => {
  const items = [1, 2, 3, 4, 5];
  const picked = pickSome(items, 4, () => chance);
  expect(new Set(picked).size).toBe(4);
  expect(items).toEqual([1, 2, 3, 4, 5]);
});

test('a short list gives all its items', () => {
  expect(pickSome(['a', 'b'], 4).sort()).toEqual(['a', 'b']);
});
