import { useT } from 'App/base/translations/Translator';
import { draftNames, forgetDraft } from 'App/requests/drafts';
import { type Look, OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { trackSending, useIsBeingSent } from 'App/requests/trackSending';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { Id, Reservation } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import ReservationActions from 'App/state/reservation';
import { showMessage } from 'App/ui/windows/flashMessage';

export type Answer = 'accepted' | 'rejected';

/** What the request is then; a trip of today begins at once. */
const BECOMES: Record<Answer, readonly [Reservation['status'], ...Reservation['status'][]]> = {
  accepted: ['accepted', 'active'],
  rejected: ['pending_refund', 'withdrawn'],
};

/** The request as it is once it was answered, until it is read anew. */
export const answeredBy = (request: Reservation, answer: Answer | undefined): Reservation =>
  answer && request.status === 'requested' ? { ...request, status: BECOMES[answer][0] } : request;

const nameOf = (id: Id) => `answer/${id}`;
/** Whether this request is being answered, on whichever page. */
export const useIsAnswering = (id: Id) => useIsBeingSent(nameOf(id));

interface Listeners {
  onAnswered?: (answer: Answer) => void;
  /** The guest may have taken the request back meanwhile. */
  readAgain: () => void;
}

/** Sends the host's yes or no to a request. */
export function useRequestAnswer({ onAnswered, readAgain }: Listeners) {
  const t = useT();
  const dispatch = useAppDispatch();
  const answer = async (id: Id, status: Answer, reason: string | null) => {
    const look: Look<unknown> = async () => {
      const now = await api.getReservationDetails(id);
      if (!now.ok) return OUTCOME_UNKNOWN;
      dispatch(ReservationActions.reservationPatchSuccess(now.data));
      readAgain();
      // By its guest, or because the host said no.
      const isTakenBack = now.data.status === 'withdrawn' && now.data.reason !== reason;
      const isAnswered = BECOMES[status].includes(now.data.status) && !isTakenBack;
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
    send: (...given: Parameters<typeof answer>) => trackSending(nameOf(given[0]), () => answer(...given)),
    onDone: () => showMessage({ message: t('answer_sent') }),
    elsewhere: { done: 'answer_sent', failed: 'answer_not_sent' },
  });
}
