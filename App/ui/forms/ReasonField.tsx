import { useT } from 'App/base/translations/Translator';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { BoxInput, FaultContext, FaultText } from './BoxInput';
import { CharactersLeft } from './CharactersLeft';
import { InputBoxStyles } from './InputBoxStyles';
import { useFieldBorder } from './useFieldBorder';

interface ReasonFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** Shows that a reason must be given. */
  isMissing?: boolean;
}

/** Characters that the back end accepts. */
const LONGEST = 255;

/** By how many characters a reason is too long. Nobody can type too many, but the app may fill in a longer text. */
export const countExcess = (reason: string) => Math.max(0, reason.trim().length - LONGEST);

/** For a reason in the person's own words, below the last of a list of reasons. */
export function ReasonField({ value, onChangeText, isMissing }: ReasonFieldProps) {
  const t = useT();
  const id = useId();
  const isBlank = value !== '' && value.trim() === '';
  const excess = countExcess(value);
  const message = excess ? t('reason_too_long', { value: excess }) : t('reason_text_missing');
  const fault = excess || isMissing || isBlank ? { id, message } : null;
  const { border, highlight, unhighlight } = useFieldBorder();
  return (
    <View style={styles.area}>
      <View style={[InputBoxStyles.wrapper, border, styles.box]}>
        <FaultContext value={fault}>
          <BoxInput
            autoFocus
            multiline
            numberOfLines={4}
            autoCapitalize="none"
            autoComplete="off"
            maxLength={LONGEST}
            value={value}
            onChangeText={onChangeText}
            onFocus={highlight}
            onBlur={unhighlight}
            accessibilityLabel={t('reason_label')}
            placeholder={t('reason_label')}
            style={styles.text}
          />
        </FaultContext>
      </View>
      {fault && <FaultText {...fault} />}
      {!excess && <CharactersLeft text={value} maxLength={LONGEST} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 4, marginLeft: 40 },
  box: { height: 80 },
  text: { textAlignVertical: 'top' },
});
