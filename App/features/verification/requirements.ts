/*
 * Holds the fixed list of documents to ask for, each with its picture, title and advice; the texts
 * are plain English, not translation keys.
 */
import type { ImageKey } from 'App/ui/theme/images';
import type { KycDocumentType } from './types';

interface KycRequirement {
  type: KycDocumentType;
  icon: ImageKey;
  title: string;
  instructions: readonly string[];
}

/**
 * Shared by the identity and licence entries, so a change here shows in both; the selfie has its
 * own wording.
 */
const CLEAR_AND_COMPLETE = [
  'Ensure the document is clearly visible & complete.',
  'Ensure the document is valid.',
];

/** What the documents' page asks for, in this order. */
export const REQUIREMENTS: readonly KycRequirement[] = [
  {
    type: 'selfie-ic-passport',
    icon: 'selfie',
    title: 'Selfie Time with IC/Passport',
    instructions: ['Ensure your face and the document is clearly visible.', 'Ensure the document is valid.'],
  },
  { type: 'ic-passport', icon: 'icMykad', title: 'IC/Passport', instructions: CLEAR_AND_COMPLETE },
  {
    type: 'driver-license',
    icon: 'diversLicense',
    title: 'Driver License',
    instructions: CLEAR_AND_COMPLETE,
  },
];
