/*
 * Shows one saved card as a radio row, with a button to unlink it. The row keeps no state of its
 * own: presses hand the card's id to the caller, and the mark follows `isPrimary`, so it moves
 * only when the caller passes a changed item.
 */
import { useT } from 'App/base/translations/Translator';
import { cardPicture } from 'App/domain/payment/cardPictures';
import type { Id, PaymentMethod } from 'App/services/records';
import { PressArea } from 'App/ui/buttons/PressArea';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

interface SavedCardRowProps {
  item: PaymentMethod;
  selectOption: (id: Id) => void;
  unlinkOption: (id: Id) => void;
}

/** The primary card can't be removed, as the next bookings are charged to it. */
export function SavedCardRow({ item, selectOption, unlinkOption }: SavedCardRowProps) {
  const t = useT();
  const { id, isPrimary, metadata } = item;
  // With `last4` '4242' this reads '**** **** **** 4242'. Without it the last group is stars too.
  // The same text goes into the label of the unlink button, which tells the buttons of several
  // cards apart.
  const number = `**** **** **** ${metadata?.last4 ?? '****'}`;
  // Shared by the whole row and the radio inside it, so a press beside the number chooses the card
  // too. It also runs for the card that is already primary.
  const choose = () => selectOption(id);
  return (
    <PressArea onPress={choose} style={styles.row}>
      <Tappable accessibilityRole="radio" aria-checked={isPrimary} onPress={choose} style={styles.card}>
        <PictureView picture={cardPicture(metadata?.brand)} size={32} />
        <AppText shrink>{number}</AppText>
      </Tappable>
      {!isPrimary && (
        <Tappable
          reach={12}
          accessibilityLabel={t('unlink_card_label', { value: number })}
          onPress={() => unlinkOption(id)}
        >
          <AppText tKey="unlink_card" primaryColor caption underline />
        </Tappable>
      )}
      <SelectionCircle isChosen={isPrimary} />
    </PressArea>
  );
}

/**
 * `flex: 1` gives the card all the width left over, which keeps the circle at the right edge
 * whether or not the unlink button is there.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.section,
    minHeight: 64,
    paddingHorizontal: Metrics.section,
  },
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Metrics.section },
});
