import type { FormikProps } from 'formik';

/** What the form controls use of a screen's form. */
export type FormHandle<Form> = Pick<
  FormikProps<Form>,
  'values' | 'errors' | 'touched' | 'handleChange' | 'handleBlur' | 'setFieldValue'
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
