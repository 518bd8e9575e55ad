/*
 * Asks for a review of the trip in a bottom window and decides what follows. A rating of 4 or 5
 * swaps the form for the store prompt in the same window; a lower one closes it, opens the rentals
 * and shows thanks.
 */
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import type { Id } from 'App/services/records';
import { ScrollingContent } from 'App/ui/pages/ScrollingContent';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { StorePrompt } from './StorePrompt';
import { TripReviewForm, useTripReview } from './TripReviewForm';

/** From this many stars on, the guest may want to tell others. */
const GOOD = 4;

interface FeedbackDialogProps {
  visible: boolean;
  bookingId: Id;
  hideModal: () => void;
}

/** How the trip was. It is left by its own buttons only, to the rentals. */
export function FeedbackDialog({ visible, bookingId, hideModal }: FeedbackDialogProps) {
  const t = useT();
  // Once true it stays so while the dialog is mounted.
  const [asksForStore, setAsksForStore] = useState(false);
  // Shared by the form, the store prompt and the low rating, so each way out ends on the same
  // page.
  const leave = () => {
    hideModal();
    openRoute('RentScreen');
  };
  // Held here and not in the form, which is unmounted when the store prompt takes its place.
  const review = useTripReview(bookingId, (rating) => {
    if (rating >= GOOD) return setAsksForStore(true);
    leave();
    showFlashMessage(t('review_thanks'), 'success');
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

const styles = StyleSheet.create({ box: { padding: Metrics.section } });
