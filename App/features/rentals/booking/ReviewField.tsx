/*
 * Binds a multiline text box of at most 255 characters to the `review` value of the form it is
 * given.
 */
import { useT } from 'App/base/translations/Translator';
import { FormTextInput } from 'App/ui/FormTextInput';
import type { FormHandle } from 'App/ui/formHandle';
import { StyleSheet } from 'react-native';

type Form = FormHandle<{ review: string }>;

/** The words of a review; the form knows them as `review`. */
export function ReviewField({ form }: { form: Form }) {
  return (
    <FormTextInput
      formikProps={form}
      formikKey="review"
      placeholder={useT()('write_experience_placeholder')}
      multiline
      maxLength={255}
      autoCapitalize="sentences"
      textAlignVertical="top"
      inputWrapperStyles={styles.field}
      inputStyles={styles.text}
    />
  );
}

/**
 * The height is fixed, so the text has to start at the top; Android would otherwise centre it
 * vertically.
 */
const styles = StyleSheet.create({
  field: { height: 100 },
  text: { textAlignVertical: 'top' },
});
