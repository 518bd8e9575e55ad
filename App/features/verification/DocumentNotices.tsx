import { Notice } from 'App/ui/pages/Notice';
import { AppText } from 'App/ui/text/AppText';

/** For when the documents did not load anew, so that they may have changed. */
export const OutdatedNotice = ({ onRetry }: { onRetry: () => void }) => (
  <Notice text="kyc_status_unknown" button="try_again_btn" onPress={onRetry} />
);

/** Offers to send a photo that is still on the device. */
export const WaitingPhoto = ({ photo, onSend }: { photo: string; onSend: () => void }) => (
  <Notice text="kyc_photo_waits" button="kyc_send_again_btn" onPress={onSend} photo={photo} />
);

/** With a slow connection a photo takes a minute, and a spinner alone would look stuck. */
export const SendingText = () => (
  <AppText tKey="kyc_sending_photo" accessibilityLiveRegion="polite" centered />
);
