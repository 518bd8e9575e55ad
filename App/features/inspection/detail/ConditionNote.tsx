/*
 * Shows the condition text in a disabled, multiline input of fixed height, so it looks like the
 * form but can't be edited.
 */
import { useT } from 'App/base/translations/Translator';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { StyleSheet } from 'react-native';

/** In the guest's own words. */
export function ConditionNote({ text }: { text: string }) {
  // Needed for the placeholder, which is passed as translated text, while the label is passed as a
  // key.
  const t = useT();
  return (
    <FormTextInput
      label="form_label_car_condition"
      placeholder={t('no_issue_described')}
      multiline
      disabled
      maxLength={255}
      textAlignVertical="top"
      value={text}
      inputWrapperStyles={styles.box}
      inputStyles={styles.text}
    />
  );
}

const styles = StyleSheet.create({ box: { height: 100 }, text: { textAlignVertical: 'top' } });
