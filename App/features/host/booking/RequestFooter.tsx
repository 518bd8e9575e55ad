/*
 * Shows either the buttons for answering a request or the answer already given. The parent owns
 * both the sending and `given`: a press goes out through `submit`, and once the parent passes the
 * answer back, a coloured text replaces the buttons.
 */
import type { Reservation } from 'App/services/records';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Colors } from 'App/ui/theme/Colors';
import { AnswerButtons } from '../requests/AnswerButtons';
import type { Answer, useRequestAnswer } from '../requests/useRequestAnswer';
import { FooterBar } from './FooterBar';

const OUTCOMES = {
  accepted: { text: 'request_accepted', color: Colors.greenDark },
  rejected: { text: 'request_declined', color: Colors.error },
} as const;

/**
 * Takes in the whole result of `useRequestAnswer`, so that the parent can spread it into the
 * props.
 */
interface RequestFooterProps extends ReturnType<typeof useRequestAnswer> {
  id: Reservation['id'];
  /** The answer that was given here. */
  given?: Answer;
}

/** The host answers a request, and reads what they have said until the booking is read anew. */
export function RequestFooter({ id, given, isSending, submit }: RequestFooterProps) {
  // Undefined until an answer is given, which keeps the buttons in place.
  const outcome = given && OUTCOMES[given];
  return (
    <FooterBar>
      {outcome ? (
        <MarkedText tKey={outcome.text} caption lighter centered mark={{ color: outcome.color }} />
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
