/*
 * Chooses the title, subtitle and picture for the end of verification: one set once approved,
 * otherwise one that depends on who checks the documents.
 */
import type { ImageKey } from 'App/ui/theme/images';
import type { KycVariant } from './types';

interface SuccessText {
  title: string;
  subtitle: string;
  picture: ImageKey;
}

const APPROVED: SuccessText = {
  title: 'kyc_success_verification_success',
  subtitle: 'kyc_success_can_start_driving',
  picture: 'verificationSucess',
};

const manual: SuccessText = {
  title: 'kyc_success_thanks',
  subtitle: 'kyc_success_approved_twentyfour_hours',
  picture: 'verificationSucess',
};

/**
 * The second variant differs from the manual one only in its subtitle. A variant that is not
 * listed here at run time gets the manual texts from successText.
 */
const IN_REVIEW: Record<KycVariant, SuccessText> = {
  'ml-kyc-a': {
    title: 'kyc_success_documents_submitted',
    subtitle: 'kyc_success_we_will_update',
    picture: 'sent',
  },
  'ml-kyc-b': { ...manual, subtitle: 'kyc_success_approved_five_mins' },
  'ml-kyc-c': manual,
};

/** Nobody is told to drive before the documents are approved. */
export const successText = (variant: KycVariant, approved: boolean): SuccessText =>
  approved ? APPROVED : (IN_REVIEW[variant] ?? manual);
