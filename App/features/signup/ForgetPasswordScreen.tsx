/*
 * Asks for a password reset by email or by phone number. The hook keeps the form, the dial code,
 * the error and the sent flag, and the screen draws them. On submit, the typed values and the dial
 * code are turned into one request; if none comes out, an error is shown and nothing is sent. A
 * successful request shows the sent page beside the form, which stays mounted and can be returned
 * to.
 */
import { useT } from 'App/base/translations/Translator';
import { onAppPhase } from 'App/platform/appState';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { FormPage } from 'App/ui/forms/FormPage';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { PhoneNumberInput } from 'App/ui/forms/PhoneNumberInput';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFormik } from 'formik';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EMPTY_FORGET_PASSWORD, forgetPasswordSchema, resetRequest } from './passwordForms';
import { SentPage } from './SentPage';
import { ForgetPasswordStyles } from './styles';
import { useEndEarlierLogIn } from './useEndEarlierLogIn';

function useForgetPassword() {
  const t = useT();
  // Kept outside Formik, because the phone field reports the dial code apart from the number. The
  // two meet only in `resetRequest`, at submit.
  const [dialCode, setDialCode] = useState('+60');
  const [error, setError] = useState<string>();
  const [isSent, setSent] = useState(false);

  // The person goes on in their mail app. When they come back, they find the form, not the sent page.
  useEffect(() => onAppPhase((phase) => phase === 'background' && setSent(false)), []);

  const { submit } = useSubmit({
    send: api.passwordReset,
    onDone: () => setSent(true),
    // The reason for the refusal is not looked at: whichever one arrives here is told in the same
    // words.
    onRefused: (_, say) => say(t('forgot_password_no_user')),
  });
  const form = useFormik({
    initialValues: EMPTY_FORGET_PASSWORD,
    // A function, so that the schema is built with the present `t` and its messages follow the
    // language.
    validationSchema: () => forgetPasswordSchema(t),
    onSubmit: async (values) => {
      const request = resetRequest(values, dialCode);
      // Also clears the message of an earlier try as soon as there is a request to send.
      setError(request ? undefined : t('forgot_password_choose_one'));
      // Awaited, because Formik keeps `isSubmitting` true until this promise settles.
      if (request) await submit(request);
    },
  });
  useEndEarlierLogIn(form);
  return { form, error, isSent, hideSent: () => setSent(false), setDialCode };
}

export default function ForgetPasswordScreen() {
  const { form, error, isSent, hideSent, setDialCode } = useForgetPassword();
  // One of the two fields is enough for the button: an empty email with a typed number counts as
  // valid.
  const { email, phoneNumber } = form.values;
  return (
    <>
      <FormPage
        form={form}
        button={
          <SubmitButton
            form={form}
            title="forgot_password_btn"
            isValid={email !== '' || phoneNumber !== ''}
          />
        }
      >
        <View style={styles.titles}>
          <AppText tKey="forgot_password_title" accessibilityRole="header" style={Fonts.style.title} />
          <AppText tKey="forgot_password_subtitle" />
        </View>
        <FormTextInput
          formikProps={form}
          formikKey="email"
          label="form_label_email"
          placeholder="aina@example.com"
          keyboardType="email-address"
        />
        <AppText tKey="forgot_password_or" style={ForgetPasswordStyles.Or} />
        <PhoneNumberInput
          formikProps={form}
          formikKey="phoneNumber"
          label="form_label_phone"
          setPhoneCode={({ dial_code }) => setDialCode(dial_code)}
        />
        {error && (
          <AppText error accessibilityLiveRegion="assertive">
            {error}
          </AppText>
        )}
      </FormPage>
      <SentPage visible={isSent} onBack={hideSent} />
    </>
  );
}

const styles = StyleSheet.create({
  titles: { gap: 10, marginBottom: Metrics.section },
});
