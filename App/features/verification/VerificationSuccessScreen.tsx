/*
 * Fills SuccessPage with the texts and purple gradient of a successful verification; its button
 * opens the onboarding screen.
 */
import { openRoute } from 'App/navigation/openRoute';
import { SuccessPage } from './SuccessPage';

const PURPLE = ['#8075FF', '#892AE2'] as const;

export default function VerificationSuccessScreen() {
  return (
    <SuccessPage
      picture="verificationSucess"
      title="kyc_success_verification_success"
      colors={PURPLE}
      button="next_btn"
      onPress={() => openRoute('OnboardingKycScreen')}
    />
  );
}
