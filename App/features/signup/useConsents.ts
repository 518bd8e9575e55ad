import { t } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { Consent } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { showFlashMessage } from 'App/ui/flashMessage';
import { useEffect, useState } from 'react';
import { CONSENT_STEPS, type StepName } from './consentSteps';
import { consentOf, keepConsentMark } from './consents';

/** Leads through the documents that the member has yet to agree to, then calls `onDone`. */
export function useConsents(onDone: () => void) {
  const member = useAppSelector(({ user }) => user.info?.uuid);
  const [isLoading, setLoading] = useState(true);
  const [step, setStep] = useState<StepName>('tnc');
  const [rows, setRows] = useState<Consent[]>([]);

  useEffect(() => {
    api.getUserConsent().then(({ ok, data }) => {
      if (ok && Array.isArray(data)) {
        setRows(data);
        if (consentOf(data, 'tnc')?.agreedOn && consentOf(data, 'privacy-policy')) setStep('privacy');
      }
      setLoading(false);
    });
  }, []);

  const finish = async () => {
    const versions = Object.fromEntries(rows.map(({ type, version }) => [type, version]));
    // The back end knows already: a mark that can't be written must not hold the member up.
    if (member) await keepConsentMark({ member, versions }).catch(console.warn);
    onDone();
  };

  const agree = async () => {
    setLoading(true);
    const { ok, status } = await api.addUserConsent({ types: CONSENT_STEPS[step].types });
    if (ok && step === 'privacy') return finish();
    setLoading(false);
    if (ok) setStep('privacy');
    else showFlashMessage(t(status === null ? 'network_error' : 'something_went_wrong'), 'danger');
  };

  return { isLoading, step, version: consentOf(rows, 'privacy-policy')?.version, agree };
}
