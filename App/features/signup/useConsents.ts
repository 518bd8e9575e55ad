/*
 * Decides which document the member has to see next and sends the agreement when the button is
 * pressed. The step follows from the consents that the back end lists, combined with a local flag
 * for terms agreed to just now. Agreeing to the terms sets that flag and so moves on to the
 * privacy step without loading the list again; agreeing there calls `onDone`.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { WEB_LINKS } from 'App/context/country';
import { useLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Consent } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { useState } from 'react';
import { consentOf, storeConsentMark } from './consents';

interface ConsentStep {
  title: TextKey;
  button: TextKey;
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
    // Every country but "MY", an undefined one included, gets the second page.
    page: (country) => (country === 'MY' ? WEB_LINKS.Terms : WEB_LINKS.TermsID),
  },
  privacy: {
    title: 'signup_privacy_policy',
    button: 'agree',
    types: ['tnc', 'privacy-policy'],
    page: (country) => (country === 'MY' ? WEB_LINKS.PrivacyPolicy : WEB_LINKS.PrivacyPolicyID),
  },
};

/** Leads through the documents that the member has yet to agree to, then calls `onDone`. */
export function useConsents(onDone: () => void) {
  const t = useT();
  const member = useAppSelector(({ user }) => user.info?.uuid);
  const { data, isLoading } = useLoaded(api.getUserConsent);
  const [hasAgreed, setAgreed] = useState(false);

  const rows = data ?? [];
  const privacy = consentOf(rows, 'privacy-policy');
  // A list with an agreed "tnc" row but no "privacy-policy" row still gives the step "tnc". So
  // does an empty list, which is also what stands in while nothing is loaded.
  const knowsTerms = hasAgreed || Boolean(consentOf(rows, 'tnc')?.agreedOn && privacy);
  const step: StepName = knowsTerms ? 'privacy' : 'tnc';

  const { isSending, submit } = useSubmit({
    send: async () => {
      const answer = await api.addUserConsent({ types: CONSENT_STEPS[step].types });
      // The mark belongs to the last step and needs a known member. It maps each listed type to
      // its version.
      if (answer.ok && member && step === 'privacy') {
        const versions = Object.fromEntries(rows.map(({ type, version }) => [type, version]));
        // The back end has the consent, so the member goes on even if this device can't store the mark.
        await storeConsentMark({ member, versions }).catch(console.warn);
      }
      return answer;
    },
    onDone: () => (step === 'privacy' ? onDone() : setAgreed(true)),
    onFailed: (_, say) => say(t('something_went_wrong')),
  });

  return { isLoading: isLoading || isSending, step, version: privacy?.version, agree: submit };
}
