import { photosOf } from 'App/domain/car/hostListing';
import { type CarPhoto, hasEnoughPhotos, PhotoUploads } from 'App/domain/car/PhotoUploads';
import { changePhotos } from 'App/domain/photo/changePhotos';
import { UploadsNote } from 'App/domain/photo/UploadsNote';
import { isSamePhoto } from 'App/services/photoUpload';
import type { ListingPayload } from 'App/services/records';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { StepTitles } from './StepTitles';
import { useListingPage } from './useListingPage';
import { useSaveStep } from './useSaveStep';

const FIELDS = { exterior: 'exteriorMedia', interior: 'interiorMedia' } as const;

/**
 * The photos as the host has changed them on this page, or as they were saved earlier. Saved ones are taken from the back end's
 * latest answer, as some services give photos addresses that work only for a while.
 */
function photosIn(listing: ListingPayload) {
  const saved = photosOf(listing);
  const asSaved = (photo: CarPhoto) => listing.listingMedia?.find((one) => isSamePhoto(one, photo)) ?? photo;
  return {
    exterior: listing.exteriorMedia?.map(asSaved) ?? saved.exterior,
    interior: listing.interiorMedia?.map(asSaved) ?? saved.interior,
  };
}

/** The photos of the car, with which the listing is complete. */
export default function UploadPhotoScreen() {
  const { listing, enterFiles, isUploading, onUploading } = useListingPage('photos');
  const { isSending, submit } = useSaveStep('photos');
  const photos = photosIn(listing);
  const save = () => void submit({});
  return (
    <FormPage
      form={{ isSubmitting: isSending, handleSubmit: save }}
      button={
        <>
          <UploadsNote areUnderWay={isUploading} />
          <SendingPlace isSending={isSending}>
            <FormButton title="save_btn" isValid={hasEnoughPhotos(photos) && !isUploading} onPress={save} />
          </SendingPlace>
        </>
      }
    >
      <StepTitles title="upload_photos" subtitle="get_the_best_shot" />
      <PhotoUploads
        photos={photos}
        onUploading={onUploading}
        onChange={(kind, photos, mode) => {
          enterFiles((held) => ({ [FIELDS[kind]]: changePhotos(photosIn(held)[kind], photos, mode) }), mode);
        }}
      />
    </FormPage>
  );
}
