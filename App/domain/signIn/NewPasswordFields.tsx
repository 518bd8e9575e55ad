/*
 * Draws two password fields with a guide between them, both tied to the same form handle under
 * `password` and `confirmPassword`. It checks nothing itself: whether the two agree is up to the
 * rules of the form.
 */
import type { TextKey } from 'App/base/translations/en';
import type { FormHandle } from 'App/ui/forms/formHandle';
import { PasswordInput } from 'App/ui/forms/PasswordInput';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/**
 * `Form` needs at least the two password strings, so a form with further fields can pass its
 * handle as it is.
 */
interface NewPasswordFieldsProps<Form> {
  form: FormHandle<Form>;
  /** Translation keys of what the two fields are called. */
  label: TextKey;
  confirmLabel: TextKey;
}

/** A new password, what it must look like, and the same once more. */
export const NewPasswordFields = <Form extends { password: string; confirmPassword: string }>(
  props: NewPasswordFieldsProps<Form>,
) => (
  <>
    <PasswordInput
      formikProps={props.form}
      formikKey="password"
      label={props.label}
      placeholder="*********"
    />
    <MarkedText tKey="reset_password_guide" lh={20} mark={{ semiBold: true }} style={styles.guide} />
    <PasswordInput
      formikProps={props.form}
      formikKey="confirmPassword"
      label={props.confirmLabel}
      placeholder="*********"
    />
  </>
);

/**
 * The wide margin below the guide sets the second field apart.
 */
const styles = StyleSheet.create({
  guide: { ...Fonts.style.normal, marginBottom: Metrics.doubleSection },
});
