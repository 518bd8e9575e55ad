/*
 * Asks for a star rating and a few words about a trip in a modal, sends them, and then either
 * leaves or offers a store rating. The dialog itself holds the review state and hands it to the
 * form, so the answer to a request does not depend on the form being on screen. The rating that
 * was sent comes back through a callback, which decides between the store prompt and the way out.
 * Hiding the modal and opening the bookings go together in one function that both contents share.
 */
import { APP_INFO } from 'App/base/appInfo';
import { useT } from 'App/base/translations/Translator';
import { openStorePage } from 'App/context/openStorePage';
import { ReviewField } from 'App/domain/booking/ReviewField';
import { openRoute } from 'App/navigation/openRoute';
import { draftNames, useDraft, useSendDraft } from 'App/requests/drafts';
import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormScope } from 'App/ui/forms/FormScope';
import { StarRatingInput } from 'App/ui/forms/StarRatingInput';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { ScrollingContent } from 'App/ui/pages/ScrollingContent';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** From this many stars on, the guest may want to tell others. */
const GOOD = 4;

interface FeedbackDialogProps {
  visible: boolean;
  /**
   * Both names the draft and goes with the request, so the words kept and the words sent belong to
   * the same booking.
   */
  bookingId: Id;
  hideModal: () => void;
}

/** Asks how the trip was. Only its own buttons close it, and lead to the bookings. */
export function FeedbackDialog({ visible, bookingId, hideModal }: FeedbackDialogProps) {
  const t = useT();
  const [asksForStore, setAsksForStore] = useState(false);
  // The one way out, used by the form, by the store prompt and after a low rating. Nothing else
  // here calls `hideModal`.
  const leave = () => {
    hideModal();
    openRoute('RentScreen');
  };
  // With `GOOD` at 4, a rating of 5 swaps the form for the store prompt and leaves the modal open.
  // A rating of 3 closes it, and the thanks wait for the next screen unless `isTold` says they
  // were given.
  const review = useTripReview(bookingId, (rating, isTold) => {
    if (rating >= GOOD) return setAsksForStore(true);
    leave();
    if (!isTold) tellNextScreen(t('review_thanks'), 'success');
  });
  return (
    <BottomModal
      visible={visible}
      centered
      accessibilityLabel={t('inspection_how_was_experience')}
      contentStyle={styles.box}
    >
      <ScrollingContent>
        {asksForStore ? <StorePrompt leave={leave} /> : <TripReviewForm review={review} leave={leave} />}
      </ScrollingContent>
    </BottomModal>
  );
}

/** To be called outside the dialog: that closes when a link opens another page, and the answer would not be heard. */
function useTripReview(bookingId: Id, onReviewed: (rating: number, isTold: boolean) => void) {
  // The draft holds both words and stars, and the same `name` goes to `useSendDraft`, so what is
  // edited and what is sent are one draft.
  const { name, draft, write } = useDraft(draftNames.review('renter', bookingId));
  const { words, stars } = draft;
  const { isSending, submit } = useSendDraft({
    name,
    thanks: 'review_thanks',
    // On success the answer's data is replaced by the stars that were sent, since `onDone` needs
    // the rating to choose what comes next. A failed answer is passed on as it came.
    send: async () => {
      const answer = await api.rentReview({ review: words, rating: stars, bookingId });
      return answer.ok ? { ...answer, data: stars } : answer;
    },
    onDone: onReviewed,
  });
  return { words, stars, write, isSending, submit };
}

interface TripReviewFormProps {
  /**
   * Derived from the hook, so a change to what it returns reaches this form through the type
   * checker.
   */
  review: ReturnType<typeof useTripReview>;
  leave: () => void;
}

function TripReviewForm({ review, leave }: TripReviewFormProps) {
  const { words, stars, write, isSending, submit } = review;
  const t = useT();
  // Set when the guest tries to send, so an untouched form shows no fault. The fault also asks for
  // blank words at render time and thus goes away with the first visible character.
  const [isMissing, setMissing] = useState(false);
  const send = () => {
    // Words of spaces only count as missing: "  " trims to an empty string, the fault shows and
    // nothing is sent. The trimming is for this check alone, and the request carries the words as
    // typed.
    setMissing(!words.trim());
    if (words.trim()) void submit();
  };
  return (
    <FormScope form={{ isSubmitting: isSending, handleSubmit: send }}>
      <View style={styles.form}>
        <AppText tKey="inspection_how_was_experience" accessibilityRole="header" subheader bold centered />
        <AppText tKey="inspection_tell_us" centered />
        <StarRatingInput rating={stars} onChange={(given) => write({ stars: given })} />
        <ReviewField
          value={words}
          onChangeText={(text) => write({ words: text })}
          fault={isMissing && !words.trim() ? t('review_is_required') : undefined}
        />
        <SendingPlace isSending={isSending} height={BUTTONS}>
          <FormButton title="submit_btn" onPress={send} />
          <Button small transparent title="not_now_btn" onPress={leave} />
        </SendingPlace>
      </View>
    </FormScope>
  );
}

/**
 * Worked out once when the module loads. Any platform other than iOS gets the Play store name.
 */
const STORE = APP_INFO.PLATFORM_OS === 'ios' ? 'App store' : 'Play store';

function StorePrompt({ leave }: { leave: () => void }) {
  // The modal is closed and the bookings are opened before the store page, so the guest comes back
  // to the bookings and not to this prompt.
  const rate = () => {
    leave();
    openStorePage();
  };
  return (
    <View style={styles.prompt}>
      <PictureView picture={Images.ratingIllustration} width="100%" height={140} />
      <AppText tKey="we_would_love_your_feedback" accessibilityRole="header" display primaryColor centered />
      <AppText tKey="give_us_rating_store" value={{ value: STORE }} centered lh={21} />
      <View style={styles.buttons}>
        <Button small transparent title="no_thanks" onPress={leave} buttonStyles={styles.button} />
        <Button small title="sure_btn" onPress={rate} buttonStyles={styles.button} />
      </View>
    </View>
  );
}

/**
 * Height given to the place of the form's buttons. It is declared below its use, which works
 * because the form reads it while rendering, after the whole module has run.
 */
const BUTTONS = 60 + Metrics.halfSection + scale(36);

const styles = StyleSheet.create({
  box: { padding: Metrics.section },
  form: { gap: Metrics.halfSection },
  prompt: { gap: Metrics.section },
  buttons: { flexDirection: 'row', gap: Metrics.halfSection },
  button: { flex: 1 },
});
