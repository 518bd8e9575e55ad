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
  /** Says that there must be something in it. */
  isMissing?: boolean;
}

/** The back end takes no more. */
const LONGEST = 255;

/** What comes filled in may be longer than what can be typed. */
export const excessOf = (reason: string) => Math.max(0, reason.trim().length - LONGEST);

/** Below the last of a list of reasons: one in the person's own words. */
export function ReasonField({ value, onChangeText, isMissing }: ReasonFieldProps) {
  const t = useT();
  const id = useId();
  const isBlank = value !== '' && value.trim() === '';
  const excess = excessOf(value);
  const message = excess ? t('reason_too_long', { value: excess }) : t('reason_text_missing');
  const fault = excess || isMissing || isBlank ? { id, message } : null;
  const { border, highlight, calm } = useFieldBorder();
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
            onBlur={calm}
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
