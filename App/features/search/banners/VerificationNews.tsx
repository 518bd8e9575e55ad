import { openRoute } from 'App/navigation/openRoute';
import { onPushOpened } from 'App/platform/push';
import { useEffect, useState } from 'react';
import { MlKycModal } from './MlKycModal';
import { type VerificationResult, verificationResult } from './verificationResult';

/** Shows the result that an opened push brings. However a rejection is closed, it leads back into verification. */
export function VerificationNews() {
  const [result, setResult] = useState<VerificationResult | null>(null);
  useEffect(
    () =>
      onPushOpened((push) => {
        const news = verificationResult(push);
        if (news) setResult(news);
      }),
    [],
  );
  if (!result) return null;
  const close = () => {
    setResult(null);
    if (result === 'rejected') openRoute('OnboardingKycScreen', { skipTo: 'ExploreScreen' });
  };
  return <MlKycModal visible status={result} closeModal={close} />;
}
