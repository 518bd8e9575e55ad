/*
 * Describes the two steps of giving consent: their texts, the documents that each button agrees to
 * and the web page to show.
 */
import { WEB_LINKS } from 'App/context/country';
import type { Consent } from 'App/services/records';

interface ConsentStep {
  /** Translation keys. */
  title: string;
  button: string;
  /** What the member agrees to by the button. */
  types: Consent['type'][];
  page: (country: string | undefined) => string;
}

export type StepName = 'tnc' | 'privacy';

export const CONSENT_STEPS: Record<StepName, ConsentStep> = {
  tnc: {
    title: 'signup_terms',
    button: 'agree_continue',
    types: ['tnc'],
    // Any country but MY gets the ID page, an undefined one too.
    page: (country) => (country === 'MY' ? WEB_LINKS.Terms : WEB_LINKS.TermsID),
  },
  privacy: {
    title: 'signup_privacy_policy',
    button: 'agree',
    types: ['tnc', 'privacy-policy'],
    page: (country) => (country === 'MY' ? WEB_LINKS.PrivacyPolicy : WEB_LINKS.PrivacyPolicyID),
  },
};
