/*
 * Takes an order to the checkout in steps: on iOS the location must be obtainable, then the
 * service must still report the car as available, and only then is the order logged and the
 * checkout opened. Logging and opening stand in onDone, while a refusal goes to onRefused.
 */
import { t } from 'App/base/translations/Translator';
import { getUserLocation } from 'App/context/location';
import { openRoute } from 'App/navigation/openRoute';
import { platformKind } from 'App/platform/device';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { ErrorBody, User } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { useAppDispatch, useAppSelector } from 'App/state';
import setting from 'App/state/setting';
import { reasonOf } from './offer';
import { checkoutOf, type Order, requestBookOf } from './order';

function tell(order: Order, member: User | null): void {
  const data = requestBookOf(order, member);
  logEvent({ key: 'request_book', data }, ['leanplum', 'firebase', 'appsflyer']);
  // The order of the keys matters: data.type is 'instant' or 'request', so it is kept as
  // booking_type and the later type names the event.
  void streamEvent({ data: { ...data, type: 'request_book', booking_type: data.type } });
}

/** Looks once more whether the car can be had, and goes on to the checkout. `refuse` hears why it can't. */
export function useCheckout(refuse: (refusal: ErrorBody) => void) {
  const dispatch = useAppDispatch();
  const member = useAppSelector(({ user }) => user.info);

  const canBeFound = async () => {
    try {
      // On other platforms the location isn't asked for and the order goes straight to the check.
      // A throw on iOS opens the location modal and cancels the order.
      if (platformKind === 'ios') await getUserLocation();
      return true;
    } catch {
      dispatch(setting.settingLocationModal({ forceShow: true }));
      return false;
    }
  };

  return useSubmit({
    send: async (order: Order): Promise<Outcome<Order>> => {
      if (!(await canBeFound())) return { kind: 'cancelled' };
      const wish = { listingUUID: order.car.uuid, ...order.instants };
      const outcome = outcomeOf(await api.checkAvailability(wish));
      // The service's answer is dropped and the order itself handed on, so onDone works with the
      // quote and period that were submitted.
      return outcome.kind === 'done' ? { kind: 'done', data: order } : outcome;
    },
    onDone: (order) => {
      tell(order, member);
      openRoute('CheckoutScreenStepOne', checkoutOf(order));
    },
    // Reasons that the page can show go to refuse and become its offer; others are only said.
    onRefused: (refusal, say) =>
      reasonOf(refusal) ? refuse(refusal) : say(refusal.message || t('something_went_wrong')),
  });
}
