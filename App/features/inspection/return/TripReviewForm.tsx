/*
 * Splits a trip review into a hook, which keeps the draft and sends it, and a form, which draws
 * it. The owner of the window calls the hook and passes its result on as review, so the state
 * outlives the form. Typing and picking stars write to the draft, and submit sends what it holds.
 */
import { useT } from 'App/base/translations/Translator';
import { ReviewField } from 'App/domain/booking/ReviewField';
import { draftNames, useDraft } from 'App/requests/drafts';
import { useSendDraft } from 'App/requests/useSendDraft';
import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormScope } from 'App/ui/forms/FormScope';
import { StarRatingInput } from 'App/ui/forms/StarRatingInput';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Height given to SendingPlace, around the two buttons.
 */
const BUTTONS = 60 + Metrics.halfSection + scale(36);

/** Belongs to whoever shows the form: its window has to make way when a link opens another page. */
export function useTripReview(bookingId: Id, onReviewed: (rating: number) => void) {
  // Named by role and booking, so each booking keeps its own words and stars.
  const { name, draft, write } = useDraft(draftNames.review('renter', bookingId));
  const { words, stars } = draft;
  const { isSending, submit } = useSendDraft({
    name,
    thanks: 'review_thanks',
    send: async () => {
      const answer = await api.rentReview({ review: words, rating: stars, bookingId });
      // Puts the stars in place of the server's data, since onReviewed wants the rating: after a
      // review with 5 stars it is called with 5. A failed answer passes through unchanged.
      return answer.ok ? { ...answer, data: stars } : answer;
    },
    onDone: onReviewed,
  });
  return { words, stars, write, isSending, submit };
}

interface TripReviewFormProps {
  /**
   * Taken from the hook, so a field added there reaches the form without a second declaration.
   */
  review: ReturnType<typeof useTripReview>;
  leave: () => void;
}

export function TripReviewForm({ review, leave }: TripReviewFormProps) {
  const { words, stars, write, isSending, submit } = review;
  const t = useT();
  // Set by an attempt to send. The message also needs the words to be blank now, so typing hides
  // it at once, and emptying the field again brings it back.
  const [isMissing, setMissing] = useState(false);
  // Used by the button and by FormScope, so both ways of submitting pass the same check. Blank
  // words stop here and submit is not called.
  const send = () => {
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

const styles = StyleSheet.create({
  form: { gap: Metrics.halfSection },
});
