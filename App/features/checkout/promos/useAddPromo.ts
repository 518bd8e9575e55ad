import { useT } from 'App/base/translations/Translator';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { useAppDispatch } from 'App/state';
import PromoActions from 'App/state/promo';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { type PromoBooking, promoQuery } from './promoRules';

export const reportAddedPromo = (code: string, expires: string | undefined) =>
  logEvent({ key: 'promo_code_added', data: { promo_code: code, promo_expiry_date: expires } }, [
    'leanplum',
    'appsflyer',
  ]);

/** `onAnswered` is called when the service has accepted the code or refused it, not when the request has failed. */
export function useAddPromo(booking: PromoBooking, onAnswered: () => void) {
  const t = useT();
  const dispatch = useAppDispatch();
  const readPromos = () => dispatch(PromoActions.promoRequest(promoQuery(booking)));
  return useSubmit({
    send: async (code: string) => {
      logEvent({ key: 'add_promo_code' }, ['leanplum']);
      const answer = await api.addPromo({ code });
      if (answer.ok) {
        readPromos();
        reportAddedPromo(code, answer.data.expires);
      }
      return answer;
    },
    onDone: () => {
      onAnswered();
      showFlashMessage(t('promo_success_redeem'), 'success');
    },
    onRefused: ({ errors, message }, say) => {
      if (errors) onAnswered();
      // Perhaps by an earlier try whose answer got lost: then the list lacks the promo.
      if (errors?.includes('promo_code_is_used')) readPromos();
      say(errors?.[0] ? t(errors[0], {}, message) : message || t('something_went_wrong'));
    },
  });
}
