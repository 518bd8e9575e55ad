import { isCodeOpen } from 'App/domain/inspection/leaveCode';
import { standingInspection } from 'App/domain/inspection/standingInspection';
import { roadOf } from 'App/domain/inspection/submission';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import type { Booking, ChangedBooking } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import rent, { rentHandedIn } from 'App/state/rent';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useState } from 'react';
import { GUIDELINES } from './carParts';
import type { InspectionParams } from './params';
import { FeedbackDialog } from './return/FeedbackDialog';
import { ReturnHighlightsStep } from './return/ReturnHighlightsStep';
import { ExteriorPhotoStep } from './steps/ExteriorPhotoStep';
import { InspectionMileageStep } from './steps/InspectionMileageStep';
import { InspectionWizard } from './wizard/InspectionWizard';
import { showCode } from './wizard/showCode';
import { type Inspection, useInspection } from './wizard/useInspection';
import { useWizard } from './wizard/useWizard';

/** Milliseconds. */
const UNTIL_FEEDBACK = 500;
const UNTIL_LEAVING = 100;

const TITLES = ['car_inspection_header', 'additional_remarks_header', 'inspection_popup_mileage'];

const RETURN_GUIDELINES = [
  { title: 'inspection_popup_fill_petrol', subtitle: 'inspection_popup_fill_petrol_description' },
  ...GUIDELINES,
];

const tell = (key: 'return_car_failed' | 'booking_completed') => logEvent({ key }, ['leanplum', 'appsflyer']);

export default function CarInspectionReturnScreen({ route: { params } }: ScreenProps<InspectionParams>) {
  const inspection = useInspection(params.item.id, 'end');
  return inspection ? <Return item={params.item} inspection={inspection} /> : <LoadingIndicator />;
}

function Return({ item, inspection }: { item: Booking; inspection: Inspection }) {
  const dispatch = useAppDispatch();
  const [asksFeedback, setAsksFeedback] = useState(false);

  const askFeedback = () =>
    setTimeout(() => {
      wizard.stay();
      if (isCodeOpen()) goBack();
      setAsksFeedback(true);
    }, UNTIL_FEEDBACK);
  const goOn = (booking: ChangedBooking) => {
    wizard.stopConfirming();
    if (roadOf(item) === 'direct' || booking.bookingEndAt) askFeedback();
    else showCode(booking, askFeedback);
  };
  const wizard = useWizard({
    item,
    type: 'end',
    inspection,
    failure: 'inspection_return_error',
    onHandedIn: (booking) => {
      // While its host has to agree, the trip is not over.
      dispatch(booking.bookingEndAt ? rent.rentRemove(booking) : rentHandedIn(booking));
      tell('booking_completed');
    },
    onNotTaken: () => tell('return_car_failed'),
    goOn,
  });

  const { index, next } = wizard;
  return (
    <>
      <InspectionWizard
        wizard={wizard}
        inspection={inspection}
        title={TITLES[index] ?? ''}
        guidelines={RETURN_GUIDELINES}
        onNoPosition={() => wizard.leaveWithoutPosition(UNTIL_LEAVING)}
      >
        <ExteriorPhotoStep type="return" inspection={inspection} onSubmit={next} />
        <ReturnHighlightsStep inspection={inspection} onSubmit={next} />
        <InspectionMileageStep
          inspection={inspection}
          pickUpMileage={standingInspection(item.bookingInspection, 'start')?.mileage}
          onSubmit={next}
        />
      </InspectionWizard>
      <FeedbackDialog visible={asksFeedback} bookingId={item.id} hideModal={() => setAsksFeedback(false)} />
    </>
  );
}
