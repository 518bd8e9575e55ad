/*
 * Tells a member whose documents are under review that the wallet has to wait, and leads on to the
 * survey.
 */
import { openRoute } from 'App/navigation/openRoute';
import { WalletGate } from './WalletGate';

export default function KycPending() {
  return (
    <WalletGate
      look="purple"
      picture="sent"
      title="kyc_success_documents_submitted"
      text="Your documents are being reviewed, you will be able to use the wallet once they are approved."
      button="start_exploring"
      onPress={() => openRoute('KycSurveyScreen')}
    />
  );
}
