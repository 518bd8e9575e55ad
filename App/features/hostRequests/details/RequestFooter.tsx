/*
 * Lets the host accept or reject a requested booking and then swaps the buttons for a line of text
 * with the outcome. An answer goes through useSubmit to the reservation patch; on success the
 * outcome is kept in local state and the car's count of open requests in the store goes down. Any
 * other result asks the parent to read the booking again.
 */
import type { Reservation } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import MyCarsActions, { MyCarsSelectors } from 'App/state/myCars';
import ReservationActions from 'App/state/reservation';
import { MarkedText } from 'App/ui/MarkedText';
import { Colors } from 'App/ui/theme/Colors';
import { useSubmit } from 'App/ui/useSubmit';
import { useState } from 'react';
import { AnswerButtons } from '../AnswerButtons';
import { FooterBar } from './FooterBar';

type Answer = 'accepted' | 'rejected';

const OUTCOMES = {
  accepted: { text: 'request_accepted', color: Colors.greenDark },
  rejected: { text: 'request_declined', color: Colors.error },
} as const;

interface RequestFooterProps {
  reservation: Reservation;
  readAgain: () => void;
}

/** The host answers a request, and reads what they have said until the booking is read anew. */
export function RequestFooter({ reservation, readAgain }: RequestFooterProps) {
  const { id, listing } = reservation;
  const dispatch = useAppDispatch();
  const [car] = useAppSelector(({ myCars }) => MyCarsSelectors.getItem(myCars, listing.uuid));
  // Undefined until an answer has gone through. It lives only in this component, so it is gone
  // once the footer unmounts.
  const [given, setGiven] = useState<Answer>();

  // Keeps the car's request count in step without loading the cars again: 3 becomes 2. With no
  // such car in the store, or a count of 0 or none, nothing is sent, so the count cannot drop
  // below zero.
  const countOneLess = () => {
    const { uuid, bookingRequestsCount = 0 } = car ?? {};
    if (!uuid || !bookingRequestsCount) return;
    dispatch(MyCarsActions.myCarsPatchRequest({ uuid, bookingRequestsCount: bookingRequestsCount - 1 }));
  };
  const { isSending, submit } = useSubmit({
    send: async (status: Answer, reason: string | null) => {
      const outcome = await dispatch(ReservationActions.reservationPatchRequest({ id, status, reason }));
      // Only a finished patch may set the outcome and lower the count; doing either earlier would
      // show an answer that the back end may not have taken.
      if (outcome.kind === 'done') {
        setGiven(status);
        countOneLess();
      } else {
        // The guest may have taken the request back meanwhile, or only the answer got lost.
        readAgain();
      }
      return outcome;
    },
  });
  const outcome = given && OUTCOMES[given];
  return (
    <FooterBar>
      {outcome ? (
        <MarkedText tKey={outcome.text} caption lighter centered mark={{ color: outcome.color }} />
      ) : (
        <AnswerButtons
          loading={isSending}
          accept={() => void submit('accepted', null)}
          reject={(reason) => void submit('rejected', reason)}
        />
      )}
    </FooterBar>
  );
}
