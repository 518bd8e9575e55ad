/*
 * Turns the back end's answer about a country's verification into the part of the flow's
 * parameters that depends on it.
 */
import type { CountryKyc } from 'App/services/records';
import type { KycDocumentType, KycFlowParams } from './types';

/** People check the documents where nothing else is known. */
export function readState(
  answer: CountryKyc | undefined,
): Pick<KycFlowParams, 'kycStatus' | 'kycData' | 'kycType'> {
  // The last row of a type wins; without an answer or a matching row the entry is null.
  const entryOf = (wanted: KycDocumentType) => answer?.kyc.findLast(({ type }) => type === wanted) ?? null;
  return {
    kycStatus: answer?.kycStatus ?? null,
    kycType: answer?.mlKycVariant ?? 'ml-kyc-c',
    kycData: {
      selfieData: entryOf('selfie-ic-passport'),
      identityData: entryOf('ic-passport'),
      licenseData: entryOf('driver-license'),
    },
  };
}
