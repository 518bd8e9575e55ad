import { Button } from 'App/ui/buttons/Button';
import { FirmDialog } from './FirmDialog';

interface LocationNotAvailableModalProps {
  isVisible: boolean;
  /** Called with false. */
  handleClose: (isVisible: false) => void;
}

/** Says that no driver goes to a place, or not from the other end of the trip. */
export const LocationNotAvailableModal = ({ isVisible, handleClose }: LocationNotAvailableModalProps) => (
  <FirmDialog isVisible={isVisible} title="wm_not_served_title" text="wm_not_served_text">
    <Button title="wm_okay_btn" onPress={() => handleClose(false)} />
  </FirmDialog>
);
