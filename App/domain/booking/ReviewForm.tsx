/*
 * Asks a renter or a host for stars and words in a centred window and sends them to the back end.
 * What is entered goes straight into a draft named after the writer's role and the booking, and
 * the fields show that draft. `useSendDraft` runs the sending; once the answer is good, the caller
 * gets the review and the writer is thanked. Closing the window leaves the draft alone, so an
 * unfinished review is there again next time.
 */
import { useT } from 'App/base/translations/Translator';
import { draftNames, useDraft, useSendDraft } from 'App/requests/drafts';
import { api } from 'App/services/api';
import type { Id, Review } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { FormScope } from 'App/ui/forms/FormScope';
import { StarRatingInput } from 'App/ui/forms/StarRatingInput';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { ScrollingContent } from 'App/ui/pages/ScrollingContent';
import { useLater } from 'App/ui/pages/useLater';
import { AppText } from 'App/ui/text/AppText';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { StyleSheet, View } from 'react-native';
import { ReviewField } from './ReviewField';

/** Who writes. */
export type Reviewer = 'renter' | 'host';

/**
 * `as const` keeps the texts as literal keys, which `tKey` and `t` can check; as plain strings
 * they would lose that.
 */
const TEXTS = {
  renter: { title: 'how_was_your_experience', subtitle: 'your_feedback_is_important' },
  host: { title: 'how_was_your_guest', subtitle: 'help_others_genuine_feedback' },
} as const;

interface ReviewFormProps {
  type: Reviewer;
  bookingId: Id;
  visible: boolean;
  hideModal: () => void;
  /** Called when the back end has the review, even if the writer has left the page. */
  onReviewed: (review: Review) => void;
}

/** Asks for a review. Stars and words are kept on the device until the back end has them. */
export function ReviewForm({ type, bookingId, visible, hideModal, onReviewed }: ReviewFormProps) {
  const t = useT();
  const later = useLater();
  const { title, subtitle } = TEXTS[type];
  // The name holds both role and booking, so reviews of different bookings, or from the two sides
  // of one, do not overwrite each other.
  const { name, draft, write } = useDraft(draftNames.review(type, bookingId));
  // The same object is sent and later handed to `onReviewed`, so the caller gets just what the
  // back end received.
  const review: Review = { rating: draft.stars, review: draft.words };
  const { isSending, submit } = useSendDraft({
    name,
    thanks: 'review_thanks',
    // The host's review and the renter's go to different endpoints with the same body. The answer
    // is returned in either case, because `useSendDraft` has to learn of a failure as well.
    send: async () => {
      const body = { ...review, bookingId };
      const answer = await (type === 'host' ? api.hostReview(body) : api.rentReview(body));
      if (answer.ok) onReviewed(review);
      return answer;
    },
    // Waits until the form has slid away, which would cover the message.
    onDone: (_, isTold) => {
      // `isTold` means that the thanks were given already, so a second message is left out.
      // Otherwise it follows after 800 milliseconds.
      if (!isTold) later(800, () => showFlashMessage(t('review_thanks'), 'success'));
    },
  });
  // Does nothing while the review is being sent. The window and the "not now" button both close
  // through here, so neither can hide a form whose result is still open.
  const close = () => {
    if (!isSending) hideModal();
  };
  // Zero stars count as no rating, and words made of spaces alone as no text: 4 stars with "  "
  // leave the button disabled.
  const isComplete = draft.stars > 0 && draft.words.trim() !== '';
  return (
    <BottomModal centered visible={visible} hideModal={close} accessibilityLabel={t(title)}>
      <FormScope form={{ isSubmitting: isSending, handleSubmit: submit }}>
        <ScrollingContent>
          <View style={styles.form}>
            <AppText tKey={title} accessibilityRole="header" display bold centered primaryColor />
            <AppText tKey={subtitle} centered />
            <StarRatingInput rating={draft.stars} onChange={(stars) => write({ stars })} />
            <ReviewField value={draft.words} onChangeText={(words) => write({ words })} />
            <SendingPlace isSending={isSending} height={scale(36)}>
              <View style={styles.buttons}>
                <Button small transparent title="not_now_btn" onPress={close} buttonStyles={styles.button} />
                <Button
                  small
                  secondary
                  disabled={!isComplete}
                  title="submit_btn"
                  onPress={submit}
                  buttonStyles={styles.button}
                />
              </View>
            </SendingPlace>
          </View>
        </ScrollingContent>
      </FormScope>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12, padding: Metrics.section },
  buttons: { flexDirection: 'row', gap: Metrics.halfSection },
  button: { flex: 1 },
});
