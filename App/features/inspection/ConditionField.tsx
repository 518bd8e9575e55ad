import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { StyleSheet } from 'react-native';

interface ConditionFieldProps {
  text: string;
  /** Translation key. */
  placeholder: TextKey;
  /** Without it, the text can only be read. */
  onChangeText?: (text: string) => void;
}

/** The condition of the car, in the guest's own words. */
export function ConditionField({ text, placeholder, onChangeText }: ConditionFieldProps) {
  const t = useT();
  return (
    <FormTextInput
      label="form_label_car_condition"
      placeholder={t(placeholder)}
      multiline
      disabled={!onChangeText}
      maxLength={255}
      autoCapitalize="sentences"
      textAlignVertical="top"
      value={text}
      onChangeText={onChangeText}
      inputWrapperStyles={styles.box}
      inputStyles={styles.text}
    />
  );
}

const styles = StyleSheet.create({ box: { height: 100 }, text: { textAlignVertical: 'top' } });
