import { useT } from 'App/base/translations/Translator';
import { useLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { useAppSelector } from 'App/state';
import { useState } from 'react';
import { CONSENT_STEPS, type StepName } from './consentSteps';
import { consentOf, keepConsentMark } from './consents';

/** Leads through the documents that the member has yet to agree to, then calls `onDone`. */
export function useConsents(onDone: () => void) {
  const t = useT();
  const member = useAppSelector(({ user }) => user.info?.uuid);
  const { data, isLoading } = useLoaded(api.getUserConsent);
  const [hasAgreed, setAgreed] = useState(false);

  const rows = data ?? [];
  const privacy = consentOf(rows, 'privacy-policy');
  const knowsTerms = hasAgreed || Boolean(consentOf(rows, 'tnc')?.agreedOn && privacy);
  const step: StepName = knowsTerms ? 'privacy' : 'tnc';

  const { isSending, submit } = useSubmit({
    send: async () => {
      const answer = await api.addUserConsent({ types: CONSENT_STEPS[step].types });
      if (answer.ok && member && step === 'privacy') {
        const versions = Object.fromEntries(rows.map(({ type, version }) => [type, version]));
        // The back end knows already: a mark that can't be written must not hold the member up.
        await keepConsentMark({ member, versions }).catch(console.warn);
      }
      return answer;
    },
    onDone: () => (step === 'privacy' ? onDone() : setAgreed(true)),
    onFailed: (_, say) => say(t('something_went_wrong')),
  });

  return { isLoading: isLoading || isSending, step, version: privacy?.version, agree: submit };
}
