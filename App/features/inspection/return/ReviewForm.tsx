/*
 * A form for rating a trip with stars and words, which sends both for the given booking. Formik
 * holds and checks the words, while the stars live in their own state and join them in send. After
 * a first attempt a second button lets the guest leave without a review.
 */
import { t } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { AppText } from 'App/ui/AppText';
import { Button } from 'App/ui/Button';
import { FormScope } from 'App/ui/FormScope';
import { FormTextInput } from 'App/ui/FormTextInput';
import { SubmitButton } from 'App/ui/SubmitButton';
import { Metrics } from 'App/ui/theme/Metrics';
import { useSubmit } from 'App/ui/useSubmit';
import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StarRatingInput } from './StarRatingInput';

interface ReviewFormProps {
  bookingId: Id;
  /**
   * Gets the stars, so the caller can choose what comes next by them.
   */
  onReviewed: (rating: number) => void;
  leave: () => void;
}

export function ReviewForm({ bookingId, onReviewed, leave }: ReviewFormProps) {
  // Zero until a star is picked.
  const [rating, setRating] = useState(0);
  // Stays false while validation stops the form, because send is not reached then.
  const [wasTried, setTried] = useState(false);
  const { submit } = useSubmit({
    send: ({ review }: { review: string }) => {
      // Set before the request, but the button to leave also waits for isSubmitting to end, so it
      // does not show while the review is on its way.
      setTried(true);
      return api.rentReview({ review, rating, bookingId });
    },
    onDone: () => onReviewed(rating),
  });
  const form = useFormik({
    initialValues: { review: '' },
    // Formik submits only if this returns an object without errors. A review of spaces trims to
    // nothing and is refused.
    validate: ({ review }) => (review.trim() ? {} : { review: t('review_is_required') }),
    onSubmit: submit,
  });
  return (
    <FormScope form={form}>
      <View style={styles.form}>
        <AppText tKey="inspection_how_was_experience" accessibilityRole="header" subheader bold centered />
        <AppText tKey="inspection_tell_us" centered />
        <StarRatingInput rating={rating} onChange={setRating} />
        <FormTextInput
          formikProps={form}
          formikKey="review"
          placeholder={t('write_experience_placeholder')}
          multiline
          maxLength={255}
          autoCapitalize="sentences"
          textAlignVertical="top"
          inputWrapperStyles={styles.review}
          inputStyles={styles.text}
        />
        <SubmitButton form={form} title="submit_btn" />
        {/* A review that does not get through must not hold anybody here. */}
        {wasTried && !form.isSubmitting && <Button small transparent title="not_now_btn" onPress={leave} />}
      </View>
    </FormScope>
  );
}

const styles = StyleSheet.create({
  form: { gap: Metrics.halfSection },
  review: { height: 100 },
  text: { textAlignVertical: 'top' },
});
