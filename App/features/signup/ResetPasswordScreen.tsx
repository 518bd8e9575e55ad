/*
 * Sets a new password from a link that was sent to the person. A link without its token or uid
 * leads to a page that offers a new one; a complete link leads to the form. After a success, the
 * message is handed to the next screen and the landing page opens. After a refusal, the words
 * depend on whether the link is spent and whether an earlier try went unanswered.
 */
import { useT } from 'App/base/translations/Translator';
import { NewPasswordFields } from 'App/domain/signIn/NewPasswordFields';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { refusalOf } from 'App/services/refusal';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormHeader } from 'App/ui/forms/FormHeader';
import { FormPage } from 'App/ui/forms/FormPage';
import { SubmitButton } from 'App/ui/forms/SubmitButton';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useFormik } from 'formik';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EMPTY_RESET, resetPasswordSchema } from './passwordForms';
import { isSpentLink } from './spentLink';
import { useEndEarlierLogIn } from './useEndEarlierLogIn';

export type ResetParams = { data?: { token?: string; uid?: string } } | undefined;

const openLanding = () => openRoute('LandingScreen');

export default function ResetPasswordScreen({ route }: ScreenProps<ResetParams>) {
  const { token, uid } = route.params?.data ?? {};
  // Decided here so that `NewPassword` gets two real strings and its hooks run only for a complete
  // link. An empty string counts as missing.
  return token && uid ? <NewPassword token={token} uid={uid} /> : <IncompleteLink />;
}

function IncompleteLink() {
  return (
    <FormPage
      button={<FormButton title="forgot_password_title" onPress={() => openRoute('ForgetPasswordScreen')} />}
    >
      <PictureView picture={Images.fbError} width={240} height={200} style={styles.picture} />
      <AppText tKey="reset_password_bad_link" accessibilityRole="header" title bold dark centered />
      <AppText tKey="reset_password_bad_link_hint" centered lh={20} style={styles.hint} />
    </FormPage>
  );
}

function NewPassword({ token, uid }: { token: string; uid: string }) {
  const t = useT();
  /** Without an answer, the password may have been changed, and the link can't be used again. */
  const isAnswerLost = useRef(false);
  // `send` does the request and notes how it ended; the two handlers below decide what follows on
  // this screen.
  const { submit } = useSubmit({
    send: async (values: typeof EMPTY_RESET) => {
      // Spaces around the password are dropped before it is sent. The confirmation sent is this
      // same value, so the second field matters only to the form's own check.
      const password = values.password.trim();
      const answer = await api.passwordResetConfirm({ token, uid, password, confirmPassword: password });
      // Shown on any screen: whoever has left this one must know that only the new password works now.
      if (answer.ok) tellNextScreen(t('reset_password_done'), 'success');
      else if (!refusalOf(answer)) isAnswerLost.current = true;
      // `useSubmit` still needs the answer after it has been looked at here, to tell success from
      // refusal.
      return answer;
    },
    onDone: openLanding,
    onRefused: (refusal, say) => {
      // Suppose the first try changes the password but its answer is lost, and the second is
      // refused because the link is spent. The flag is then true, and the text says that the
      // change has perhaps been made. Without a lost answer, the same refusal is told as a used
      // link.
      const usedLink = isAnswerLost.current ? 'reset_password_perhaps_done' : 'reset_password_used_link';
      say(t(isSpentLink(refusal) ? usedLink : 'reset_password_no_user'));
    },
  });
  const form = useFormik({
    initialValues: EMPTY_RESET,
    // Built when the form is checked, so the messages are in the present language.
    validationSchema: () => resetPasswordSchema(t),
    onSubmit: submit,
  });
  useEndEarlierLogIn(form);
  // Both fields must be filled in for the button; whether they match is not part of this test.
  const { password, confirmPassword } = form.values;

  return (
    <FormPage
      form={form}
      button={
        <SubmitButton
          form={form}
          title="reset_password_btn"
          isValid={password !== '' && confirmPassword !== ''}
        />
      }
    >
      <FormHeader title="reset_password_title" />
      <NewPasswordFields
        form={form}
        label="form_label_password"
        confirmLabel="reset_password_confirm_label"
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: Metrics.section },
  hint: { marginTop: Metrics.halfSection },
});
