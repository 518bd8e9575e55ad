import type { TextKey } from 'App/base/translations/en';
import { t } from 'App/base/translations/Translator';
import { getUserLocation } from 'App/context/location';
import { type InspectionType, pendingOf } from 'App/domain/inspection/inspections';
import { openRoute } from 'App/navigation/openRoute';
import { onBackButton } from 'App/platform/backButton';
import { ignoreQuickTap } from 'App/platform/taps';
import { useIsHere } from 'App/requests/useIsHere';
import { useSubmit } from 'App/requests/useSubmit';
import type { Booking, ChangedBooking, Position } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { handIn } from './handIn';
import type { Inspection } from './useInspection';

const LAST_STEP = 2;

/** The step in which a photo was taken. */
function stepOf(photo: string): number {
  if (/^(covers|return)\//.test(photo)) return 0;
  return photo.startsWith('odometer/') ? LAST_STEP : 1;
}

/** What the app is busy with after the guest has confirmed. They can still put it off until 'inspection' is being sent. */
type Work = 'position' | 'photos' | 'inspection';

export interface WizardOptions {
  item: Booking;
  type: InspectionType;
  inspection: Inspection;
  /** Translation key of what is said when the inspection can't be handed in. */
  failure: TextKey;
  /** The back end has the inspection, wherever the guest is by now. */
  onHandedIn: (booking: ChangedBooking) => void;
  /** The guest is still on this screen, and wants to go on. */
  goOn: (booking: ChangedBooking) => void;
  /** The inspection was sent, and not taken. */
  onNotTaken?: () => void;
}

/** What both inspections share: steps, guidelines, position, and the question at the end. */
export function useWizard(options: WizardOptions) {
  const { item, type, inspection, failure, onHandedIn, goOn, onNotTaken } = options;
  const [index, setIndex] = useState(0);
  const [isGuided, setGuided] = useState(true);
  const [isConfirming, setConfirming] = useState(false);
  const position = useRef<Position | null>(null);
  const isHandedIn = useRef(false);
  /** The last attempt to hand in has failed. The inspection may have arrived all the same. */
  const isRepeated = useRef(false);
  const isPutOff = useRef(false);
  const [work, setWork] = useState<Work>('position');
  const leaveScreen = useGoBack();
  const isHere = useIsHere();

  /** Nothing is promised of photos for which the device had no room: they are gone when the app is closed. */
  const tellOfPhotos = (stored: TextKey, unstored: TextKey) =>
    t(inspection.photos.areStored ? stored : unstored);
  const whatIsKept = () => tellOfPhotos('inspection_kept', 'inspection_unstored');

  const { submit, isSending } = useSubmit({
    send: async (): Promise<Outcome<ChangedBooking>> => {
      isPutOff.current = false;
      setWork('position');
      position.current ??= await getUserLocation().catch(() => null);
      if (!position.current) return { kind: 'failed', message: t('inspection_needs_position') };
      setWork('photos');
      const unsent = await inspection.photos.send();
      const refused = unsent.find(({ refusal }) => refusal !== undefined);
      if (refused) {
        // The guest removes the photo where they took it.
        setConfirming(false);
        setIndex(stepOf(refused.name));
        const reason = refused.refusal || t('photo_without_reason');
        return { kind: 'failed', message: t('shot_refused', { value: reason }) };
      }
      if (unsent.length > 0)
        return { kind: 'failed', message: tellOfPhotos('shots_not_sent', 'shots_not_sent_unstored') };
      if (isPutOff.current) return { kind: 'cancelled' };
      setWork('inspection');
      const outcome = await handIn(item, type, position.current, isRepeated.current);
      isRepeated.current = outcome.kind === 'failed';
      isHandedIn.current = outcome.kind === 'done';
      if (outcome.kind === 'done') onHandedIn(outcome.data);
      else onNotTaken?.();
      return outcome;
    },
    onDone: goOn,
    onRefused: ({ message }, say) => say(message || t(failure), whatIsKept()),
    onFailed: (message, say, isLost) =>
      message ? say(message) : say(t(isLost ? 'network_error' : failure), whatIsKept()),
  });

  const leave = () => {
    setGuided(false);
    if (inspection.photos.unsent > 0)
      tellNextScreen(tellOfPhotos('shots_wait', 'shots_wait_unstored'), 'warning');
    leaveScreen?.();
  };
  const turnTo = (step: number) => {
    setIndex(step);
    // The next step has the same button in the same place: the second tap of a double tap would skip that step.
    ignoreQuickTap();
  };
  const back = () => {
    if (isHandedIn.current) return;
    if (index === 0) leave();
    else turnTo(index - 1);
  };
  const latestBack = useRef(back);
  latestBack.current = back;
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          latestBack.current();
          return true;
        }),
      [],
    ),
  );

  return {
    index,
    back,
    leave,
    /** Guests who have begun meanwhile go on: their position is looked for again at the end. */
    leaveWithoutPosition: (delay: number, onLeft?: () => void) => {
      if (!isGuided) return;
      setTimeout(() => {
        if (!isHere()) return;
        leave();
        tellNextScreen(t('inspection_needs_position'), 'danger');
        onLeft?.();
      }, delay);
    },
    next: () => {
      if (index < LAST_STEP) return turnTo(index + 1);
      // If the guest put it off while photos were being sent, and confirms again, that same upload goes on.
      isPutOff.current = false;
      setConfirming(true);
    },
    isGuided,
    begin: () => {
      // After a rejection the same photos and notes are handed in once more.
      inspection.change({ isHandedIn: false });
      setGuided(false);
    },
    setPosition: (found: Position) => {
      position.current = found;
      // In a garage the position may come only when the guest hands in. The guidelines would cover what they wait for.
      if (!isConfirming) setGuided(true);
    },
    isConfirming,
    stopConfirming: () => setConfirming(false),
    submit,
    isSending,
    work,
    /** Stops before the inspection itself is sent. All that was taken is kept. */
    putOff: () => {
      isPutOff.current = true;
      setConfirming(false);
    },
  };
}

export type Wizard = ReturnType<typeof useWizard>;

/** Shows the code with which the host comes to the inspection. The way back from there leads to the bookings. */
export function openCode(booking: ChangedBooking): void {
  openRoute('RentScreen');
  const inspection = pendingOf(booking);
  if (inspection) openRoute('CarInspectionQRCodeScreen', { inspection, bookingId: booking.id });
}
