import { usePhotoPicker } from 'App/domain/photo/usePhotoPicker';
import { buildForm, releaseFile } from 'App/platform/files';
import type { DeviceFile } from 'App/platform/files/types';
import { useSubmit } from 'App/requests/useSubmit';
import { preparePhoto } from 'App/services/preparePhoto';
import { useAppDispatch } from 'App/state';
import UserActions from 'App/state/user';

/** Lets the member take or choose a new picture of themselves, and sends it. */
export function useNewPicture() {
  const dispatch = useAppDispatch();
  const { submit } = useSubmit({
    send: async (file: DeviceFile) => {
      const outcome = await dispatch(UserActions.userPatchRequest(await buildForm([['picture', file]])));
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
