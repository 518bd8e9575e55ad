/*
 * Walks the guest through the pick-up inspection: photos of the outside, damaged parts, then the
 * mileage. The wizard hands the result in, the store is told, and a done state stays up for two
 * seconds. After that the guest goes to their bookings if the road is 'direct', or else to the
 * code that the host scans.
 */
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useIsHere } from 'App/requests/useIsHere';
import type { Booking, ChangedBooking } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import { rentHandedIn } from 'App/state/rent';
import setting from 'App/state/setting';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useState } from 'react';
import { GUIDELINES } from './carParts';
import { DamagedPartsStep } from './steps/DamagedPartsStep';
import { ExteriorPhotoStep } from './steps/ExteriorPhotoStep';
import { InspectionMileageStep } from './steps/InspectionMileageStep';
import { roadOf } from './wizard/handIn';
import { InspectionWizard } from './wizard/InspectionWizard';
import { type Inspection, useInspection } from './wizard/useInspection';
import { openCode, useWizard } from './wizard/useWizard';

/** Milliseconds. */
const THANKS = 2000;
const UNTIL_LEAVING = 250;
const UNTIL_PROMPT = 500;

export interface InspectionParams {
  item: Booking;
}

/** The guest photographs the car before they drive off. */
export default function CarInspectionScreen({ route: { params } }: ScreenProps<InspectionParams>) {
  const inspection = useInspection(params.item.id, 'start');
  // PickUp mounts only once the inspection is there, so its hooks need no check for a missing one.
  return inspection ? <PickUp item={params.item} inspection={inspection} /> : <LoadingIndicator />;
}

function PickUp({ item, inspection }: { item: Booking; inspection: Inspection }) {
  const t = useT();
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const [isDone, setDone] = useState(false);

  // Refers to wizard, which is declared below, so it must not run before useWizard has returned.
  // The done state is set at once, and the rest waits for THANKS.
  const goOn = (booking: ChangedBooking) => {
    setDone(true);
    setTimeout(() => {
      // Checked when the two seconds are over, not when they begin, because the guest may have
      // left meanwhile. Then no route is opened that would pull them away from where they are.
      if (!isHere()) return;
      wizard.stopConfirming();
      if (roadOf(item) === 'direct') openRoute('RentScreen');
      else openCode(booking);
    }, THANKS);
  };
  const wizard = useWizard({
    item,
    type: 'start',
    inspection,
    failure: 'inspection_server_error',
    // A pick-up only marks the booking as handed in; unlike a return, it has no case that removes
    // the booking from the rentals.
    onHandedIn: (booking) => dispatch(rentHandedIn(booking)),
    goOn,
  });

  // The half second counts from the moment this is called, apart from the 250 ms given to
  // leaveWithoutPosition. forceShow is passed along with the request for the location prompt.
  const askForPosition = () =>
    setTimeout(() => dispatch(setting.settingLocationModal({ forceShow: true })), UNTIL_PROMPT);

  const { index, next } = wizard;
  // Only the first two steps are counted: index 0 gives "(1/2)" and index 1 gives "(2/2)" after
  // the translated header. Index 2 gives the key of the mileage title, so title holds either
  // finished text or a translation key.
  const title = index < 2 ? `${t('car_inspection_header')} (${index + 1}/2)` : 'inspection_popup_mileage';
  return (
    <InspectionWizard
      wizard={wizard}
      inspection={inspection}
      title={title}
      guidelines={GUIDELINES}
      onNoPosition={() => wizard.leaveWithoutPosition(UNTIL_LEAVING, askForPosition)}
      isDone={isDone}
    >
      <ExteriorPhotoStep type="covers" inspection={inspection} onSubmit={next} />
      <DamagedPartsStep inspection={inspection} onSubmit={next} />
      <InspectionMileageStep inspection={inspection} onSubmit={next} />
    </InspectionWizard>
  );
}
