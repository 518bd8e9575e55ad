/*
 * Tells the guest about shots that wait: one notice offers to send them again, and a refused one
 * is shown with its reason and can be removed.
 */
import { RefusedShot } from 'App/domain/inspection/RefusedShot';
import type { Shot } from 'App/domain/inspection/shots';
import { Notice } from 'App/ui/pages/Notice';
import type { Inspection } from '../wizard/useInspection';

interface UnsentNoticeProps {
  shots: readonly Shot[];
  inspection: Inspection;
}

/** Photos that did not get through wait on the device. */
export function UnsentNotice({ shots, inspection }: UnsentNoticeProps) {
  const waiting = shots.filter(({ state }) => state === 'waiting');
  // The first refused shot; the next follows once it is removed. An empty refusal counts as none,
  // so such a shot falls under sending again. The picture is added just where several shots could
  // be confused.
  const refused = waiting.find(({ refusal }) => refusal);
  return (
    <>
      {waiting.some(({ refusal }) => !refusal) && (
        <Notice text="shots_wait" button="kyc_send_again_btn" onPress={inspection.send} />
      )}
      {refused?.refusal && (
        <RefusedShot
          uri={shots.length > 1 ? refused.uri : undefined}
          reason={refused.refusal}
          onRemove={() => inspection.remove(refused)}
        />
      )}
    </>
  );
}
