import { afterPress } from 'App/platform/taps';
import type { FormikProps } from 'formik';

/** What the form controls use of a screen's form. */
export type FormHandle<Form> = Pick<
  FormikProps<Form>,
  'values' | 'errors' | 'touched' | 'handleChange' | 'setFieldValue' | 'setFieldTouched'
>;

export type FormKey<Form> = keyof Form & string;

/** The message that the form has for a field, as text. */
export function errorOf<Form>(
  form: Pick<FormHandle<Form>, 'errors'>,
  key: FormKey<Form>,
): string | undefined {
  const error = form.errors[key];
  return typeof error === 'string' ? error : undefined;
}

/**
 * To be called when somebody leaves a field. If they have left it by a press on something else, the field's error appears after that
 * press: it would push away what they are pressing.
 */
export const leaveField = <Form>(form: Pick<FormHandle<Form>, 'setFieldTouched'>, key: FormKey<Form>) =>
  afterPress(() => void form.setFieldTouched(key));
