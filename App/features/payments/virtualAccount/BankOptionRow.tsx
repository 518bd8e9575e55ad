/*
 * Draws one bank as a radio button, with an optional second button that opens its instructions. It
 * keeps no state: the parent says whether the bank is chosen and reacts to both presses.
 */
import { useT } from 'App/base/translations/Translator';
import { AppText } from 'App/ui/AppText';
import { PictureView } from 'App/ui/Picture';
import { SelectionCircle } from 'App/ui/SelectionCircle';
import { Tappable } from 'App/ui/Tappable';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';
import type { Bank } from '../banks/BankTable';
import { bankLogo } from '../banks/bankLogo';
import { bankName } from '../banks/findBank';

interface BankOptionRowProps {
  bank: Bank;
  isChosen: boolean;
  disabled: boolean;
  onChoose: () => void;
  /**
   * Without it the row has no instructions button.
   */
  onInstructions?: () => void;
}

/**
 * `disabled` dims the whole row but blocks only the choice; the instructions can still be opened.
 */
export function BankOptionRow({ bank, isChosen, disabled, onChoose, onInstructions }: BankOptionRowProps) {
  const t = useT();
  // Also part of the label of the instructions button, so that a screen reader can tell the
  // buttons of several rows apart.
  const name = bankName(bank, t);
  return (
    <View style={disabled && styles.disabled}>
      <Tappable
        accessibilityRole="radio"
        aria-checked={isChosen}
        disabled={disabled}
        onPress={onChoose}
        style={styles.row}
      >
        <PictureView picture={bankLogo(bank.logo)} size={36} />
        <AppText bold dark style={styles.name}>
          {name}
        </AppText>
        <SelectionCircle isChosen={isChosen} />
      </Tappable>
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
 * The name's right margin of 44 keeps free the width of the button laid over it. The button's 52
 * from the right is the row's padding of 12, its gap of 12 and 28 for the circle, so these numbers
 * must change together.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  // The way to the instructions lies over the row, not in it: a button can't hold another one.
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
