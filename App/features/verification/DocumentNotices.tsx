import { Notice } from 'App/ui/pages/Notice';
import { AppText } from 'App/ui/text/AppText';

/** The documents may have changed since they were last loaded. */
export const OutdatedNotice = ({ onRetry }: { onRetry: () => void }) => (
  <Notice text="kyc_status_unknown" button="try_again_btn" onPress={onRetry} />
);

/** A photo that was taken and did not get through. */
export const WaitingPhoto = ({ photo, onSend }: { photo: string; onSend: () => void }) => (
  <Notice text="kyc_photo_waits" button="kyc_send_again_btn" onPress={onSend} photo={photo} />
);

/** On a slow line a photo takes a minute: a spinner alone would look stuck. */
export const SendingText = () => (
  <AppText tKey="kyc_sending_photo" accessibilityLiveRegion="polite" centered />
);
