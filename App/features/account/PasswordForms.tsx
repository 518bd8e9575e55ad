/*
 * Offers two forms that set a password: one asks for the current password as well, the other does
 * not. Both take their error text and submit from usePasswordChange, and Formik calls submit only
 * once the schema accepts the values. The new password and its confirmation share start values,
 * rules and labels, so both forms treat them alike.
 */
import { useT } from 'App/base/translations/Translator';
import { NewPasswordFields } from 'App/domain/signIn/NewPasswordFields';
import { newPasswordRules } from 'App/domain/signIn/passwordRule';
import { FormHeader } from 'App/ui/forms/FormHeader';
import { FormPage } from 'App/ui/forms/FormPage';
import { PasswordInput } from 'App/ui/forms/PasswordInput';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { useFormik } from 'formik';
import { object, string } from 'yup';
import { FormFault } from './FormFault';
import { usePasswordChange } from './usePasswordChange';

const NEW = { password: '', confirmPassword: '' };
const LABELS = { label: 'form_label_new_password', confirmLabel: 'form_label_confirm_password' } as const;

export function ChangePasswordForm() {
  const t = useT();
  const { error, submit } = usePasswordChange();
  const form = useFormik({
    initialValues: { ...NEW, currentPassword: '' },
    // A function, so that Formik builds the schema when it validates and the messages come from
    // the current t. With trim() a password of three spaces becomes an empty text and fails
    // required(), yet Formik submits the text as it was typed.
    validationSchema: () =>
      object({
        currentPassword: string().trim().required(t('current_password_required')),
        ...newPasswordRules(t),
      }),
    onSubmit: submit,
  });
  return (
    <FormPage form={form} button={<SubmitButton form={form} title="change_password_btn" />}>
      <FormHeader title="change_password_title" />
      <FormFault text={error} />
      <PasswordInput
        formikProps={form}
        formikKey="currentPassword"
        label="form_label_current_password"
        placeholder="*********"
      />
      <NewPasswordFields form={form} {...LABELS} />
    </FormPage>
  );
}

/** For members who came by a partner's link and have no password yet. */
export function FirstPasswordForm() {
  const t = useT();
  const { error, submit } = usePasswordChange();
  // The values hold no currentPassword, so submit receives the new password and its confirmation
  // alone.
  const form = useFormik({
    initialValues: NEW,
    validationSchema: () => object(newPasswordRules(t)),
    onSubmit: submit,
  });
  return (
    <FormPage form={form} button={<SubmitButton form={form} title="save_btn" />}>
      <FormHeader title="set_password_title" />
      <FormFault text={error} />
      <NewPasswordFields form={form} {...LABELS} />
    </FormPage>
  );
}
