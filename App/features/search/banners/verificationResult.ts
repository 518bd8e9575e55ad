import { readAs, record, word } from 'App/base/shape';
import { sharedValue } from 'App/base/sharedValue';
import type { PushNotification } from 'App/platform/push/types';
import { onToken } from 'App/services/session';

type VerificationResult = 'approved' | 'rejected';

/** The type of the pushes that tell the result of a verification. */
export const RESULT_PUSH = 'ml-type-b';

const ResultPush = record({ type: word<typeof RESULT_PUSH>(), status: word<VerificationResult>() });
const RESULTS: readonly string[] = ['approved', 'rejected'];

/** The result of the check of the member's documents. Null for pushes about something else. */
export function verificationResult({ additionalData }: PushNotification): VerificationResult | null {
  const reading = readAs(ResultPush, additionalData);
  if (!reading.ok || reading.data.type !== RESULT_PUSH) return null;
  return RESULTS.includes(reading.data.status) ? reading.data.status : null;
}

/** The result that the search has yet to show. It is kept here because the search is often opened by the push itself. */
export const newResult = sharedValue<VerificationResult | null>(null);

// The next member must not read the result of the last one.
onToken((token) => {
  if (token === null) newResult.set(null);
});
