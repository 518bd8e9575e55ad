import { FormButton } from 'App/ui/forms/FormButton';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import type { Inspection } from '../wizard/useInspection';
import { PhotoTiles } from './PhotoTiles';
import { StepPage } from './StepPage';

const SIDES = 4;

interface ExteriorPhotoStepProps {
  type: 'covers' | 'return';
  inspection: Inspection;
  onSubmit: () => void;
}

/** A photo counts once it is taken: a guest without reception beside the car goes on, and it is sent later. */
export function ExteriorPhotoStep({ type, inspection, onSubmit }: ExteriorPhotoStepProps) {
  const isComplete = inspection.countPhotos(type) >= SIDES;
  return (
    <StepPage button={<FormButton title="next_btn" isValid={isComplete} onPress={onSubmit} />}>
      <PictureView picture={Images.inspectRef} width="100%" height={170} />
      {!isComplete && <WarningAlert section="car_inspection_photo_mandatory" />}
      <PhotoTiles kind={type} inspection={inspection} />
    </StepPage>
  );
}
