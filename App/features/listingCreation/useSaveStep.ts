import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { useIsHere } from 'App/requests/useIsHere';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { ListingPayload } from 'App/services/records';
import { outcomeOf } from 'App/services/refusal';
import { type RootState, useAppDispatch } from 'App/state';
import CarActions, { type CarStep } from 'App/state/car';
import { useStore } from 'react-redux';

const STEPS = {
  description: { finished: 0, number: 1, next: 'StepTwoStack' },
  preferences: { finished: 1, number: 2, next: 'StepThreeStack' },
  photos: { finished: 2, number: 3, next: 'StepFourStack' },
} as const satisfies Record<string, { finished: CarStep; number: number; next: string }>;

/**
 * Sends the whole listing at the end of a step, with what was entered on this page, and then opens the overview of all steps.
 * The step counts as finished only once the back end has the listing.
 */
export function useSaveStep(step: keyof typeof STEPS) {
  const t = useT();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { finished, number, next } = STEPS[step];
  const isHere = useIsHere();
  const sayFailed = (_: unknown, say: (text: string) => void) => say(t('listing_not_saved'));

  return useSubmit({
    send: async (fields: ListingPayload) => {
      dispatch(CarActions.carSet(fields, step));
      const { uuid: begun } = store.getState().car;
      if (begun) {
        // All of it is sent, and the host may have changed other parts on another device since this one has read them.
        const read = outcomeOf(await api.getIncomplete());
        // Signed out, or deleted here.
        if (store.getState().car.uuid !== begun) return { kind: 'cancelled' };
        if (read.kind === 'refused' || (read.kind === 'done' && read.data.uuid !== begun)) {
          // It was submitted or deleted there. The overview says so, and shows the one that the host has begun since.
          if (isHere()) openRoute(next);
          return { kind: 'cancelled' };
        }
        if (read.kind !== 'done') return read;
        dispatch(CarActions.carIncompleteSuccess(read.data));
      }
      const { type, uuid, activeData } = store.getState().car;
      const outcome = await dispatch(CarActions.carListingRequest({ type, uuid, content: activeData ?? {} }));
      if (outcome.kind !== 'done') return outcome;
      const { step: reached } = store.getState().car;
      if (reached === null || reached < finished) dispatch(CarActions.carStep(finished));
      const saved = { uuid: outcome.data.uuid, step: number };
      logEvent({ key: 'listing', data: saved }, ['firebase']);
      void streamEvent({ data: { type: 'listing', ...saved } });
      return outcome;
    },
    onDone: () => openRoute(next),
    onRefused: sayFailed,
    onFailed: sayFailed,
    elsewhere: { failed: 'listing_not_saved' },
  });
}
