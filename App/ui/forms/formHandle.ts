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

/** For somebody who leaves a field: what is wrong with it shows once the press that took them away has ended. */
export const leaveField = <Form>(form: Pick<FormHandle<Form>, 'setFieldTouched'>, key: FormKey<Form>) =>
  afterPress(() => void form.setFieldTouched(key));
