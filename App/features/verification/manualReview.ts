import type { Socket } from 'App/platform/socket/types';
import { api } from 'App/services/api';
import type { KycFlowParams, KycVariant } from './types';

/**
 * Channels of the flows that people review by now. Steps that were opened before that still hold the earlier variant,
 * and the member can go back to them.
 */
const reviewed = new WeakSet<Socket>();

/** The variant in force: nobody waits for the machine where its word can't arrive. */
export function variantOf({ kycType, socket }: Pick<KycFlowParams, 'kycType' | 'socket'>): KycVariant {
  const isLive = kycType === 'ml-kyc-a';
  return isLive && (!socket || reviewed.has(socket)) ? 'ml-kyc-c' : kycType;
}

/** Asks for people in place of the machine, once a flow. */
export function askForManualReview(socket: Socket | null): void {
  if (!socket || reviewed.has(socket)) return;
  reviewed.add(socket);
  api.switchKyc({ reason: 'skip' });
}
