/*
 * Reads and changes a member's identity check through the `core` client. Reads pass the shape of
 * their answer, while writes pass `unread` in its place.
 */
import { list, record, word } from 'App/base/shape';
import { unread } from '../answer';
import type { Clients } from '../clients';
import { CommonKycStatus, KycDocument, type KycStatus } from '../records';

export const verificationOperations = ({ core }: Clients) => ({
  // `signal` lets the caller abort the request while the form is under way.
  setKyc: (form: FormData, signal?: AbortSignal) => core.put(unread, 'kyc', form, signal),
  getKyc: () => core.get(list(KycDocument), 'kyc'),
  getKycStatus: () => core.get(record({ kycStatus: word<KycStatus>() }), 'kyc/status'),
  getCommonKycStatus: () => core.get(CommonKycStatus, 'kyc/status-all'),
  switchKyc: (form: { reason: 'skip' | 'non-malaysian' }) => core.patch(unread, 'kyc/switch', form),
});
