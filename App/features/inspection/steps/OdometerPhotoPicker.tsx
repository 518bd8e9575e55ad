/*
 * Takes the photo of the odometer and shows the latest one, or a sample picture while there is
 * none. The photos live in the inspection's photo set under the kind `odometer`; the hook wraps
 * that set and adds a busy flag. A new photo is first added and then the earlier ones are removed,
 * so a failed attempt leaves the old photo in place. Errors of the camera and of the photo itself
 * end in a flash message.
 */
import { t } from 'App/base/translations/Translator';
import type { UnreadablePhoto } from 'App/services/preparePhoto';
import { FormButton } from 'App/ui/forms/FormButton';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Inspection } from '../wizard/useInspection';
import { PhotoMark, UnsentNotice } from './PhotoStates';

/** One photo from the camera; a new one takes the place of the last. */
function useOdometerPhoto({ photos }: Inspection) {
  // True while a photo is being taken into the set, not while the camera is open.
  const [isBusy, setBusy] = useState(false);
  // Oldest first: the effect below drops all but the last entry, and the last is the one shown.
  // With [a, b] it removes a; the length then falls to 1, the effect runs again and finds nothing
  // to remove.
  const taken = photos.ofKind('odometer');
  // The host sees only the first of several.
  useEffect(() => taken.slice(0, -1).forEach(photos.remove), [taken.length]);
  const photograph = async () => {
    // Opening the camera and taking in the photo have separate handlers, since they fail for
    // different reasons and show different messages.
    const picked = await photos
      .photograph('odometer')
      .catch(() => showFlashMessage(t('kyc_no_camera'), 'danger'));
    // Without a photo it ends before the busy flag is set, so the button is left as it was.
    if (!picked) return;
    // The rejection of `take` is caught below, which lets the flag be cleared after an unreadable
    // photo too.
    setBusy(true);
    await photos
      .take('odometer', [picked])
      .catch(({ text }: UnreadablePhoto) => showFlashMessage(t(text), 'danger'));
    setBusy(false);
  };
  // `at(-1)` is undefined for an empty list, which the picker uses to choose its texts and the
  // sample picture.
  return { photo: taken.at(-1), isBusy, photograph };
}

/**
 * `UnsentNotice` gets a list of one, so it doesn't repeat the picture of a refused photo that is
 * already on view here.
 */
export function OdometerPhotoPicker({ inspection }: { inspection: Inspection }) {
  const { photo, isBusy, photograph } = useOdometerPhoto(inspection);
  return (
    <View style={styles.area}>
      <AppText tKey={photo ? 'car_inspection_odometer_label' : 'odometer_wanted'} bold dark />
      <AppText tKey="take_picture_odometer" />
      <View style={styles.frame}>
        <PictureView
          picture={photo?.uri ?? Images.odometer}
          fallback={photo && Images.missingPhoto}
          {...(photo ? { width: '100%', height: '100%', fit: 'cover' } : { size: 120 })}
        />
        {photo && <PhotoMark photo={photo} />}
      </View>
      {photo && <UnsentNotice shown={[photo]} photos={inspection.photos} />}
      <SendingPlace isSending={isBusy} height={44}>
        <FormButton
          type="secondary"
          title={photo ? 'odometer_change_photo_btn' : 'odometer_add_photo_btn'}
          onPress={photograph}
          style={styles.button}
        />
      </SendingPlace>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Metrics.halfSection },
  frame: {
    width: '100%',
    aspectRatio: 113 / 60,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.lightGreyDarker,
    borderRadius: Metrics.borderRadius,
  },
  button: { height: 44 },
});
