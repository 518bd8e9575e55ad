import { Button } from 'App/ui/buttons/Button';
import { FirmDialog } from './FirmDialog';
import type { CarStep } from './useCarStep';

/** Asks hosts whether the driver is to drive a listed car or another one. */
export const CarSourceDialog = ({ asked, open }: CarStep) => (
  <FirmDialog isVisible={asked !== undefined} title="wm_own_car_title" text="wm_own_car_text">
    <Button outline title="wm_add_new_car_btn" onPress={() => asked && open(asked, true)} />
    <Button title="wm_add_existing_btn" onPress={() => asked && open(asked, false)} />
  </FirmDialog>
);
