/*
 * Edits the free text on the car's condition, which is kept in the inspection's notes and not in
 * the field.
 */
import { useT } from 'App/base/translations/Translator';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { StyleSheet } from 'react-native';
import type { Inspection } from '../wizard/useInspection';

interface ConditionFieldProps {
  inspection: Inspection;
  /** Translation key. */
  placeholder: string;
}

/**
 * Typing calls `inspection.change` with `condition` alone, and the field shows what comes back in
 * `inspection.notes.condition`. The text is capped at 255 characters. `placeholder` is translated
 * here, while the label is handed on as a key.
 */
export function ConditionField({ inspection, placeholder }: ConditionFieldProps) {
  const t = useT();
  return (
    <FormTextInput
      label="form_label_car_condition"
      placeholder={t(placeholder)}
      multiline
      maxLength={255}
      autoCapitalize="sentences"
      textAlignVertical="top"
      value={inspection.notes.condition}
      onChangeText={(condition) => inspection.change({ condition })}
      inputWrapperStyles={styles.box}
      inputStyles={styles.text}
    />
  );
}

const styles = StyleSheet.create({ box: { height: 100 }, text: { textAlignVertical: 'top' } });
