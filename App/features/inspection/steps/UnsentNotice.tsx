import { Notice } from 'App/ui/Notice';
import type { Shot } from '../wizard/shots';

interface UnsentNoticeProps {
  shots: readonly Shot[];
  onSend: () => void;
}

/** Photos that did not get through wait on the device. */
export const UnsentNotice = ({ shots, onSend }: UnsentNoticeProps) =>
  shots.some(({ state }) => state === 'waiting') && (
    <Notice text="shots_wait" button="kyc_send_again_btn" onPress={onSend} />
  );
