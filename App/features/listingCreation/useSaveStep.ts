import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent, streamEvent } from 'App/services/analytics';
import type { ListingPayload } from 'App/services/records';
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
  const sayFailed = (_: unknown, say: (text: string) => void) => say(t('listing_not_saved'));

  return useSubmit({
    send: async (fields: ListingPayload) => {
      dispatch(CarActions.carSet(fields, step));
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
