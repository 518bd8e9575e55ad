import { t } from 'App/base/translations/Translator';
import { ReviewField } from 'App/features/rentals/booking/ReviewField';
import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { AppText } from 'App/ui/AppText';
import { Button } from 'App/ui/Button';
import { FormButton } from 'App/ui/FormButton';
import { FormScope } from 'App/ui/FormScope';
import { StarRatingInput } from 'App/ui/StarRatingInput';
import { SendingPlace } from 'App/ui/SubmitButton';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useSubmit } from 'App/ui/useSubmit';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const BUTTONS = 60 + Metrics.halfSection + scale(36);

/** Belongs to whoever shows the form: what was written outlives a window that had to make way. */
export function useTripReview(bookingId: Id, onReviewed: (rating: number) => void) {
  const [rating, setRating] = useState(0);
  const { submit } = useSubmit({
    send: ({ review }: { review: string }) => api.rentReview({ review, rating, bookingId }),
    onDone: () => onReviewed(rating),
    waitsForReturn: true,
  });
  const form = useFormik({
    initialValues: { review: '' },
    validate: ({ review }) => (review.trim() ? {} : { review: t('review_is_required') }),
    onSubmit: submit,
  });
  return { form, rating, setRating };
}

interface TripReviewFormProps {
  review: ReturnType<typeof useTripReview>;
  leave: () => void;
}

export function TripReviewForm({ review: { form, rating, setRating }, leave }: TripReviewFormProps) {
  return (
    <FormScope form={form}>
      <View style={styles.form}>
        <AppText tKey="inspection_how_was_experience" accessibilityRole="header" subheader bold centered />
        <AppText tKey="inspection_tell_us" centered />
        <StarRatingInput rating={rating} onChange={setRating} />
        <ReviewField form={form} />
        <SendingPlace isSending={form.isSubmitting} height={BUTTONS}>
          <FormButton title="submit_btn" onPress={form.handleSubmit} />
          <Button small transparent title="not_now_btn" onPress={leave} />
        </SendingPlace>
      </View>
    </FormScope>
  );
}

const styles = StyleSheet.create({
  form: { gap: Metrics.halfSection },
});
