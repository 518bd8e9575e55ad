import type { ScreenProps } from 'App/navigation/lazyScreen';
import { logEvent } from 'App/services/analytics';
import { onMessage } from 'App/services/answer';
import { api } from 'App/services/api';
import { KycUpdate } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';
import { Colors } from 'App/ui/theme/Colors';
import { useEffect, useState } from 'react';
import { leaveTo } from './leave';
import { report, SERVICES } from './report';
import { SuccessPage } from './SuccessPage';
import { successText } from './successText';
import { KYC_UPDATES, type KycFlowParams } from './types';

const PLAIN = [Colors.primary, Colors.primary] as const;

export default function KycSuccessScreen({ route }: ScreenProps<KycFlowParams>) {
  const { kycType, socket, skipTo } = route.params;
  const approved = useApproval(kycType === 'ml-kyc-a' ? socket : null);
  return (
    <SuccessPage
      {...successText(kycType, approved)}
      colors={PLAIN}
      button="start_exploring"
      onPress={() => leaveTo(skipTo ?? 'KycSurveyScreen')}
    />
  );
}

/** What the back end says now, and then what the machine check says of the member as a whole. */
function useApproval(socket: KycFlowParams['socket']): boolean {
  const [approved, setApproved] = useState(false);
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The screens that the member returns to go by the status in the profile.
    dispatch(UserActions.userRequest());
    api.getKycStatus().then((answer) => {
      if (!answer.ok) return;
      const { kycStatus } = answer.data;
      if (kycStatus !== 'incomplete') logEvent({ key: 'kyc_upload' }, SERVICES);
      if (kycStatus !== 'approved') return;
      logEvent({ key: 'kyc_approved' }, SERVICES);
      setApproved(true);
    });
  }, []);
  useEffect(() => {
    if (!socket) return;
    return onMessage(socket, KYC_UPDATES, KycUpdate, ({ type, status, error }) => {
      if (type !== 'user-kyc' || (status !== 'approved' && status !== 'rejected')) return;
      const isApproved = status === 'approved';
      setApproved(isApproved);
      report('ml_kyc_status', { screen: type, status, ...(!isApproved && { reason: error ?? '' }) });
    });
  }, []);
  return approved;
}
