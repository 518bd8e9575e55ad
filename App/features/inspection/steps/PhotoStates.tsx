/*
 * Shows how far a photo has got on its way: a small mark for its corner and a notice for those
 * that are stuck. Both rest on the same reading of a `TakenPhoto`: with `media` it has arrived,
 * with `sending` it is under way, and with neither it waits. The notice splits the waiting ones
 * further, into those that can be sent again and those that were refused.
 */
import { t } from 'App/base/translations/Translator';
import type { PhotoSet, TakenPhoto } from 'App/domain/photo/usePhotoSet';
import { RemoveButton } from 'App/ui/buttons/RemoveButton';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Notice } from 'App/ui/pages/Notice';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';

/** `text` is a translation key. */
const STATES = {
  arrived: { text: 'shot_arrived', mark: <PictureView picture={Images.tickCircle} size={18} /> },
  sending: { text: 'shot_sending', mark: <LoadingIndicator type="small" /> },
  waiting: { text: 'shot_waiting', mark: <PictureView picture={Images.warningRed} size={18} /> },
} as const;

/**
 * `media` is asked first, so a photo that has it counts as arrived whatever `sending` says.
 * Waiting is what remains, whether or not sending was tried before.
 */
export function stateOf({ media, sending }: TakenPhoto) {
  if (media) return STATES.arrived;
  return sending ? STATES.sending : STATES.waiting;
}

/** Tells in the corner of a photo whether it has arrived. */
export const PhotoMark = ({ photo }: { photo: TakenPhoto }) => (
  <View style={styles.mark}>{stateOf(photo).mark}</View>
);

interface UnsentNoticeProps {
  /**
   * The photos on view, in whatever state; the notice picks out the waiting ones itself.
   */
  shown: readonly TakenPhoto[];
  photos: PhotoSet;
}

/** Says which of the photos that are shown above have not arrived, and what the guest can do about it. */
export function UnsentNotice({ shown, photos }: UnsentNoticeProps) {
  // The same condition under which `stateOf` gives `waiting`, so a photo named here carries the
  // red mark. The two have to change together.
  const waiting = shown.filter(({ media, sending }) => !media && !sending);
  // Takes the first refused photo; once it is removed, the next one comes up. The test is against
  // undefined, so a refusal with an empty text still counts as one and gets the fallback reason
  // below. With refusals [undefined, 'too dark'], both the button to send again and the refusal
  // appear.
  const refused = waiting.find(({ refusal }) => refusal !== undefined);
  return (
    <>
      {waiting.some(({ refusal }) => refusal === undefined) && (
        <Notice
          text={photos.areStored ? 'shots_wait' : 'shots_wait_unstored'}
          button="kyc_send_again_btn"
          onPress={() => void photos.send()}
        />
      )}
      {refused && (
        <>
          <AppText
            tKey="shot_refused"
            value={{ value: refused.refusal || t('photo_without_reason') }}
            caption
            error
          />
          {shown.length > 1 && <PictureView picture={refused.uri} width={96} height={96} />}
          <RemoveButton isOnPage onRemove={() => photos.remove(refused)} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.snow,
  },
});
