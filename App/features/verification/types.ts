import type { RouteName } from 'App/navigation/openRoute';
import type { Socket } from 'App/platform/socket/types';
import type {
  KycDocument as KycDocumentEntry,
  KycDocumentType,
  KycStatus,
  KycUpdate as KycUpdateMessage,
  KycVariant,
} from 'App/services/records';

export type { CommonKycStatus } from 'App/services/records';
export type { KycDocumentEntry, KycDocumentType, KycStatus, KycUpdateMessage, KycVariant };

/** The channel's event for `KycUpdateMessage`. */
export const KYC_UPDATES = 'kyc_updates';

/** Where the member goes on after verification: a route, or whatever the opener does. */
export type SkipTo = RouteName | (() => void);

/** What the back end knew of the documents when verification was opened. */
export interface KycData {
  selfieData: KycDocumentEntry | null;
  identityData: KycDocumentEntry | null;
  licenseData: KycDocumentEntry | null;
}

export type OnboardingParams = { skipTo?: SkipTo } | undefined;

/** Handed from screen to screen. */
export interface KycFlowParams {
  screen?: KycDocumentType | 'KycSuccessScreen';
  kycType: KycVariant;
  isForeigner: boolean;
  /** Brings the results of the machine check. */
  socket: Socket | null;
  skipTo: SkipTo | null;
  kycStatus: KycStatus | null;
  kycData: KycData;
}

export type CaptureParams = KycFlowParams & { screen: KycDocumentType };
