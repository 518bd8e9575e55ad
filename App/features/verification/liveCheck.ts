import type { TextKey } from 'App/base/translations/en';
import type { KycDocumentType, KycUpdateMessage } from './types';

/** The state of one capture step. The machine's result can come before the answer to the upload. */
export interface LiveCheck {
  phase: 'ready' | 'sending' | 'waiting' | 'rejected' | 'submitted';
  /** Whether a result that comes now is about the photo that was sent last. Others are ignored. */
  awaitsResult: boolean;
  secondsLeft: number;
  /** Why the photo was rejected, as the back end's codes. */
  reasons: readonly string[];
  /** Of all photos of this step. */
  rejections: number;
}

export const WAIT_SECONDS = 30;
export const MAX_REJECTIONS = 2;

export const NEW_CHECK: LiveCheck = {
  phase: 'ready',
  awaitsResult: false,
  secondsLeft: WAIT_SECONDS,
  reasons: [],
  rejections: 0,
};

export type LiveCheckEvent =
  | { type: 'sending'; live: boolean }
  | { type: 'sent' }
  | { type: 'not sent' }
  | { type: 'result'; result: Pick<KycUpdateMessage, 'status' | 'error'> }
  | { type: 'second passed' }
  | { type: 'reset' };

type Of<Type> = Extract<LiveCheckEvent, { type: Type }>;

function withResult(check: LiveCheck, { result: { status, error } }: Of<'result'>): LiveCheck {
  const code = error ?? '';
  if (!check.awaitsResult) return check;
  if (status === 'approved') return { ...check, phase: 'submitted', awaitsResult: false };
  if (status !== 'rejected' || check.reasons.includes(code)) return check;
  return {
    ...check,
    phase: 'rejected',
    reasons: [...check.reasons, code],
    rejections: check.rejections + 1,
  };
}

/** Answers with the same record if the event changes nothing, such as a result that comes too late. */
export function updateCheck(check: LiveCheck, event: LiveCheckEvent): LiveCheck {
  const { phase, awaitsResult, secondsLeft, rejections } = check;
  switch (event.type) {
    case 'sending':
      return { ...NEW_CHECK, phase: 'sending', awaitsResult: event.live, rejections };
    case 'sent':
      return phase === 'sending' ? { ...check, phase: awaitsResult ? 'waiting' : 'submitted' } : check;
    case 'not sent':
      return phase === 'sending' ? { ...check, phase: 'ready' } : check;
    case 'result':
      return withResult(check, event);
    case 'second passed':
      return phase === 'waiting' && secondsLeft > 0 ? { ...check, secondsLeft: secondsLeft - 1 } : check;
    case 'reset':
      return { ...NEW_CHECK, rejections };
  }
}

/** A title and, for some, what to do about it. */
const REASONS: Record<KycDocumentType, Record<string, readonly [title: TextKey, hint?: TextKey]>> = {
  'selfie-ic-passport': {
    invalid_selfie: ['kyc_invalid_selfie', 'kyc_invalid_selfie_hint'],
    faces_mismatch: ['kyc_faces_mismatch'],
  },
  'ic-passport': {
    invalid_ic: ['kyc_invalid_ic'],
    ic_number_not_found: ['kyc_ic_number_not_found', 'kyc_unreadable_hint'],
  },
  'driver-license': {
    invalid_dl: ['kyc_invalid_dl'],
    invalid_dl_type: ['kyc_invalid_dl_type'],
    expied_dl: ['kyc_expired_dl'],
    dl_number_expiry_not_found: ['kyc_dl_not_read', 'kyc_unreadable_hint'],
  },
};

const UNKNOWN_REASON = ['kyc_document_not_verified'] as const;

export const reasonTexts = (document: KycDocumentType, code: string) =>
  new Map(Object.entries(REASONS[document])).get(code) ?? UNKNOWN_REASON;
