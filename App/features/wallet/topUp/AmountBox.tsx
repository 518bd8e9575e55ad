/*
 * Draws the field for the sum to top up, with the currency symbol before it. It keeps no text of
 * its own: the caller passes in what was typed and gets each edit back, and also works out the
 * state that picks border and ground.
 */
import { useT } from 'App/base/translations/Translator';
import { BoxInput } from 'App/ui/forms/BoxInput';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { WalletText } from '../components/WalletText';
import { useHasHostLook, useWallet } from '../config';
import { palette, presets } from '../theme';
import type { Typed } from './rules';

interface AmountBoxProps {
  typed: Typed;
  symbol: string;
  /** "wrong" for a sum outside the limits. */
  state: 'wrong' | 'ready' | 'open';
  /**
   * Gets the text as typed, commas included; the screen strips them before it checks the sum.
   */
  onChange: (text: string) => void;
}

export function AmountBox({ typed, symbol, state, onChange }: AmountBoxProps) {
  const { fontColors, fontFamily, buttonPrimaryColor } = useWallet();
  const isHostLook = useHasHostLook();
  const label = useT()('wallet_enter_amount');
  // In the "open" state the border has the colour of the ground, so no edge is seen until the sum
  // is wrong or ready.
  const borders = {
    wrong: palette.danger,
    ready: isHostLook ? buttonPrimaryColor : '#00B5FF',
    open: palette.band,
  };
  const ground = state === 'open' ? palette.band : palette.white;
  return (
    <View style={[styles.box, { borderColor: borders[state], backgroundColor: ground }]}>
      <WalletText preset="sh2" color={typed.hasBegun ? fontColors.primary : palette.lightGrey}>
        {symbol}
      </WalletText>
      <BoxInput
        value={typed.text}
        onChangeText={onChange}
        keyboardType="number-pad"
        placeholder="0.00"
        placeholderTextColor={palette.lightGrey}
        accessibilityLabel={label}
        style={[presets.sh2, { color: fontColors.primary, fontFamily: fontFamily.semiBold }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    marginTop: scale(12),
    paddingHorizontal: scale(16),
    borderWidth: 1,
    borderRadius: 16,
  },
});
