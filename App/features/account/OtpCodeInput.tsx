/*
 * Shows a four-digit code in separate cells, while a single invisible text box on top takes the
 * typing. The code belongs to the parent: input passes through `readCode`, goes up by
 * `onChangeText` and returns as `value`, from which the cells are drawn.
 */
import { useT } from 'App/base/translations/Translator';
import { readCode } from 'App/domain/signIn/readCode';
import { BoxInput } from 'App/ui/forms/BoxInput';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * One entry for each digit, used as both key and index into `value`.
 */
const CELLS = [0, 1, 2, 3];

interface OtpCodeInputProps {
  /**
   * With '12', the first two cells show 1 and 2 in dark, the others a pale 0 as placeholder. While
   * the box has the focus, cell 2 is outlined as the next one. At four digits no cell is, since no
   * index equals 4.
   */
  value: string;
  onChangeText: (digits: string) => void;
  isWrong: boolean;
  disabled: boolean;
}

/**
 * A cell for each digit. One text box lies over all of them, so that a code can be pasted, and phones can fill in the one
 * from the message.
 */
export function OtpCodeInput({ value, onChangeText, isWrong, disabled }: OtpCodeInputProps) {
  const t = useT();
  const [isFocused, setFocused] = useState(false);
  // A null from `readCode` means there is nothing to take over: the parent is not told, and
  // `value` stays as it was.
  const enter = (text: string) => {
    const digits = readCode(text, value);
    if (digits !== null) onChangeText(digits);
  };
  return (
    <View style={styles.row}>
      {CELLS.map((cell) => (
        <View
          key={cell}
          aria-hidden
          style={[
            InputBoxStyles.wrapper,
            styles.cell,
            isFocused && cell === value.length && styles.next,
            isWrong && styles.wrong,
            disabled && InputBoxStyles.disabled,
          ]}
        >
          <AppText subheader dark={cell < value.length} lighter={cell >= value.length}>
            {value[cell] ?? '0'}
          </AppText>
        </View>
      ))}
      <BoxInput
        accessibilityLabel={t('otp_four_digit_verification')}
        aria-invalid={isWrong}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        autoFocus
        caretHidden
        editable={!disabled}
        value={value}
        onChangeText={enter}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.box}
      />
    </View>
  );
}

/**
 * `wrong` follows `next` in the cell's style list, so red wins where both apply. The box comes
 * after the cells and fills the row, so a press on any cell reaches it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', gap: 15, marginBottom: Metrics.baseMargin },
  cell: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  next: { borderColor: Colors.primary, borderWidth: 2 },
  wrong: { borderColor: 'red', borderWidth: 2 },
  // Not by `opacity`: iPhones pass touches through what can't be seen at all.
  box: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    color: Colors.transparent,
    backgroundColor: Colors.transparent,
  },
});
