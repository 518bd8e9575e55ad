import { readAs, record, word } from 'App/base/shape';
import type { PushNotification } from 'App/platform/push/types';

export type VerificationResult = 'approved' | 'rejected';

const ResultPush = record({ type: word<'ml-type-b'>(), status: word<VerificationResult>() });
const RESULTS: readonly string[] = ['approved', 'rejected'];

/** What the check of the member's documents came to, if the push says so. */
export function verificationResult({ additionalData }: PushNotification): VerificationResult | null {
  const reading = readAs(ResultPush, additionalData);
  if (!reading.ok || reading.data.type !== 'ml-type-b') return null;
  return RESULTS.includes(reading.data.status) ? reading.data.status : null;
}
