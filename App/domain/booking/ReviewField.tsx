/*
 * A multiline input for the words of a review, at most 255 characters long, whose text is held by
 * the caller.
 */
import { useT } from 'App/base/translations/Translator';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { StyleSheet } from 'react-native';

interface ReviewFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Reaches `FormTextInput` with the other props. They are spread first, so the settings below
   * them win.
   */
  fault?: string;
}

/** The words of a review. */
export const ReviewField = (props: ReviewFieldProps) => (
  <FormTextInput
    {...props}
    placeholder={useT()('write_experience_placeholder')}
    multiline
    maxLength={255}
    autoCapitalize="sentences"
    textAlignVertical="top"
    inputWrapperStyles={styles.field}
    inputStyles={styles.text}
  />
);

const styles = StyleSheet.create({
  field: { height: 100 },
  text: { textAlignVertical: 'top' },
});
