/*
 * Returns a function that asks the back end to delete one listing and then brings the app's state
 * in line with the outcome. The request goes through `sendOrLook` along with `look`, which reads
 * the host's cars anew and tells by the uuid whether the listing is gone. Anything but `done`
 * leaves the list as it is and asks for it again.
 */
import { useT } from 'App/base/translations/Translator';
import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import type { HostListing } from 'App/services/records';
import { presentPerson } from 'App/services/session';
import { type RootState, useAppDispatch } from 'App/state';
import CarActions from 'App/state/car';
import MyCarsActions from 'App/state/myCars';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useStore } from 'react-redux';

/** Takes a car down. It leaves the host's list only once the back end has agreed, and the host is told either way. */
export function useDeleteCar() {
  const t = useT();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  return async (item: HostListing): Promise<void> => {
    const isPresent = presentPerson();
    const look = async () => {
      const answer = await api.getMyCars();
      if (!answer.ok) return OUTCOME_UNKNOWN;
      return answer.data.some(({ uuid }) => uuid === item.uuid)
        ? null
        : { kind: 'done' as const, data: null };
    };
    const outcome = await sendOrLook<unknown>(() => api.deleteListing(item), look);
    // `isPresent` was taken before the wait. When it answers false now, neither the state is
    // touched nor a message shown.
    if (!isPresent()) return;
    if (outcome.kind === 'done') {
      dispatch(MyCarsActions.myCarsDelete({ item }));
      // Read from the store after the wait, as the car held there may have changed since the last
      // render. Another car stays.
      if (store.getState().car.uuid === item.uuid) dispatch(CarActions.carReset());
      showMessage({ message: t('listing_deleted'), type: 'success' });
      return;
    }
    // Only a refusal brings a text of its own; other outcomes show the title alone.
    const reason = outcome.kind === 'refused' ? outcome.refusal.message : undefined;
    showMessage({ message: t('listing_not_deleted'), description: reason, type: 'danger' });
    void dispatch(MyCarsActions.myCarsRequest());
  };
}
