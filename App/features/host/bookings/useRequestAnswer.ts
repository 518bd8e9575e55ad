import { useT } from 'App/base/translations/Translator';
import { draftNames, forgetDraft } from 'App/requests/drafts';
import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { trackSending, useIsBeingSent } from 'App/requests/trackSending';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Id, Reservation } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import MyCarsActions, { MyCarsSelectors } from 'App/state/myCars';
import ReservationActions from 'App/state/reservation';
import { showMessage } from 'App/ui/windows/flashMessage';

export type Answer = 'accepted' | 'rejected';

/** The status that an answered request has next. A trip that begins today is "active" at once. */
const NEXT_STATUS: Record<Answer, readonly [Reservation['status'], ...Reservation['status'][]]> = {
  accepted: ['accepted', 'active'],
  rejected: ['pending_refund', 'withdrawn'],
};

/** The request as it looks with the host's answer, for the time until it has been read again. */
export const withAnswer = (request: Reservation, answer: Answer | undefined): Reservation =>
  answer && request.status === 'requested' ? { ...request, status: NEXT_STATUS[answer][0] } : request;

const answerName = (id: Id) => `answer/${id}`;

/** Whether any page is sending an answer to this request. */
export const useIsAnswering = (id: Id) => useIsBeingSent(answerName(id));

interface RequestAnswerOptions {
  onAnswered?: (answer: Answer) => void;
  /** Called when the answer did not get through: the guest may have withdrawn the request. */
  readAgain: () => void;
}

/** Sends the host's yes or no to a request. */
export function useRequestAnswer({ onAnswered, readAgain }: RequestAnswerOptions) {
  const t = useT();
  const dispatch = useAppDispatch();
  const answer = async (id: Id, status: Answer, reason: string | null) => {
    const look: Look<unknown> = async () => {
      const now = await api.getReservationDetails(id);
      if (!now.ok) return OUTCOME_UNKNOWN;
      dispatch(ReservationActions.reservationPatchSuccess(now.data));
      readAgain();
      // Requests that the host declined can be "withdrawn", too. Those carry the host's reason.
      const isWithdrawnByGuest = now.data.status === 'withdrawn' && now.data.reason !== reason;
      const isAnswered = NEXT_STATUS[status].includes(now.data.status) && !isWithdrawnByGuest;
      return isAnswered ? { kind: 'done', data: now.data } : null;
    };
    const send = () => dispatch(ReservationActions.reservationPatchRequest({ id, status, reason }));
    const outcome = await sendOrLook(send, look);
    if (outcome.kind === 'done') {
      forgetDraft(draftNames.reason(id));
      onAnswered?.(status);
    }
    return outcome;
  };
  return useSubmit({
    send: (...given: Parameters<typeof answer>) => trackSending(answerName(given[0]), () => answer(...given)),
    // Not elsewhere: above another request that waits, the host would take this for the answer to that one.
    onDone: () => showMessage({ message: t('answer_sent') }),
    elsewhere: { failed: 'answer_not_sent' },
  });
}

/** Lowers the number of open requests that "My cars" shows for a car. */
export function useLowerRequestCount(uuid: string) {
  const dispatch = useAppDispatch();
  const car = useAppSelector(({ myCars }) => MyCarsSelectors.getItem(myCars, uuid)[0]);
  return () => {
    const count = car?.bookingRequestsCount;
    if (count) dispatch(MyCarsActions.myCarsPatchRequest({ uuid, bookingRequestsCount: count - 1 }));
  };
}
