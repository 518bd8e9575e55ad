import type { CountryCode } from './common';

export type KycStatus = 'incomplete' | 'pending' | 'approved' | 'rejected';

export type KycDocumentType = 'selfie-ic-passport' | 'ic-passport' | 'driver-license';

export type KycVariant = 'ml-kyc-a' | 'ml-kyc-b' | 'ml-kyc-c';

export interface KycDocument {
  type: KycDocumentType;
  status: KycStatus;
  comment?: string | null;
  /** Address of the stored picture. */
  data?: string | null;
}

export interface CountryKyc {
  kycStatus: KycStatus;
  kyc: KycDocument[];
  mlKycVariant?: KycVariant;
}

export type CommonKycStatus = Partial<Record<CountryCode, CountryKyc>>;

/** One result of the machine check, on the channel "kyc_updates". */
export interface KycUpdate {
  type: KycDocumentType | 'user-kyc';
  status: 'approved' | 'rejected';
  error?: string | null;
}
