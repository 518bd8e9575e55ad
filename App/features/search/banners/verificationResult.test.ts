/*
 * Checks that only pushes of the right type with a final status give a result; a missing status,
 * another type or no data gives null.
 */
import { verificationResult } from './verificationResult';

test.each([
  [{ type: 'ml-type-b', status: 'approved' }, 'approved'],
  [{ type: 'ml-type-b', status: 'rejected' }, 'rejected'],
  [{ type: 'ml-type-b', status: 'pending' }, null],
  [{ type: 'ml-type-b' }, null],
  [{ type: 'booking', status: 'rejected' }, null],
  [undefined, null],
])('a push with %j shows the result %s', (additionalData, result) => {
  expect(verificationResult({ additionalData })).toBe(result);
});
