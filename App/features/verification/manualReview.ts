import type { Socket } from 'App/platform/socket/types';
import { api } from 'App/services/api';
import type { KycFlowParams, KycVariant } from './types';

/**
 * Channels of the flows that people review by now. Steps that were opened before that still hold the earlier variant,
 * and the member can go back to them.
 */
const reviewed = new WeakSet<Socket>();

/** The variant in force. Without a channel the machine's results can't arrive: then people review the documents. */
export function variantOf({ kycType, socket }: Pick<KycFlowParams, 'kycType' | 'socket'>): KycVariant {
  const isLive = kycType === 'ml-kyc-a';
  return isLive && (!socket || reviewed.has(socket)) ? 'ml-kyc-c' : kycType;
}

/** Asks the back end, once in each flow, to let people review the documents in place of the machine. */
export function askForManualReview(socket: Socket | null): void {
  if (!socket || reviewed.has(socket)) return;
  reviewed.add(socket);
  api.switchKyc({ reason: 'skip' });
}
