import { hasEnoughPhotos, PhotoUploads } from 'App/domain/car/PhotoUploads';
import { changePhotos } from 'App/domain/photo/changePhotos';
import { type RootState, useAppDispatch, useAppSelector } from 'App/state';
import CarActions from 'App/state/car';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { useStore } from 'react-redux';
import { StepTitles } from './StepTitles';
import { useSaveStep } from './useSaveStep';

const FIELDS = { exterior: 'exteriorMedia', interior: 'interiorMedia' } as const;

/** The photos of the car, with which the listing is complete. */
export default function UploadPhotoScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { exteriorMedia = [], interiorMedia = [] } = useAppSelector(({ car }) => car.activeData) ?? {};
  const { isSending, submit } = useSaveStep('photos');
  const photos = { exterior: exteriorMedia, interior: interiorMedia };
  return (
    <FormPage
      button={
        <SendingPlace isSending={isSending}>
          <FormButton title="save_btn" isValid={hasEnoughPhotos(photos)} onPress={() => void submit({})} />
        </SendingPlace>
      }
    >
      <StepTitles title="upload_photos" subtitle="get_the_best_shot" />
      <PhotoUploads
        photos={photos}
        onChange={(kind, photos, mode) => {
          const field = FIELDS[kind];
          // The host may have removed another photo since the upload began: the new ones join those that are left.
          const held = store.getState().car.activeData?.[field];
          dispatch(CarActions.carSet({ [field]: changePhotos(held, photos, mode) }));
        }}
      />
    </FormPage>
  );
}
