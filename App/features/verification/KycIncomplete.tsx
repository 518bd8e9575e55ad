/*
 * Tells a member with an incomplete profile that the wallet has to wait, and leads from there to
 * the onboarding verification.
 */
import { openRoute } from 'App/navigation/openRoute';
import { WalletGate } from './WalletGate';

export default function KycIncomplete() {
  return (
    <WalletGate
      look="white"
      picture="verificationSucess"
      title="kyc_complete_your_profile"
      text="You will be able to use the wallet once you complete your profile verification process."
      button="VERIFY PROFILE"
      onPress={() => openRoute('OnboardingKycScreen')}
    />
  );
}
