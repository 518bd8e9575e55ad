import { t } from 'App/base/translations/Translator';
import { getUserLocation } from 'App/context/location';
import type { InspectionType } from 'App/domain/inspection/submission';
import { openRoute } from 'App/navigation/openRoute';
import { onBackButton } from 'App/platform/backButton';
import { endDoubleTap } from 'App/platform/taps';
import { useIsHere } from 'App/requests/useIsHere';
import { useSubmit } from 'App/requests/useSubmit';
import type { Booking, ChangedBooking, Position } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { showFlashMessage, showMessage } from 'App/ui/windows/flashMessage';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { handIn } from './handIn';
import type { Inspection } from './useInspection';

const LAST_STEP = 2;

/** Where a photo was taken. */
function stepOf(shot: string): number {
  if (/^(covers|return)\//.test(shot)) return 0;
  return shot.startsWith('odometer/') ? LAST_STEP : 1;
}

/** What takes time once the guest has agreed; until the last of it they can still leave. */
type Work = 'position' | 'photos' | 'inspection';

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
  const stage = useRef<'open' | 'handed in' | 'staying'>('open');
  const isPutOff = useRef(false);
  const [work, setWork] = useState<Work>('position');
  const leaveScreen = useGoBack();
  const isHere = useIsHere();

  const { submit, isSending } = useSubmit({
    send: async (): Promise<Outcome<ChangedBooking>> => {
      isPutOff.current = false;
      setWork('position');
      position.current ??= await getUserLocation().catch(() => null);
      if (!position.current) return { kind: 'failed', message: t('inspection_needs_position') };
      setWork('photos');
      if (!(await inspection.send())) {
        const refused = inspection.refused();
        if (!refused) return { kind: 'failed', message: t('shots_not_sent') };
        // There it can be removed.
        setConfirming(false);
        setIndex(stepOf(refused.name));
        return { kind: 'failed', message: t('shot_refused', { value: refused.reason }) };
      }
      if (isPutOff.current) return { kind: 'cancelled' };
      setWork('inspection');
      const outcome = await handIn(options, position.current);
      if (outcome.kind === 'done') {
        stage.current = 'handed in';
        inspection.close();
        onHandedIn(outcome.data);
      } else onNotTaken?.();
      return outcome;
    },
    onDone: goOn,
    onRefused: ({ message }, say) => say(message || t(failure), t('inspection_kept')),
    onFailed: (message, say, isLost) =>
      message ? say(message) : say(t(isLost ? 'network_error' : failure), t('inspection_kept')),
  });

  const leave = () => {
    setGuided(false);
    if (inspection.unsent > 0) showMessage({ message: t('shots_wait'), type: 'warning' });
    leaveScreen?.();
  };
  const turnTo = (step: number) => {
    setIndex(step);
    // The same button stands there for the next step.
    endDoubleTap();
  };
  const back = () => {
    if (stage.current === 'staying') return;
    if (index === 0) leave();
    else turnTo(index - 1);
  };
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
  const confirm = () => {
    // What was put off and is still on its way goes on from where it is.
    isPutOff.current = false;
    setConfirming(true);
  };
  const latestBack = useRef(back);
  latestBack.current = back;
  useFocusEffect(
    useCallback(() => {
      // Back from the code: there is nothing left to do here.
      if (stage.current === 'handed in') openRoute('RentScreen');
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
    next: () => (index === LAST_STEP ? confirm() : turnTo(index + 1)),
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
    work,
    /** All that was taken is kept. */
    putOff: () => {
      isPutOff.current = true;
      setConfirming(false);
    },
    /** The screen has something left to do after the inspection. */
    stay: () => {
      stage.current = 'staying';
    },
  };
}

export type Wizard = ReturnType<typeof useWizard>;
