import type { Socket } from 'App/platform/socket/types';
import { api } from 'App/services/api';
import type { KycFlowParams, KycVariant } from './types';

/**
 * Channels of the verifications that people review by now. The parameters of earlier steps still name the machine check,
 * and the member can go back to these steps.
 */
const manuallyReviewed = new WeakSet<Socket>();

/** Who checks the documents now. Without a channel no results of the machine can arrive, so people review them. */
export function variantOf({ kycType, socket }: Pick<KycFlowParams, 'kycType' | 'socket'>): KycVariant {
  const isLive = kycType === 'ml-kyc-a';
  return isLive && (!socket || manuallyReviewed.has(socket)) ? 'ml-kyc-c' : kycType;
}

/** Asks the back end, once in each verification, that people review the documents in place of the machine. */
export function askForManualReview(socket: Socket | null): void {
  if (!socket || manuallyReviewed.has(socket)) return;
  manuallyReviewed.add(socket);
  api.switchKyc({ reason: 'skip' });
}
