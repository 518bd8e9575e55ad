/*
 * Closes the verification flow with a page that says either that the member is approved or that
 * the documents are in review. The route gives the variant of the flow, which chooses the review
 * text, and the socket on which a later result can arrive. Until an approval comes in, the page
 * shows the review text, also when the status request fails. The button leads to the given next
 * screen or else to the survey.
 */
import type { TextKey } from 'App/base/translations/en';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { logEvent } from 'App/services/analytics';
import { onMessage } from 'App/services/answer';
import { api } from 'App/services/api';
import { KycUpdate } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';
import { Colors } from 'App/ui/theme/Colors';
import type { ImageKey } from 'App/ui/theme/images';
import { useEffect, useState } from 'react';
import { leaveTo } from './leave';
import { ANALYTICS_SERVICES, report } from './report';
import { SuccessPage } from './SuccessPage';
import { KYC_UPDATES, type KycFlowParams, type KycVariant } from './types';

/**
 * SuccessPage takes a list of colors, so the same one is given twice for an even background.
 */
const PLAIN = [Colors.primary, Colors.primary] as const;

export default function KycSuccessScreen({ route }: ScreenProps<KycFlowParams>) {
  const { kycType, socket, skipTo } = route.params;
  // Only ml-kyc-a listens for the machine check. The other variants pass null and depend on the
  // status request alone.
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

/** Whether the member is approved: as the back end says now, and later as the machine check says. */
function useApproval(socket: KycFlowParams['socket']): boolean {
  const [approved, setApproved] = useState(false);
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The screens that the member returns to go by the status in the profile.
    dispatch(UserActions.userRequest());
    api.getKycStatus().then((answer) => {
      if (!answer.ok) return;
      const { kycStatus } = answer.data;
      // An approved answer logs both events, a pending or rejected one only kyc_upload, and an
      // incomplete one neither.
      if (kycStatus !== 'incomplete') logEvent({ key: 'kyc_upload' }, ANALYTICS_SERVICES);
      if (kycStatus !== 'approved') return;
      logEvent({ key: 'kyc_approved' }, ANALYTICS_SERVICES);
      setApproved(true);
    });
  }, []);
  // What onMessage returns becomes the cleanup of the effect, so it has to be the function that
  // stops listening. The socket is the one from the first render; a later one would not be picked
  // up.
  useEffect(() => {
    if (!socket) return;
    return onMessage(socket, KYC_UPDATES, KycUpdate, ({ type, status, error }) => {
      // Messages of another type and interim statuses are dropped, so they neither change the page
      // nor get reported.
      if (type !== 'user-kyc' || (status !== 'approved' && status !== 'rejected')) return;
      const isApproved = status === 'approved';
      setApproved(isApproved);
      // The reason goes along only with a rejection, as an empty text if the message has no error.
      // For an approval the spread of false adds no field.
      report('ml_kyc_status', { screen: type, status, ...(!isApproved && { reason: error ?? '' }) });
    });
  }, []);
  return approved;
}

interface SuccessText {
  title: TextKey;
  subtitle: TextKey;
  picture: ImageKey;
}

const APPROVED: SuccessText = {
  title: 'kyc_success_verification_success',
  subtitle: 'kyc_success_can_start_driving',
  picture: 'verificationSucess',
};

const MANUAL_REVIEW: SuccessText = {
  title: 'kyc_success_thanks',
  subtitle: 'kyc_success_approved_twentyfour_hours',
  picture: 'verificationSucess',
};

/**
 * The variants differ in the waiting time they promise: ml-kyc-b says five minutes where ml-kyc-c
 * says a day. A variant missing here at run time gets the text of the manual review.
 */
const IN_REVIEW: Record<KycVariant, SuccessText> = {
  'ml-kyc-a': {
    title: 'kyc_success_documents_submitted',
    subtitle: 'kyc_success_we_will_update',
    picture: 'sent',
  },
  'ml-kyc-b': { ...MANUAL_REVIEW, subtitle: 'kyc_success_approved_five_mins' },
  'ml-kyc-c': MANUAL_REVIEW,
};

/** Nobody is told to drive before the documents are approved. */
const successText = (variant: KycVariant, approved: boolean): SuccessText =>
  approved ? APPROVED : (IN_REVIEW[variant] ?? MANUAL_REVIEW);
