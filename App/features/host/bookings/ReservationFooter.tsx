import { useT } from 'App/base/translations/Translator';
import { FooterBar } from 'App/domain/booking/FooterBar';
import type { Reservation } from 'App/services/records';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Colors } from 'App/ui/theme/Colors';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useRef } from 'react';
import { AnswerButtons } from './AnswerButtons';
import { SupportFooter } from './SupportFooter';
import { type Answer, useIsAnswering, useLowerRequestCount, useRequestAnswer } from './useRequestAnswer';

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
  /** The answer that the host gave on this page. */
  given?: Answer;
  onGiven: (answer: Answer) => void;
  readAgain: () => void;
}

/** What the host can do about the booking now. */
export function ReservationFooter({ reservation, given, onGiven, readAgain }: ReservationFooterProps) {
  const { id, status, listing } = reservation;
  const lowerRequestCount = useLowerRequestCount(listing.uuid);
  const { submit } = useRequestAnswer({
    readAgain,
    onAnswered: (answer) => {
      onGiven(answer);
      lowerRequestCount();
    },
  });
  const isSending = useIsAnswering(id);
  useRequestEnd(status, given !== undefined, isSending, readAgain);
  if (status !== 'requested')
    return SUPPORTED.includes(status) ? <SupportFooter reservation={reservation} /> : null;
  return (
    <FooterBar>
      {given ? (
        <GivenAnswer answer={given} />
      ) : (
        <AnswerButtons
          bookingId={id}
          loading={isSending}
          accept={() => void submit(id, 'accepted', null)}
          reject={(reason) => void submit(id, 'rejected', reason)}
        />
      )}
    </FooterBar>
  );
}

const ANSWERS = {
  accepted: { text: 'request_accepted', color: Colors.greenDark },
  rejected: { text: 'request_declined', color: Colors.error },
} as const;

/** Stands in place of the buttons until the booking has been read again. */
const GivenAnswer = ({ answer }: { answer: Answer }) => (
  <MarkedText tKey={ANSWERS[answer].text} caption lighter centered mark={{ color: ANSWERS[answer].color }} />
);

/**
 * Reads the booking again after the host has answered it on another page, and tells the host on this one when the guest has
 * withdrawn the request.
 */
function useRequestEnd(
  status: Reservation['status'],
  isAnsweredHere: boolean,
  isSending: boolean,
  readAgain: () => void,
) {
  const t = useT();
  const lastStatus = useRef(status);
  const wasAnswerSent = useRef(false);
  useEffect(() => {
    if (isSending) wasAnswerSent.current = true;
    else if (wasAnswerSent.current && !isAnsweredHere) readAgain();
  }, [isSending]);
  useEffect(() => {
    const isWithdrawn = lastStatus.current === 'requested' && status === 'withdrawn';
    if (isWithdrawn && !wasAnswerSent.current) showFlashMessage(t('request_over'), 'warning');
    lastStatus.current = status;
  }, [status]);
}
