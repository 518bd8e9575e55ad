/*
 * Draws one option of a payment list as a radio button with logo, name and selection mark, plus an
 * optional info button. It keeps no state: `isChosen` comes from the parent, and presses go back
 * through the two callbacks. The info button is a sibling of the row, so pressing it does not
 * choose the option.
 */
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { StyleSheet, View } from 'react-native';

interface PayByRowProps {
  logo?: Picture;
  name: string;
  isChosen: boolean;
  /**
   * Stops `onChoose` and dims the row together with its info button, which still reacts.
   */
  disabled?: boolean;
  onChoose: () => void;
  /** Tells how to pay by it, also while it can't be chosen. */
  onInstructions?: () => void;
}

/** A bank or an e-wallet to choose from. */
export function PayByRow({ logo, name, isChosen, disabled, onChoose, onInstructions }: PayByRowProps) {
  const t = useT();
  return (
    <View style={disabled && styles.disabled}>
      <Tappable
        accessibilityRole="radio"
        accessibilityLabel={name}
        aria-checked={isChosen}
        disabled={disabled}
        onPress={onChoose}
        style={styles.row}
      >
        {logo && <PictureView picture={logo} size={36} />}
        <AppText bold dark style={styles.name}>
          {name}
        </AppText>
        <SelectionCircle isChosen={isChosen} />
      </Tappable>
      {/* Over the row, not in it: a button can't hold another one. */}
      {onInstructions && (
        <Tappable
          onPress={onInstructions}
          accessibilityLabel={`${t('how_to_pay')}: ${name}`}
          style={styles.instructions}
        >
          <PictureView picture={Images.info_circle} />
        </Tappable>
      )}
    </View>
  );
}

/**
 * The absolute button takes no space in the row, so the name's right margin of 44, the button's
 * width, keeps it free. The margin applies without a button as well.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  name: { flex: 1, marginRight: 44 },
  instructions: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 52,
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
