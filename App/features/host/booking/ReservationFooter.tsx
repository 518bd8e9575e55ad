/*
 * Chooses the footer by the booking's status: answer buttons for a request, support for a booking
 * under way or completed, otherwise nothing. An answer given here is reported to the parent
 * through `onGiven` and lowers the car's count of waiting requests. Meanwhile `useOtherAnswers`
 * watches for answers and withdrawals from elsewhere, and has the booking read again or tells the
 * host.
 */
import { useT } from 'App/base/translations/Translator';
import type { Reservation } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import MyCarsActions, { MyCarsSelectors } from 'App/state/myCars';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';
import { type Answer, useIsAnswering, useRequestAnswer } from '../requests/useRequestAnswer';
import { RequestFooter } from './RequestFooter';
import { SupportFooter } from './SupportFooter';

const SUPPORTED: readonly Reservation['status'][] = [
  'accepted',
  'active',
  'completed',
  'return_car',
  'start_driving',
  'waiting_for_inspection',
];

interface ReservationFooterProps {
  reservation: Reservation;
  /** The answer that was given here. */
  given?: Answer;
  onGiven: (answer: Answer) => void;
  readAgain: () => void;
}

/** What the host can do about the booking now. */
export function ReservationFooter({ reservation, given, onGiven, readAgain }: ReservationFooterProps) {
  const { id, status, listing } = reservation;
  const countOneLess = useOneRequestLess(listing.uuid);
  const request = useRequestAnswer({
    readAgain,
    onAnswered: (answer) => {
      onGiven(answer);
      countOneLess();
    },
  });
  const isSending = useIsAnswering(id);
  useOtherAnswers(status, given !== undefined, isSending, readAgain);
  // `isSending` follows the spread and so replaces the one in `request`: the buttons go by what
  // `useIsAnswering` says about this booking.
  if (status === 'requested')
    return <RequestFooter id={id} given={given} {...request} isSending={isSending} />;
  return SUPPORTED.includes(status) ? <SupportFooter reservation={reservation} /> : null;
}

/** A request can also end by its guest, or by its host from another page or phone. */
function useOtherAnswers(
  status: Reservation['status'],
  isGivenHere: boolean,
  isSending: boolean,
  readAgain: () => void,
) {
  const t = useT();
  // The status at the last run of the effect below. It starts as the current one, so a page opened
  // on a withdrawn booking shows no message.
  const before = useRef(status);
  // Stays true from the first sending on, also after the sending has ended.
  const hasAnswered = useRef(false);
  // Acts when a sending ends: false, true, false reads the booking again, unless the answer was
  // given here. On the first run nothing has been sent, so nothing is read.
  useEffect(() => {
    if (isSending) hasAnswered.current = true;
    else if (hasAnswered.current && !isGivenHere) readAgain();
  }, [isSending]);
  useEffect(() => {
    // Perhaps while its host was about to answer.
    const isOver = before.current === 'requested' && status === 'withdrawn';
    // Only the step from "requested" to "withdrawn" is reported, and not to a host who has sent an
    // answer, since their sending has its own outcome.
    if (isOver && !hasAnswered.current) showFlashMessage(t('request_over'), 'warning');
    before.current = status;
  }, [status]);
}

/** The host's own cars say how many requests wait. */
function useOneRequestLess(uuid: string) {
  const dispatch = useAppDispatch();
  const [car] = useAppSelector(({ myCars }) => MyCarsSelectors.getItem(myCars, uuid));
  return () => {
    // An unknown car, a missing count and 0 are all left alone, so the number can't fall below
    // zero. A count of 3 becomes 2.
    const count = car?.bookingRequestsCount;
    if (count) dispatch(MyCarsActions.myCarsPatchRequest({ uuid, bookingRequestsCount: count - 1 }));
  };
}
