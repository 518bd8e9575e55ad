/*
 * Asks for stars and a few words about a booking in a modal and sends them. Formik holds both
 * values and passes them to `submit`, which adds the booking's id and picks the endpoint by who
 * writes. On success the values go to `onReviewed`; `hideModal` is not called then, so closing the
 * modal is up to the caller.
 */
import { useT } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { Id, Review } from 'App/services/records';
import { AppText } from 'App/ui/AppText';
import { BottomModal } from 'App/ui/BottomModal';
import { Button } from 'App/ui/Button';
import { FormScope } from 'App/ui/FormScope';
import { ScrollingContent } from 'App/ui/ScrollingContent';
import { StarRatingInput } from 'App/ui/StarRatingInput';
import { SendingPlace } from 'App/ui/SubmitButton';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useSubmit } from 'App/ui/useSubmit';
import { useFormik } from 'formik';
import { StyleSheet, View } from 'react-native';
import { ReviewField } from './ReviewField';

/** Who writes. */
export type Reviewer = 'renter' | 'host';

/**
 * Translation keys for each kind of reviewer. A new kind needs an entry here, or the lookup by
 * `type` no longer compiles.
 */
const TEXTS = {
  renter: { title: 'how_was_your_experience', subtitle: 'your_feedback_is_important' },
  host: { title: 'how_was_your_guest', subtitle: 'help_others_genuine_feedback' },
};

interface ReviewFormProps {
  type: Reviewer;
  bookingId: Id;
  visible: boolean;
  hideModal: () => void;
  onReviewed: (review: Review) => void;
}

/** Stars and words stay until they have arrived. */
export function ReviewForm({ type, bookingId, visible, hideModal, onReviewed }: ReviewFormProps) {
  const t = useT();
  const { title, subtitle } = TEXTS[type];
  const { isSending, submit } = useSubmit({
    send: (review: Review) => {
      // The id is added only to what is sent; `onReviewed` gets the form's values without it.
      const body = { ...review, bookingId };
      return type === 'host' ? api.hostReview(body) : api.rentReview(body);
    },
    // `form` is declared further down, because `useFormik` needs `submit` first. Reading it here
    // works since this runs only after the render has finished.
    onDone: () => onReviewed(form.values),
    waitsForReturn: true,
  });
  const form = useFormik({ initialValues: { rating: 0, review: '' }, onSubmit: submit });
  // Serves both the modal's own dismissal and the "not now" button. While a review is on its way,
  // neither does anything, so the form stays until the answer is known.
  const close = () => {
    if (!isSending) hideModal();
  };
  // A rating of 0 means that no star was chosen yet. Five stars with "   " as the words stay
  // incomplete, as the trimmed text is empty. The trimming serves this check alone: the words are
  // sent as they were typed.
  const isComplete = form.values.rating > 0 && form.values.review.trim() !== '';
  return (
    <BottomModal centered visible={visible} hideModal={close} accessibilityLabel={t(title)}>
      <FormScope form={form}>
        <ScrollingContent>
          <View style={styles.form}>
            <AppText tKey={title} accessibilityRole="header" display bold centered primaryColor />
            <AppText tKey={subtitle} centered />
            <StarRatingInput
              rating={form.values.rating}
              onChange={(rating) => form.setFieldValue('rating', rating)}
            />
            <ReviewField form={form} />
            <SendingPlace isSending={isSending} height={scale(36)}>
              <View style={styles.buttons}>
                <Button small transparent title="not_now_btn" onPress={close} buttonStyles={styles.button} />
                <Button
                  small
                  secondary
                  disabled={!isComplete}
                  title="submit_btn"
                  onPress={form.handleSubmit}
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
