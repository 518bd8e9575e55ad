import { useT } from 'App/base/translations/Translator';
import { cardPicture } from 'App/domain/payment/cardPictures';
import type { Id, PaymentMethod } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface SavedCardRowProps {
  item: PaymentMethod;
  selectOption: (id: Id) => void;
  unlinkOption: (id: Id) => void;
}

/** The primary card can't be removed, as the next bookings are charged to it. */
export function SavedCardRow({ item, selectOption, unlinkOption }: SavedCardRowProps) {
  const t = useT();
  const { id, isPrimary, metadata } = item;
  const number = `**** **** **** ${metadata?.last4 ?? '****'}`;
  return (
    <View style={styles.row}>
      <PictureView picture={cardPicture(metadata?.brand)} size={32} />
      <AppText style={styles.number}>{number}</AppText>
      {!isPrimary && (
        <Tappable
          reach={12}
          accessibilityLabel={t('unlink_card_label', { value: number })}
          onPress={() => unlinkOption(id)}
        >
          <AppText tKey="unlink_card" primaryColor caption underline />
        </Tappable>
      )}
      <Tappable
        reach={6}
        accessibilityRole="radio"
        aria-checked={isPrimary}
        accessibilityLabel={number}
        onPress={() => selectOption(id)}
      >
        <SelectionCircle isChosen={isPrimary} />
      </Tappable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.section,
    minHeight: 64,
    paddingHorizontal: Metrics.section,
  },
  number: { flex: 1 },
});
