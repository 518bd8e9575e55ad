/*
 * Draws a button over the width of its parent, less a margin, that is ready, disabled or loading.
 * Disabled changes the colours of ground and text, while loading keeps the ground and swaps the
 * text for a spinner; both stop the presses.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { scale } from 'App/ui/theme/scale';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useHasHostLook, useWallet } from '../config';
import { palette } from '../theme';
import { WalletText } from './WalletText';

interface WideButtonProps {
  /** A text key. */
  text: TextKey;
  onPress: () => void;
  disabled?: boolean;
  /** Shows a spinner in place of the text, and takes no presses. */
  loading?: boolean;
  /**
   * The colour of the text while the button is enabled; a disabled one ignores it.
   */
  color?: string;
}

/** The main button of a page or sheet. */
export function WideButton({ text, onPress, disabled, loading, color = palette.white }: WideButtonProps) {
  const { buttonPrimaryColor } = useWallet();
  // True when the configuration gives transform at all, even as false.
  const isInCapitals = useHasHostLook();
  // Read out while loading, since the spinner leaves the button without a text of its own.
  const label = useT()('loading_label');
  return (
    <Tappable
      disabled={disabled || loading}
      onPress={onPress}
      accessibilityLabel={loading ? label : undefined}
      style={[styles.button, { backgroundColor: disabled ? palette.border : buttonPrimaryColor }]}
    >
      {loading ? (
        <ActivityIndicator color={palette.white} />
      ) : (
        <WalletText
          tKey={text}
          preset="body"
          color={disabled ? palette.grey : color}
          style={{ textTransform: isInCapitals ? 'uppercase' : 'capitalize' }}
        />
      )}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    minHeight: scale(44),
    marginHorizontal: scale(20),
    borderRadius: 10,
  },
});
