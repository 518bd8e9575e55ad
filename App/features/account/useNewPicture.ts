import { usePhotoPicker } from 'App/domain/photo/usePhotoPicker';
import { buildForm, releaseFile } from 'App/platform/files';
import type { DeviceFile } from 'App/platform/files/types';
import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { useSubmit } from 'App/requests/useSubmit';
import { preparePhoto } from 'App/services/preparePhoto';
import { useAppDispatch, useAppSelector } from 'App/state';
import UserActions from 'App/state/user';

/**
 * Lets the member take or choose a new picture of themselves, and sends it. Where the answer gets lost, their record tells
 * whether it has arrived.
 */
export function useNewPicture() {
  const dispatch = useAppDispatch();
  const picture = useAppSelector(({ user }) => user.info?.picture);
  const { submit } = useSubmit({
    send: async (file: DeviceFile) => {
      const form = await buildForm([['picture', file]]);
      const outcome = await sendOrLook(
        () => dispatch(UserActions.userPatchRequest(form)),
        async () => {
          const read = await dispatch(UserActions.userRequest());
          if (read.kind !== 'done') return OUTCOME_UNKNOWN;
          return read.data.picture === picture ? null : read;
        },
      );
      releaseFile(file.uri);
      return outcome;
    },
    elsewhere: { failed: 'picture_not_saved' },
  });
  return usePhotoPicker({
    isSingle: true,
    onPicked: async ([photo]) => {
      if (photo) await submit(await preparePhoto(photo));
    },
  });
}
