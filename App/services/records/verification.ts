/*
 * Describes how far a person's identity check has come, one country at a time, and gives the
 * shapes to read such data with. Documents with their own status sit in a `CountryKyc`, which has
 * a status for the whole, while a `KycUpdate` arrives apart from them and names what it is about.
 */
import { list, maybe, type Of, record, text, word } from 'App/base/shape';

export type KycStatus = 'incomplete' | 'pending' | 'approved' | 'rejected';

export type KycDocumentType = 'selfie-ic-passport' | 'ic-passport' | 'driver-license';

export type KycVariant = 'ml-kyc-a' | 'ml-kyc-b' | 'ml-kyc-c';

export const KycDocument = record({
  type: word<KycDocumentType>(),
  status: word<KycStatus>(),
  /** Why it was rejected. */
  comment: maybe(text),
  /** Address of the stored picture. */
  data: maybe(text),
});
export type KycDocument = Of<typeof KycDocument>;

export const CountryKyc = record({
  kycStatus: word<KycStatus>(),
  kyc: list(KycDocument),
  mlKycVariant: maybe(word<KycVariant>()),
});
export type CountryKyc = Of<typeof CountryKyc>;

/**
 * Either country may be missing, which differs from a record that is there with the status
 * "incomplete".
 */
export const CommonKycStatus = record({ MY: maybe(CountryKyc), ID: maybe(CountryKyc) });
export type CommonKycStatus = Of<typeof CommonKycStatus>;

/** One result of the machine check, on the channel "kyc_updates". */
export const KycUpdate = record({
  type: word<KycDocumentType | 'user-kyc'>(),
  status: word<'approved' | 'rejected'>(),
  error: maybe(text),
});
export type KycUpdate = Of<typeof KycUpdate>;
