import { t } from 'App/base/translations/Translator';
import { onBackButton } from 'App/platform/backButton';
import type { Booking, ChangedBooking, Position } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { getUserLocation } from 'App/shell/location';
import { openRoute } from 'App/shell/navigation/openRoute';
import { showFlashMessage, showMessage } from 'App/ui/flashMessage';
import { useGoBack } from 'App/ui/useGoBack';
import { useIsHere } from 'App/ui/useIsHere';
import { useSubmit } from 'App/ui/useSubmit';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { handIn } from './handIn';
import type { InspectionType } from './submission';
import type { Inspection } from './useInspection';

const LAST_STEP = 2;

export interface WizardOptions {
  item: Booking;
  type: InspectionType;
  inspection: Inspection;
  /** Translation key of what is said when the inspection can't be handed in. */
  failure: string;
  /** It counts wherever the guest is by then. */
  onHandedIn: (booking: ChangedBooking) => void;
  /** Only for whoever is still here. */
  goOn: (booking: ChangedBooking) => void;
  /** It was sent, and not taken. */
  onNotTaken?: () => void;
}

/** Steps, guidelines, position and the question at the end: what both inspections share. */
export function useWizard(options: WizardOptions) {
  const { inspection, failure, onHandedIn, goOn, onNotTaken } = options;
  const [index, setIndex] = useState(0);
  const [isGuided, setGuided] = useState(true);
  const [isConfirming, setConfirming] = useState(false);
  const position = useRef<Position | null>(null);
  const isHandedIn = useRef(false);
  const leaveScreen = useGoBack();
  const isHere = useIsHere();

  const { submit, isSending } = useSubmit({
    send: async (): Promise<Outcome<ChangedBooking>> => {
      position.current ??= await getUserLocation().catch(() => null);
      if (!position.current) return { kind: 'failed', message: t('inspection_needs_position') };
      if (!(await inspection.send())) return { kind: 'failed', message: t('shots_not_sent') };
      const outcome = await handIn(options, position.current);
      if (outcome.kind === 'done') {
        isHandedIn.current = true;
        inspection.close();
        onHandedIn(outcome.data);
      } else onNotTaken?.();
      return outcome;
    },
    onDone: goOn,
    onRefused: ({ message }, say) => say(t(failure), message ?? t('inspection_kept')),
    onFailed: (message, say) => (message ? say(message) : say(t(failure), t('inspection_kept'))),
  });

  const leave = () => {
    setGuided(false);
    if (inspection.unsent > 0) showMessage({ message: t('inspection_kept'), type: 'warning' });
    leaveScreen?.();
  };
  const back = () => (index === 0 ? leave() : setIndex(index - 1));
  /** Whoever has begun by then goes on: the position is looked for again at the end. */
  const leaveWithoutPosition = (delay: number, onLeft?: () => void) => {
    if (!isGuided) return;
    setTimeout(() => {
      if (!isHere()) return;
      leave();
      showFlashMessage(t('inspection_needs_position'), 'danger');
      onLeft?.();
    }, delay);
  };
  const latestBack = useRef(back);
  latestBack.current = back;
  useFocusEffect(
    useCallback(() => {
      // Back from the code: there is nothing left to do here.
      if (isHandedIn.current) openRoute('RentScreen');
      return onBackButton(() => {
        latestBack.current();
        return true;
      });
    }, []),
  );

  return {
    index,
    back,
    leave,
    leaveWithoutPosition,
    next: () => (index === LAST_STEP ? setConfirming(true) : setIndex(index + 1)),
    isGuided,
    begin: () => setGuided(false),
    found: (found: Position) => {
      position.current = found;
      setGuided(true);
    },
    isConfirming,
    stopConfirming: () => setConfirming(false),
    submit,
    isSending,
    /** The screen has something left to do after the inspection. */
    stay: () => {
      isHandedIn.current = false;
    },
  };
}

export type Wizard = ReturnType<typeof useWizard>;
