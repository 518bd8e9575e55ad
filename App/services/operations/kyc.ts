/*
 * Uploads identity documents and reads their status, with the answers typed by type argument and
 * not by a shape.
 */
import type { Clients } from '../clients';
import type { CommonKycStatus, KycDocument, KycStatus } from '../records';

export const kycOperations = ({ core }: Clients) => ({
  setKyc: (form: FormData) => core.put<KycDocument[]>('kyc', form),
  getKyc: () => core.get<KycDocument[]>('kyc'),
  getKycStatus: () => core.get<{ kycStatus: KycStatus }>('kyc/status'),
  getCommonKycStatus: () => core.get<CommonKycStatus>('kyc/status-all'),
  // The compiler admits just these two reasons.
  switchKyc: (form: { reason: 'skip' | 'non-malaysian' }) => core.patch('kyc/switch', form),
});
