/*
 * Gives a photo picker that prepares the chosen picture, uploads it and handles refusals and
 * failures.
 */
import { t } from 'App/base/translations/Translator';
import { usePhotoPicker } from 'App/domain/photo/usePhotoPicker';
import { buildForm, releaseFile } from 'App/platform/files';
import type { DeviceFile } from 'App/platform/files/types';
import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { preparePhoto } from 'App/services/preparePhoto';
import { useAppDispatch, useAppSelector } from 'App/state';
import UserActions from 'App/state/user';
import { showMessage } from 'App/ui/windows/flashMessage';
import { offerToTryAgain } from 'App/ui/windows/offerToTryAgain';

/**
 * Lets the member take or choose a new picture of themselves, and sends it. Where the answer gets lost, their record tells
 * whether it has arrived.
 */
export function useNewPicture() {
  const dispatch = useAppDispatch();
  const picture = useAppSelector(({ user }) => user.info?.picture);

  const send = async (file: DeviceFile) => {
    const form = await buildForm([['picture', file]]);
    return sendOrLook(
      () => dispatch(UserActions.userPatchRequest(form)),
      async () => {
        // Reads the record anew and compares its picture with the one from before: the same one
        // means that the upload has not arrived, another that it has. If the reading fails too,
        // nothing can be said.
        const read = await dispatch(UserActions.userRequest());
        if (read.kind !== 'done') return OUTCOME_UNKNOWN;
        return read.data.picture === picture ? null : read;
      },
    );
  };

  return usePhotoPicker({
    isSingle: true,
    onPicked: async ([photo]) => {
      if (!photo) return;
      const file = await preparePhoto(photo);
      let outcome = await send(file);
      // Only failures can be tried again, for as long as the member agrees; a refusal ends the
      // loop and is shown below.
      while (outcome.kind === 'failed' && (await offerToTryAgain('picture_not_saved', outcome.message)))
        outcome = await send(file);
      // Must come after the loop, as each try sends the same file.
      releaseFile(file.uri);
      if (outcome.kind !== 'refused') return;
      showMessage({
        message: t('picture_not_saved'),
        description: outcome.refusal.message ?? undefined,
        type: 'danger',
      });
    },
  });
}
