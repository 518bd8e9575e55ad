/*
 * Shows one wallet as a radio row, and a button for its payment instructions when it has some. The
 * caller owns the choice: `selected` comes in, and a press hands the whole wallet back. The
 * instructions button doesn't choose the wallet; it only passes on the list that the row was
 * given.
 */
import { useT } from 'App/base/translations/Translator';
import { AppText } from 'App/ui/AppText';
import { PictureView } from 'App/ui/Picture';
import { SelectionCircle } from 'App/ui/SelectionCircle';
import { Tappable } from 'App/ui/Tappable';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';
import type { PaymentInstruction } from '../instructions/texts';
import { type EWallet, eWalletLogo } from './channels';

interface EWalletChannelRowProps {
  item: EWallet;
  selected: boolean;
  selectOption: (item: EWallet) => void;
  instructions?: readonly PaymentInstruction[];
  onSelectInstruction: (instructions: readonly PaymentInstruction[]) => void;
}

export function EWalletChannelRow(props: EWalletChannelRowProps) {
  // A missing list counts as an empty one, and neither brings up the button.
  const { item, selected, selectOption, instructions = [], onSelectInstruction } = props;
  const t = useT();
  return (
    <View>
      <Tappable
        accessibilityRole="radio"
        accessibilityLabel={item.name}
        aria-checked={selected}
        onPress={() => selectOption(item)}
        style={styles.row}
      >
        <PictureView picture={eWalletLogo(item.channelCode)} size={36} />
        <AppText bold dark style={styles.name}>
          {item.name}
        </AppText>
        <SelectionCircle isChosen={selected} />
      </Tappable>
      {/* Over the row, not in it: a button can't hold another one. */}
      {instructions.length > 0 && (
        <Tappable
          onPress={() => onSelectInstruction(instructions)}
          accessibilityLabel={`${t('more_information_label')}: ${item.name}`}
          style={styles.instructions}
        >
          <PictureView picture={Images.info_circle} />
        </Tappable>
      )}
    </View>
  );
}

/**
 * The button lies over the row and takes no room in it, so the name keeps a margin of 44, the
 * button's width, to stay clear of it. With `right: 52` the button covers the strip from 52 to 96
 * off the right edge; a change to the row's padding, gap or circle has to be matched there. `top`
 * and `bottom` at 0 make it as tall as the row.
 */
const styles = StyleSheet.create({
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
