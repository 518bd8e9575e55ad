/*
 * Logs a person in with email and password. `useLogin` owns the form, the refusal and the waiting
 * flag, while this screen only draws them and links to the password reset and to support. A
 * refusal appears above the fields and is announced at once by screen readers.
 */
import { initSupportChat } from 'App/context/supportChat';
import { useScreenView } from 'App/context/useScreenView';
import { openRoute } from 'App/navigation/openRoute';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { ForgotPasswordLinkStyles, FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { PasswordInput } from 'App/ui/forms/PasswordInput';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';
import { useLogin } from './useLogin';

export default function LoginScreen() {
  useScreenView('LoginScreen');
  // The form comes from this hook and not from the fields, so taking the fields off the screen
  // doesn't in itself discard what was typed.
  const { form, refusal, isWaiting } = useLogin();
  // Replaces the whole page, so nothing can be edited or sent a second time from here while the
  // log-in is under way.
  if (isWaiting) return <LoadingIndicator />;

  // The button asks only that both are not empty: an email with an empty password is not valid
  // yet. Finer checks are left to the form's own submit.
  const { email, password } = form.values;
  return (
    <FormPage
      form={form}
      button={
        <FormButton
          title="landing_login_btn"
          isValid={email !== '' && password !== ''}
          onPress={form.handleSubmit}
        />
      }
    >
      <AppText tKey="login_title" accessibilityRole="header" style={[Fonts.style.title, styles.title]} />
      {refusal && (
        <AppText error accessibilityLiveRegion="assertive" style={styles.refusal}>
          {refusal}
        </AppText>
      )}
      <FormTextInput
        formikProps={form}
        formikKey="email"
        label="form_label_email"
        placeholder="aina@example.com"
        keyboardType="email-address"
      />
      <PasswordInput
        formikProps={form}
        formikKey="password"
        label="form_label_password"
        placeholder="*********"
      />
      <Tappable reach={12} onPress={() => openRoute('ForgetPasswordScreen')} style={styles.link}>
        <AppText tKey="login_forgot_password" style={ForgotPasswordLinkStyles.forgetPassword} />
      </Tappable>
      <LiveChatButton tKey="kyc_need_help" onPress={() => initSupportChat()} containerStyle={styles.chat} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: Metrics.section },
  refusal: { marginBottom: Metrics.section },
  link: { alignSelf: 'flex-start' },
  chat: { alignSelf: 'flex-end', marginVertical: Metrics.section },
});
