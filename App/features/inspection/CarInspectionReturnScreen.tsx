/*
 * Walks the guest through the return inspection: exterior photos, remarks and highlights, then the
 * mileage. The answers gather in the shared inspection object while the wizard keeps the step and
 * hands the result in. Once it is handed in, onHandedIn brings the store up to date, and goOn
 * either asks for feedback or opens the code for the host.
 */
import { standingInspection } from 'App/domain/inspection/inspections';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { logEvent } from 'App/services/analytics';
import type { Booking, ChangedBooking } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import rent, { rentHandedIn } from 'App/state/rent';
import { FormButton } from 'App/ui/forms/FormButton';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { useState } from 'react';
import type { InspectionParams } from './CarInspectionScreen';
import { ConditionField } from './ConditionField';
import { GUIDELINES } from './carParts';
import { FeedbackDialog } from './FeedbackDialog';
import { ExteriorPhotoStep } from './steps/ExteriorPhotoStep';
import { InspectionMileageStep } from './steps/InspectionMileageStep';
import { PhotoTiles } from './steps/PhotoTiles';
import { StepPage } from './steps/StepPage';
import { roadOf } from './wizard/handIn';
import type { Guideline } from './wizard/InspectionGuidelineModal';
import { InspectionWizard } from './wizard/InspectionWizard';
import { type Inspection, useInspection } from './wizard/useInspection';
import { openCode, useWizard } from './wizard/useWizard';

/** Milliseconds. */
const UNTIL_FEEDBACK = 500;
/**
 * Passed to leaveWithoutPosition when the wizard reports that it has no position.
 */
const UNTIL_LEAVING = 100;

/**
 * One title per step, in the order of the wizard's children below. A new step needs a title at the
 * same place; an index past the end falls back to the first title.
 */
const TITLES = ['car_inspection_header', 'additional_remarks_header', 'inspection_popup_mileage'] as const;

/**
 * The advice to fill the tank belongs to the return alone, so it is put in front of the guidelines
 * shared with the pick-up.
 */
const RETURN_GUIDELINES: readonly Guideline[] = [
  { title: 'inspection_popup_fill_petrol', subtitle: 'inspection_popup_fill_petrol_description' },
  ...GUIDELINES,
];

const report = (key: 'return_car_failed' | 'booking_completed') =>
  logEvent({ key }, ['leanplum', 'appsflyer']);

/** The guest photographs the car when they bring it back. */
export default function CarInspectionReturnScreen({ route: { params } }: ScreenProps<InspectionParams>) {
  const inspection = useInspection(params.item.id, 'end');
  // Return is a component of its own so that its hooks can count on an inspection being there;
  // until then a loading sign is shown.
  return inspection ? <Return item={params.item} inspection={inspection} /> : <LoadingIndicator />;
}

function Return({ item, inspection }: { item: Booking; inspection: Inspection }) {
  const dispatch = useAppDispatch();
  const [asksFeedback, setAsksFeedback] = useState(false);

  // Uses wizard, which is declared only below. That works as long as goOn runs after the useWizard
  // call has returned; calling it during that call would throw.
  const goOn = (booking: ChangedBooking) => {
    wizard.stopConfirming();
    // The trip is over at once on the 'direct' road, or when the answer carries an end date.
    // Otherwise the host still has to agree, so the guest is led to the code instead of the
    // feedback.
    const isOver = roadOf(item) === 'direct' || booking.bookingEndAt;
    // Confirming has been stopped above, and the half second passes before the feedback dialog
    // comes up.
    if (isOver) setTimeout(() => setAsksFeedback(true), UNTIL_FEEDBACK);
    else openCode(booking);
  };
  const wizard = useWizard({
    item,
    type: 'end',
    inspection,
    failure: 'inspection_return_error',
    // The end date decides what happens in the store: with it the booking is removed from the
    // rentals, without it the booking stays there and is marked as handed in.
    onHandedIn: (booking) => {
      // While its host has to agree, the trip is not over.
      dispatch(booking.bookingEndAt ? rent.rentRemove(booking) : rentHandedIn(booking));
      report('booking_completed');
    },
    // Only logs the failure; the wizard gets its error text through the failure key above.
    onNotTaken: () => report('return_car_failed'),
    goOn,
  });

  // The wizard owns the step index, and the steps move on only by calling next. The last one also
  // gets the mileage of the standing pick-up inspection, or undefined if there is none.
  const { index, next } = wizard;
  return (
    <>
      <InspectionWizard
        wizard={wizard}
        inspection={inspection}
        title={TITLES[index] ?? TITLES[0]}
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

/**
 * Typed remarks go straight into the inspection, not into local state, so they are kept there when
 * the step changes. Nothing is required here: the button moves on even with no photos or remarks.
 */
const ReturnHighlightsStep = ({ inspection, onSubmit }: { inspection: Inspection; onSubmit: () => void }) => (
  <StepPage button={<FormButton title="next_btn" onPress={onSubmit} />}>
    <AppText tKey="car_inspection_return_highlight" />
    <PhotoTiles kind="highlights" inspection={inspection} />
    <ConditionField
      text={inspection.notes.condition}
      placeholder="additional_remarks_placeholder"
      onChangeText={(condition) => inspection.change({ condition })}
    />
  </StepPage>
);
